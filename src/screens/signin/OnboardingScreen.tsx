import { useState } from 'react';
import { View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { Touch } from '@/components/base/Touch';
import { CustomGradientButton } from '@/components/buttons/CustomGradientButton';
import { images } from '@/constants/images';
import { useFocus } from '@/hooks/useFocus';
import { startWith } from '@/navigation';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { screenWidth } from '@/theme/scaling';
import { getData, storeData } from '@/utils/storage';
import { OnBoardingstaticNumbers as numbers, OnBoardingstyles as styles } from './styles';

const pages = [
  {
    _id: '0',
    onBordingImage: images.OnBordingFirstImage,
    description: 'Connecting millions of buyers & suppliers worldwide since 35 years',
  },
  {
    _id: '1',
    onBordingImage: images.OnBordingSecondImage,
    description: "Just share your bulk buying need \n We'll handle the rest from procurement till delivery",
  },
  {
    _id: '2',
    onBordingImage: images.OnBordingThirdImage,
    description: 'Find the best match for your product\n Get genuine leads from a vast buyer database of 5.8 million+',
  },
  {
    _id: '3',
    onBordingImage: images.OnBordingForthImage,
    description: 'Get instant quotes any time you want from verified sellers that match your requirements',
  },
];

export function OnboardingScreen() {
  const isLogout = useAppSelector(state => state.authReducer.isLogout);
  const [page, setPage] = useState(0);
  useFocus(() => void storeData('@hasSeenGetStarted', true));

  const navigateToNextStack = async () => {
    const isLogin = await getData('@isLogin');
    startWith(isLogin && !isLogout ? 'HomeNavigation' : 'AuthNavigation');
  };

  return (
    <ScreenFrame>
      <View style={styles.top}>
        <Touch style={styles.skip} onPress={navigateToNextStack}>
          <CustomText size={16} weight="Medium" color={colors.containsBlue}>
            Skip
          </CustomText>
        </Touch>
        <View role="img" aria-label={`Page ${page + 1} of ${pages.length}`} style={styles.dots}>
          {pages.map(({ _id }) => (
            <View key={_id} style={[styles.dot, _id === String(page) && styles.currentDot]} />
          ))}
        </View>
      </View>

      <View style={styles.pages}>
        <View style={styles.disc} />
        <CustomScrollView
          horizontal
          pagingEnabled
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / screenWidth))}
        >
          {pages.map(item => (
            <CrausalDataItem key={item._id} {...item} />
          ))}
        </CustomScrollView>
      </View>

      <CustomGradientButton
        title="Get Started"
        style={styles.button}
        RightImage={<Picture source={images.LeftArrow} size={numbers.arrow} />}
        onPress={navigateToNextStack}
      />
    </ScreenFrame>
  );
}

const CrausalDataItem = ({ onBordingImage, description }: Omit<(typeof pages)[number], '_id'>) => (
  <View style={styles.item}>
    <Picture source={onBordingImage} style={numbers.picture} />
    <CustomText size={18} weight="SemiBold" color={colors.darkBlue} style={styles.description}>
      {description}
    </CustomText>
  </View>
);
