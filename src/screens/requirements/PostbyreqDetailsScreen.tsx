import { View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { IconText } from '@/components/base/IconText';
import { Picture } from '@/components/base/Picture';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { Tag } from '@/components/base/Tag';
import { Header } from '@/components/headers/Header';
import { images } from '@/constants/images';
import type { ScreenProps } from '@/navigation';
import { colors } from '@/theme/colors';
import { FactBand } from './parts/FactBand';
import { sampleRequirement, sampleResponses } from './sampleResponses';
import { PostbyreqDetailsstaticNumber as numbers, PostbyreqDetailsstyles as styles } from './styles';

/** The responses to one requirement. No service is behind it: the content is a fixed sample. */
export const PostbyreqDetailsScreen = ({ navigation }: ScreenProps<'PostbyreqDetailsScreen'>) => (
  <ScreenFrame header={<Header title="Office Chairs" onBackPress={() => navigation.goBack()} />}>
    <CustomScrollView>
      <HeaderData />
      <OfficeChairsDataListServices />
    </CustomScrollView>
  </ScreenFrame>
);

const HeaderData = () => <FactBand isBlue {...sampleRequirement} style={styles.band} />;

const OfficeChairsDataListServices = () =>
  sampleResponses.map(response => <OfficeChairsDataList key={response.age} {...response} />);

type SampleResponse = (typeof sampleResponses)[number];

const OfficeChairsDataList = ({ company, rating, age, message, badge, contact, locality }: SampleResponse) => (
  <View style={styles.row}>
    <Picture source={images.HouseImage} size={numbers.imageSize} />
    <View style={styles.lines}>
      <View style={styles.line}>
        <CustomText numberOfLines={1} size={13} weight="Medium" color={colors.darkBlue} style={styles.shrinking}>
          {company}
        </CustomText>
        <IconText isTrailing icon={images.rating} text={rating} />
        <IconText icon={images.ClockImage} text={age} color={colors.orange} style={styles.atEnd} />
      </View>
      <View style={styles.line}>
        <CustomText
          numberOfLines={numbers.numberLineOne}
          size={12}
          weight="Regular"
          color={colors.textColor}
          style={styles.shrinking}
        >
          {message}
        </CustomText>
        {!!badge && <Tag title={badge} tagColor={colors.lightGreen} tagContainerStyle={styles.atEnd} />}
      </View>
      <View style={styles.line}>
        <IconText icon={images.ProfileMan} text={contact} />
        <IconText icon={images.locationImage} text={locality} />
      </View>
    </View>
  </View>
);
