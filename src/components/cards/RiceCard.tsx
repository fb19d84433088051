import { StyleSheet, View } from 'react-native';

import { images } from '@/constants/images';
import { LinearGradient } from '@/platform/gradient';
import { colors } from '@/theme/colors';
import { heightPixels, scaledFont, screenWidth, widthPixels } from '@/theme/scaling';
import { raised } from '@/theme/shadows';
import { CustomScrollView } from '../base/containers';
import { CustomText } from '../base/CustomText';
import { Picture } from '../base/Picture';
import { Tag } from '../base/Tag';

const recent = ['Toys for Kids', 'Mobile Covers', 'Colourful Notebooks'];
const tagColors = [colors.tagOrange, colors.tagBlue, colors.tagHexGreen];

/** A static mock-up of the reminder for an unfinished requirement. */
export const RiceCard = () => (
  <View style={styles.card}>
    <LinearGradient colors={[colors.linearLightYellow, colors.linearLightOrange]} style={styles.top}>
      <CustomText size={16} weight="Regular" color={colors.white}>
        Still looking for{' '}
        <CustomText size={18} weight="SemiBold" color={colors.white}>
          Rice ?
        </CustomText>
      </CustomText>
      <View style={styles.row}>
        <Picture source={images.ShopingCartWhite} size={widthPixels(16)} />
        <CustomText size={10} weight="Medium" color={colors.white} style={styles.fact}>
          200 kgs
        </CustomText>
        <Picture source={images.MapWhite} size={widthPixels(16)} />
        <CustomText size={10} weight="Medium" color={colors.white} style={styles.fact}>
          Mumbai
        </CustomText>
      </View>
      <View style={styles.row}>
        <View style={styles.box}>
          <CustomText size={12} weight="Regular">
            Continue Requirement
          </CustomText>
          <Picture source={images.ArrowBlack} size={widthPixels(18)} />
        </View>
        <CustomText size={12} color={colors.white} style={styles.later}>
          REMIND LATER
        </CustomText>
      </View>
    </LinearGradient>
    <CustomText size={12} weight="Medium" style={styles.recent}>
      Your recent Requirement
    </CustomText>
    <CustomScrollView horizontal contentContainerStyle={styles.tags}>
      {recent.map((title, index) => (
        <Tag key={title} title={title} tagColor={tagColors[index % 3]} tagStyle={styles.tag} />
      ))}
    </CustomScrollView>
  </View>
);

const styles = StyleSheet.create({
  card: {
    width: screenWidth,
    borderWidth: 1,
    borderColor: colors.borderGrey,
    borderRadius: widthPixels(10),
    backgroundColor: colors.headerWhite,
    overflow: 'hidden',
    ...raised(),
  },
  top: { gap: heightPixels(12), padding: widthPixels(16) },
  row: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(6) },
  fact: { marginRight: widthPixels(10) },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: widthPixels(6),
    width: widthPixels(180),
    height: heightPixels(32),
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  later: { marginLeft: widthPixels(10), textDecorationLine: 'underline' },
  recent: { marginHorizontal: widthPixels(16), marginTop: heightPixels(12) },
  tags: { paddingHorizontal: widthPixels(14), paddingVertical: heightPixels(8) },
  tag: { fontSize: scaledFont(10) },
});
