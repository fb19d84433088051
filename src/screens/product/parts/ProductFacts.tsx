import { View } from 'react-native';

import { Line } from '@/components/base/Line';
import type { ProductDetailRecord } from '@/services/product';
import { shippingLines, specificationsOf } from '../specifications';
import { ProductDetailstyles as styles } from '../styles';
import { BodyText, LabelledValue, SectionHeading } from './texts';

/** Features, specifications and shipping, each only if the seller has provided it. */
export function ProductFacts({ record }: { record: ProductDetailRecord }) {
  const { data, keyFeatures } = record.product_data;
  const specifications = specificationsOf(data);
  return (
    <>
      <Bullets title="Key Features" lines={keyFeatures} />
      {specifications.length > 0 && (
        <>
          <View style={styles.section}>
            <SectionHeading>{'Product Specifications & Payment Details '}</SectionHeading>
          </View>
          <Line withCommonPadding />
          <View style={[styles.section, styles.grid]}>
            {specifications.map(({ key, value }, index) => (
              <LabelledValue key={index} label={key} value={value} style={styles.cell} />
            ))}
          </View>
          <Line withCommonPadding />
        </>
      )}
      <Bullets title="Shipping Details" lines={shippingLines(data.shippingDetails)} />
    </>
  );
}

const Bullets = ({ title, lines }: { title: string; lines?: string[] }) =>
  lines?.length ? (
    <View style={styles.section}>
      <SectionHeading>{title}</SectionHeading>
      {lines.map((line, index) => (
        <View key={index} style={styles.bulletRow}>
          <View style={styles.bullet} />
          <BodyText style={styles.factTexts}>{line}</BodyText>
        </View>
      ))}
    </View>
  ) : null;
