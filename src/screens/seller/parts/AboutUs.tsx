import CircleCheck from 'lucide-react-native/icons/circle-check';
import { View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { Line } from '@/components/base/Line';
import { RichText } from '@/components/base/RichText';
import { Tag } from '@/components/base/Tag';
import type { SellerDetailRecord } from '@/services/seller';
import { colors } from '@/theme/colors';
import { buisnessTypeString } from '@/utils/business';
import { sellerDetailStaticNumber as numbers, Sellerdtailstyles as styles } from '../styles';
import { workingDaysMain } from '../workingDays';
import { Fact } from './Fact';

export function AboutUs({ seller }: { seller: SellerDetailRecord }) {
  const { ifexporter, ifmanu, ifservice, ifsupplier, ifdistributor, ifimporter, ifretailer } = seller;
  const { staff: employecount, estd: established, gst_no: gstin, about_us: moreInformation = '' } = seller;
  const businessType = buisnessTypeString(
    ifexporter,
    ifmanu,
    ifservice,
    ifsupplier,
    ifdistributor,
    ifimporter,
    ifretailer,
  );

  return (
    <View style={styles.section}>
      <Heading size={14}>Business Type</Heading>
      {!!businessType && (
        <View style={styles.pills}>
          {businessType.split(',').map(type => (
            <BusinessComponent key={type} title={type} />
          ))}
        </View>
      )}
      <Heading size={14}>Business Info</Heading>
      <View style={styles.columns}>
        <Fact label="Employee Count" value={employecount} />
        <Fact label="Working Days" value={<WorkingDaysCompnent days={seller.working_days} />} />
      </View>
      <Line />
      <View style={styles.columns}>
        <Fact label="Establishment" value={established} />
        <Fact label="GSTIN" value={gstin || 'N/A'} afterValue={!!gstin && <Verified />} />
      </View>
      <Line />
      <Heading size={14}>More about us</Heading>
      <RichText text={moreInformation} size={12} color={colors.darkBlue} style={styles.paragraph} />
    </View>
  );
}

const BusinessComponent = ({ title }: { title: string }) => (
  <Tag title={title} tagColor={colors.darkBlue} tagStyle={styles.pill} />
);

const Verified = () => (
  <View accessible role="img" aria-label="Verified">
    <CircleCheck size={numbers.iconSize} color={colors.lightGreen} />
  </View>
);

const WorkingDaysCompnent = ({ days }: { days: SellerDetailRecord['working_days'] }) =>
  workingDaysMain(days).map(({ dayName, dayAlias, isWorking }) => (
    <CustomText
      key={dayName}
      aria-label={`${dayName}: ${isWorking ? 'open' : 'closed'}`}
      size={12}
      weight="Regular"
      color={isWorking ? colors.cyanBlue : colors.lightRed}
    >
      {`${dayAlias} `}
    </CustomText>
  ));
