import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { images } from '@/constants/images';
import { useAppDispatch, useAppSelector } from '@/state';
import { rateApp } from '@/state/account/rateApp';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { sellerHomeStyles as shared } from '../styles';

export function RatingComponent() {
  const dispatch = useAppDispatch();
  const isUnrated = useAppSelector(state => state.accountReducer.in_app_status === 0);
  if (!isUnrated) return null;

  const onRatePress = () => rateApp(dispatch);

  return (
    <View role="region" aria-label="Rating" style={[shared.block, shared.card, shared.centred, styles.card]}>
      <Heading>Do you find Orvanta app useful?</Heading>
      <CustomText size={13} weight="Regular" color={colors.cyanBlue}>
        Rate Us 5 Stars!
      </CustomText>
      <Touch label="Rate the app" hitSlop={8} style={[shared.row, styles.stars]} onPress={onRatePress}>
        {[1, 2, 3, 4, 5].map(star => (
          <Picture key={star} source={images.NewStarImage} size={widthPixels(32)} />
        ))}
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: heightPixels(20) },
  stars: { marginTop: heightPixels(12) },
});
