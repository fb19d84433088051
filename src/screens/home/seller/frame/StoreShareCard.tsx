import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { Line } from '@/components/base/Line';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { images } from '@/constants/images';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { onWhatsappShare, openBrowserWithLink } from '@/utils/handOff';
import { GreenButton } from '../GreenButton';
import { sellerHomeStyles as shared } from '../styles';
import { shareText, type ShareWording, storeUrls } from './shareText';

export function StoreShareCard({ wording }: { wording: ShareWording }) {
  const profile = useAppSelector(state => state.authReducer.profileData);

  return (
    <View role="region" aria-label="Share your store" style={[shared.block, shared.card]}>
      <View style={styles.tag}>
        <CustomText size={11} weight="Medium" color={colors.darkBlue}>
          {'Announcement '}
        </CustomText>
      </View>
      <View style={styles.content}>
        <View style={[shared.row, styles.pitch]}>
          <Picture source={images.ShareBlackImage} size={widthPixels(32)} />
          <View style={shared.fill}>
            <Heading size={13}>Promote your store on WhatsApp</Heading>
            <CustomText size={11} weight="Regular" color={colors.cyanBlue}>
              Grow your audience by promoting your store and products
            </CustomText>
          </View>
        </View>
        <Line />
        <View style={shared.row}>
          <View style={[shared.fill, styles.links]}>
            {!profile?.url?.length && (
              <CustomText size={12} weight="Regular" color={colors.cyanBlue}>
                No URLs available
              </CustomText>
            )}
            {storeUrls(profile).map((url, index) => (
              <Touch key={index} role="link" hitSlop={4} onPress={() => void openBrowserWithLink(url)}>
                <CustomText size={11} weight="Regular" color={tones.linkBlue} numberOfLines={1} style={styles.link}>
                  {url}
                </CustomText>
              </Touch>
            ))}
          </View>
          <GreenButton
            title="Share"
            icon={images.WhatsaapN}
            onPress={() => onWhatsappShare(shareText(wording, profile))}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    alignSelf: 'flex-start',
    paddingHorizontal: widthPixels(16),
    paddingVertical: heightPixels(4),
    borderTopLeftRadius: 22,
    borderBottomRightRadius: 14,
    backgroundColor: colors.yellowGradient,
  },
  content: { gap: heightPixels(12), padding: widthPixels(16), paddingTop: heightPixels(12) },
  pitch: { gap: widthPixels(12) },
  links: { gap: heightPixels(8) },
  link: { textDecorationLine: 'underline' },
});
