import { View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Tag } from '@/components/base/Tag';
import { Carousel } from '@/components/lists/Carousel';
import { AboutUsHouseImage, AboutUsMaskGrup } from '@/resources/about';
import { colors } from '@/theme/colors';
import { screenWidth, widthPixels } from '@/theme/scaling';
import { AboutusstaticNumbers as numbers, AboutUsstyles as styles } from '../styles/AboutUs';
import { coreValues, figures, meetOurFaceData, opening, vision, voices } from './content';

const title = { size: 18, weight: 'SemiBold', color: colors.darkBlue } as const;
const lead = { size: 16, weight: 'Medium', color: colors.darkBlue } as const;
const paragraph = { size: 14, weight: 'Regular', color: colors.cyanBlue } as const;
const artworkSize = { width: numbers.aboutUsHouseImageWidth, height: numbers.aboutUsHouseImageHeight };

export const Heading = ({ children }: { children: string }) => (
  <CustomText role="heading" {...title} color={colors.tagOrange} style={styles.spaced}>
    {children}
  </CustomText>
);

export const WhoWeAreText = () => (
  <View>
    <AboutUsMaskGrup width={numbers.aboutUsMaskGrupWidth} height={numbers.aboutUsMaskGrupHeight} />
    <View style={styles.tagline}>
      <Tag
        title={opening.hashtag}
        tagColor={colors.darkBlue}
        tagContainerStyle={styles.hashtag}
        tagStyle={styles.hashtagText}
      />
      <CustomText {...title}>{opening.tagline}</CustomText>
      <CustomText {...title} color={colors.tagOrange}>
        {opening.accentWords[0]}{' '}
        <CustomText {...title} color={colors.tagBlue}>
          {opening.accentWords[1]}
        </CustomText>
      </CustomText>
    </View>
    <View style={styles.section}>
      {opening.paragraphs.map(text => (
        <CustomText key={text} {...paragraph}>
          {text}
        </CustomText>
      ))}
      <View style={[styles.figures, styles.spaced]}>
        {figures.map(({ picture, figure, caption }) => (
          <View key={caption} style={styles.figure}>
            <Picture source={picture} size={widthPixels(32)} />
            <CustomText {...title}>{figure}</CustomText>
            <CustomText {...paragraph} size={12}>
              {caption}
            </CustomText>
          </View>
        ))}
      </View>
    </View>
  </View>
);

export const OurVisionText = () => (
  <View style={styles.section}>
    <AboutUsHouseImage {...artworkSize} />
    <Heading>Our Vision</Heading>
    <CustomText {...lead}>{vision.statement}</CustomText>
    <CustomText {...paragraph}>{vision.paragraphs[0]}</CustomText>
    <CustomText {...paragraph} style={styles.spaced}>
      {vision.paragraphs[1]}
    </CustomText>
    <Heading>Meet Our Force</Heading>
    <Carousel
      autoPlay
      data={meetOurFaceData}
      renderItem={({ item }) => <MeetOurFaceDataItem item={item} />}
      width={numbers.carousalWidth}
      height={screenWidth / numbers.carousalHeight}
      autoPlayInterval={numbers.autoPlayInterval}
      duration={numbers.scrollAnimationDuration}
      threshold={numbers.activeOffSetPostive}
      style={styles.carousel}
    />
  </View>
);

const MeetOurFaceDataItem = ({ item }: { item: (typeof meetOurFaceData)[number] }) => (
  <View style={styles.memberCard}>
    <item.Portrait style={styles.portrait} />
    <CustomText {...title} size={16}>
      {item.profileName}
    </CustomText>
    <CustomText {...paragraph} color={colors.tagBlue} numberOfLines={1}>
      {item.profilePosition}
    </CustomText>
    <CustomText {...paragraph} style={styles.biography}>
      {item.profileAboutText}
    </CustomText>
  </View>
);

export const OurCoreValues = () => (
  <View style={styles.section}>
    <Heading>Our Core Values</Heading>
    {coreValues.map(value => (
      <View key={value.title}>
        <value.Artwork {...artworkSize} />
        <CustomText {...title} style={styles.spaced}>
          {value.title}
        </CustomText>
        <CustomText {...paragraph}>{value.text}</CustomText>
      </View>
    ))}
  </View>
);

export const VoiceChange = () => (
  <View style={styles.section}>
    <Heading>Voice of Change</Heading>
    {voices.map(voice => (
      <View key={voice.title} style={styles.voiceCard}>
        <Picture source={voice.picture} style={styles.voicePicture} />
        <CustomText {...lead}>{voice.title}</CustomText>
      </View>
    ))}
  </View>
);
