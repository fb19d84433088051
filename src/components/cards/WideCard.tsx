import MapPin from 'lucide-react-native/icons/map-pin';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { sameId } from '@/utils/records';
import { capitalize } from '@/utils/text';
import { CustomText } from '../base/CustomText';
import { Picture, type PictureSource } from '../base/Picture';
import { Touch } from '../base/Touch';
import { ContactButtons } from '../contact/ContactButtons';
import { type ContactOptions, useSellerContact } from '../contact/useSellerContact';
import { CardPicture } from './CardPicture';
import { cardShape } from './cardShapes';
import type { ProductCardRecord, RibbonFlag } from './records';
import { SellerBadges } from './SellerBadges';

export type Ribbons = [flag: RibbonFlag, picture: PictureSource, width: number, height: number][];

interface WideCardProps extends Pick<ContactOptions, 'withoutNumber' | 'onSent' | 'onInfoPopPress'> {
  card: ProductCardRecord;
  ribbons: Ribbons;
  /** Shown uncropped when the record has no image. */
  fallback: PictureSource;
  fallbackHeight: number;
  onPress?: () => void;
  onWhatsapp?: () => void;
  overPicture?: ReactNode;
  price?: ReactNode;
  moq?: ReactNode;
  underPrice?: ReactNode;
  besideCompany?: ReactNode;
  besideCity?: ReactNode;
  besideBadges?: ReactNode;
}

/** A full-width product or supplier card. Other sellers' products get contact buttons. */
export function WideCard(props: WideCardProps) {
  const { card, ribbons, fallback, fallbackHeight, onPress, onWhatsapp, overPicture, price, moq } = props;
  const { underPrice, besideCompany, besideCity, besideBadges, withoutNumber, onSent, onInfoPopPress } = props;
  const isOwn = useAppSelector(state => sameId(state.authReducer.profileData?.profile_id, card.profileId));
  const { call, inquire, overlays } = useSellerContact(
    {
      productID: card.productID,
      source: card.source,
      number: card.mobileNumber,
      title: `Get Best Price For ${card.description || ''}`,
      mText: card.mText,
    },
    { needsProductId: true, withoutNumber, onSent, onInfoPopPress },
  );

  const hasCompany = !!card.companyName;

  return (
    <View style={styles.strip}>
      {/* Screen readers skip a button's children, so the product name is the accessible link instead of the card. */}
      <Touch accessible={false} role="none" tabIndex={-1} activeOpacity={0.85} style={styles.card} onPress={onPress}>
        <CardPicture
          source={card.productImageUrl}
          fallback={fallback}
          style={styles.picture}
          fallbackStyle={[styles.fallback, { height: heightPixels(fallbackHeight) }]}
        />
        {ribbons.map(
          ([flag, picture, width, height]) =>
            !!card[flag] && (
              <View key={flag} style={styles.ribbon}>
                <Picture source={picture} style={{ width, height }} />
              </View>
            ),
        )}
        {overPicture}
        <View style={styles.body}>
          {!!card.description && (
            <Touch role="link" activeOpacity={1} onPress={onPress}>
              <CustomText numberOfLines={1} size={15} weight="Medium" color={colors.darkBlue} style={styles.name}>
                {capitalize(card.description)}
              </CustomText>
            </Touch>
          )}
          {(!!price || !!moq) && (
            <View style={styles.prices}>
              {!!price && (
                <CustomText numberOfLines={1} size={15} weight="SemiBold" color={colors.lightNessBlue}>
                  {price}
                </CustomText>
              )}
              {!!moq && (
                <CustomText numberOfLines={1} size={12} weight="Regular" color={colors.headingtext}>
                  MOQ: {moq}
                </CustomText>
              )}
            </View>
          )}
          {underPrice}
          {(hasCompany || !!besideCompany) && (
            <View style={styles.row}>
              {hasCompany && (
                <CustomText numberOfLines={1} size={12} weight="Medium" color={colors.textColor} style={styles.company}>
                  {capitalize(card.companyName)}
                </CustomText>
              )}
              {besideCompany}
            </View>
          )}
          {(!!card.mumbaiWrite || !!besideCity) && (
            <View style={styles.spread}>
              {!!card.mumbaiWrite && (
                <View style={styles.city}>
                  <MapPin size={widthPixels(13)} color={colors.headingtext} />
                  <CustomText
                    numberOfLines={2}
                    size={12}
                    weight="Regular"
                    color={colors.headingtext}
                    style={styles.cityText}
                  >
                    {card.mumbaiWrite}
                  </CustomText>
                </View>
              )}
              {besideCity}
            </View>
          )}
          <View style={styles.spread}>
            <SellerBadges seller={card} />
            {besideBadges}
          </View>
          {!!card.isProductRecord && !isOwn && (
            <ContactButtons onCall={call} onInquire={inquire} onWhatsapp={onWhatsapp} style={styles.buttons} />
          )}
        </View>
      </Touch>
      {overlays}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { alignItems: 'center', paddingVertical: heightPixels(8) },
  card: { ...cardShape, width: widthPixels(328) },
  picture: { width: '100%', height: heightPixels(210), backgroundColor: colors.white },
  fallback: { backgroundColor: colors.searchBackGround },
  ribbon: {
    position: 'absolute',
    top: 0,
    left: 0,
    padding: 2,
    borderBottomRightRadius: 8,
    backgroundColor: colors.white,
  },
  body: {
    gap: heightPixels(4),
    padding: widthPixels(12),
    borderTopWidth: 1,
    borderColor: colors.borderGrey,
  },
  name: { lineHeight: scaledFont(22) },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: widthPixels(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(8) },
  spread: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: widthPixels(8) },
  company: { flexShrink: 1, maxWidth: widthPixels(260) },
  city: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: widthPixels(4) },
  cityText: { flexShrink: 1 },
  buttons: { marginTop: heightPixels(8) },
});
