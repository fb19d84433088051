import { View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Line } from '@/components/base/Line';
import type { ProductDetailRecord } from '@/services/product';
import { specificationsOf } from '../specifications';
import { ProductDetailstyles as styles } from '../styles';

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
            <CustomText role="heading" style={styles.heading}>
              {'Product Specifications & Payment Details '}
            </CustomText>
          </View>
          <Line withCommonPadding />
          <View style={[styles.section, styles.grid]}>
            {specifications.map(({ key, value }, index) => (
              <View key={index} style={styles.cell}>
                <CustomText style={styles.label}>{key}</CustomText>
                <CustomText style={styles.value}>{value}</CustomText>
              </View>
            ))}
          </View>
          <Line withCommonPadding />
        </>
      )}
      <Bullets title="Shipping Details" lines={linesOf(data.shippingDetails)} />
    </>
  );
}

/** Shipping details may be a string, an array or an object. */
const linesOf = (details: unknown): unknown[] =>
  typeof details === 'string' ? details.split('\n').filter(Boolean) : Object.values(details ?? {});

const Bullets = ({ title, lines }: { title: string; lines?: unknown[] }) =>
  Array.isArray(lines) && lines.length > 0 ? (
    <View style={styles.section}>
      <CustomText role="heading" style={styles.heading}>
        {title}
      </CustomText>
      {lines.map((line, index) => (
        <View key={index} style={styles.bulletRow}>
          <View style={styles.bullet} />
          <CustomText style={styles.text}>{String(line)}</CustomText>
        </View>
      ))}
    </View>
  ) : null;
