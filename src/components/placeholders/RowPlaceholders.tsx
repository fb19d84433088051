import type { ComponentType } from 'react';
import { View } from 'react-native';

import { Messagestyles as styles } from '../inbox/Message.styles';
import { Shimmer } from './Shimmer';

interface PlaceholderRowProps {
  round?: boolean;
  lines?: 1 | 2;
}

/** An avatar block beside text bars. */
export const PlaceholderRow = ({ round, lines = 2 }: PlaceholderRowProps) => (
  <View style={styles.inquiryShimerMainContainer}>
    <Shimmer style={[styles.inquiryMainShimerContainer, round && styles.reciveEnquiryChatContainer]} />
    <View style={styles.inquiryShimerContainer}>
      <Shimmer style={styles.inquiryShimerSecondContainer} />
      {lines === 2 && (
        <View style={styles.inquiryShimerThirdContainer}>
          <Shimmer style={styles.inquiryShimerThird} />
        </View>
      )}
    </View>
  </View>
);

/** @public */
export const InquiryShimmer = PlaceholderRow;

interface RowPlaceholdersProps extends PlaceholderRowProps {
  count?: number;
  Row?: ComponentType<PlaceholderRowProps>;
}

/** The `placeholder` of a list: seven `InquiryShimmer` rows by default. */
export const RowPlaceholders = ({ count = 7, Row = InquiryShimmer, ...rowProps }: RowPlaceholdersProps) => (
  <View role="progressbar" aria-label="Loading" style={styles.mainSCreenInquiryShimerContainer}>
    {Array.from({ length: count }, (_, index) => (
      <Row key={index} {...rowProps} />
    ))}
  </View>
);
