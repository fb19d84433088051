import { StyleSheet, View } from 'react-native';

import { images } from '@/constants/images';
import { LinearGradient } from '@/platform/gradient';
import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { heightPixels, scaledFont, screenWidth, widthPixels } from '@/theme/scaling';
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
      <CustomText style={styles.question}>
        Still looking for <CustomText style={styles.product}>Rice ?</CustomText>
      </CustomText>
      <View style={styles.row}>
        <Picture source={images.ShopingCartWhite} size={widthPixels(16)} />
        <CustomText style={styles.fact}>200 kgs</CustomText>
        <Picture source={images.MapWhite} size={widthPixels(16)} />
        <CustomText style={styles.fact}>Mumbai</CustomText>
      </View>
      <View style={styles.row}>
        <View style={styles.box}>
          <CustomText style={styles.boxText}>Continue Requirement</CustomText>
          <Picture source={images.ArrowBlack} size={widthPixels(18)} />
        </View>
        <CustomText style={styles.later}>REMIND LATER</CustomText>
      </View>
    </LinearGradient>
    <CustomText style={styles.recent}>Your recent Requirement</CustomText>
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
    elevation: 5,
  },
  top: { gap: heightPixels(12), padding: widthPixels(16) },
  question: { fontFamily: fonts.Regular, fontSize: scaledFont(16), color: colors.white },
  product: { fontFamily: fonts.SemiBold, fontSize: scaledFont(18), color: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(6) },
  fact: { marginRight: widthPixels(10), fontFamily: fonts.Medium, fontSize: scaledFont(10), color: colors.white },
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
  boxText: { fontFamily: fonts.Regular, fontSize: scaledFont(12) },
  later: {
    marginLeft: widthPixels(10),
    fontSize: scaledFont(12),
    textDecorationLine: 'underline',
    color: colors.white,
  },
  recent: {
    marginHorizontal: widthPixels(16),
    marginTop: heightPixels(12),
    fontFamily: fonts.Medium,
    fontSize: scaledFont(12),
  },
  tags: { paddingHorizontal: widthPixels(14), paddingVertical: heightPixels(8) },
  tag: { fontSize: scaledFont(10) },
});
