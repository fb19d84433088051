import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { colors } from '@/theme/colors';
import { TermAndCondtionstyles as styles } from '../styles/TermAndCondtion';
import type { TermsBlock, TermsRole } from './blocks';

const textProps: Record<TermsRole, ComponentProps<typeof CustomText>> = {
  body: { size: 12, weight: 'Regular', color: colors.cyanBlue },
  leadIn: { size: 12, weight: 'SemiBold', color: colors.cyanBlue },
  intro: { size: 14, weight: 'Regular', color: colors.darkBlue },
  notice: { size: 14, weight: 'SemiBold', color: colors.cyanBlue },
  disclaimer: { size: 14, weight: 'Regular', color: colors.darkBlue },
  fraudHeading: { size: 16, weight: 'SemiBold', color: colors.starRed, role: 'heading', style: styles.centred },
  advice: { size: 14, weight: 'Regular', color: colors.darkBlue },
  scam: { size: 15, weight: 'Regular', color: colors.darkBlue },
};

export const TermsText = ({ blocks }: { blocks: TermsBlock[] }) => (
  <View style={styles.blocks}>
    {blocks.map(({ role, text, indent }, index) => (
      <CustomText key={index} style={indent && styles.indented} {...textProps[role]}>
        {text}
      </CustomText>
    ))}
  </View>
);
