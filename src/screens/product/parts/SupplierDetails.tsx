import { View } from 'react-native';

import { Picture, type PictureSource } from '@/components/base/Picture';
import { CustomGradientButton } from '@/components/buttons/CustomGradientButton';
import { images } from '@/constants/images';
import type { ProductDetailRecord } from '@/services/product';
import { capitalize } from '@/utils/text';
import { productDetailsStaticNumber as numbers, ProductDetailstyles as styles } from '../styles';
import { LabelledValue, SectionHeading, ValueText } from './texts';

interface SupplierDetailsProps {
  record: ProductDetailRecord;
  onPress: () => void;
}

export function SupplierDetails({ record, onPress }: SupplierDetailsProps) {
  const { data, owner_name } = record.product_data;
  return (
    <View style={styles.supplier}>
      <SectionHeading>Supplier Details</SectionHeading>
      <View style={styles.iconRow}>
        <Picture source={images.NewBriefcaseImage} size={numbers.rowIcon} />
        <ValueText style={styles.factTexts}>{capitalize(data.co_name)}</ValueText>
      </View>
      <View style={styles.columns}>
        <Fact icon={images.NewUserImage} label="Owner" value={capitalize(owner_name)} />
        {!!data.member_since && <Fact icon={images.NewCalenderImage} label="Member since" value={data.member_since} />}
      </View>
      <Fact icon={images.NewLocationImage} label="Address" value={`${data.address ?? ''}${data.city ?? ''}`} />
      <CustomGradientButton
        isWhite
        title="View Supplier"
        style={styles.button}
        textStyle={styles.buttonText}
        onPress={onPress}
      />
    </View>
  );
}

const Fact = ({ icon, label, value }: { icon: PictureSource; label: string; value?: string }) => (
  <View style={styles.fact}>
    <Picture source={icon} size={numbers.rowIcon} />
    <LabelledValue label={label} value={value} style={styles.factTexts} />
  </View>
);
