import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { CustomScrollView } from '../base/containers';
import { CustomText } from '../base/CustomText';
import { Picture, type PictureSource } from '../base/Picture';
import { ScreenFrame } from '../base/ScreenFrame';
import { Touch } from '../base/Touch';

interface SuccessPageProps {
  header?: ReactNode;
  /** Space above the image, in points. */
  top?: number;
  picture: PictureSource;
  /** In design units, like the two text sizes. */
  pictureSize?: number;
  title: string;
  titleSize?: number;
  titleWeight?: 'Medium' | 'SemiBold';
  subtitle?: string;
  text?: ReactNode;
  textSize?: number;
  /** The next step. */
  children?: ReactNode;
}

/** A centred column of image, title and message, for pages that only report something. */
export function SuccessPage(props: SuccessPageProps) {
  const { header, top = heightPixels(120), picture, pictureSize = 112, title, subtitle, text, children } = props;
  const { titleSize = 20, titleWeight = 'SemiBold', textSize = 14 } = props;
  return (
    <ScreenFrame header={header}>
      <CustomScrollView contentContainerStyle={[styles.column, { paddingTop: top }]}>
        <Picture source={picture} size={widthPixels(pictureSize)} style={styles.picture} />
        <CustomText role="heading" size={titleSize} weight={titleWeight} style={styles.centred}>
          {title}
        </CustomText>
        {!!subtitle && (
          <CustomText size={16} weight="SemiBold" style={styles.centred}>
            {subtitle}
          </CustomText>
        )}
        {!!text && (
          <CustomText size={textSize} weight="Regular" style={styles.text}>
            {text}
          </CustomText>
        )}
        <View style={styles.next}>{children}</View>
      </CustomScrollView>
    </ScreenFrame>
  );
}

interface WellDonePageProps extends Pick<SuccessPageProps, 'header' | 'top'> {
  message: string;
  /** Rendered in the card, before the green tick. */
  card?: ReactNode;
  action: string;
  onAction?: () => void;
}

/** Follows a saved profile or product. */
export const WellDonePage = ({ message, card, action, onAction, ...rest }: WellDonePageProps) => (
  <SuccessPage top={heightPixels(154)} {...rest} picture={images.WellDoneImage} title="Well Done!" text={message}>
    <View style={Addproductsucessstyles.card}>
      {card}
      <Picture source={images.GreenTick} size={widthPixels(50)} />
    </View>
    <Touch style={Addproductsucessstyles.action} onPress={onAction}>
      <Picture source={images.OrangeArrowRight} size={widthPixels(20)} />
      <CustomText size={14} weight="Medium" color={colors.tagOrange}>
        {action}
      </CustomText>
    </Touch>
  </SuccessPage>
);

const row = { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: widthPixels(12) } as const;

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: heightPixels(12), padding: commonLayouts.sideMargin },
  picture: { marginBottom: heightPixels(12) },
  centred: { textAlign: 'center', color: colors.darkBlue },
  text: { textAlign: 'center', color: colors.cyanBlue },
  next: { alignSelf: 'stretch', alignItems: 'center', gap: heightPixels(24), marginTop: heightPixels(24) },
});

const Addproductsucessstyles = StyleSheet.create({
  card: { ...row, alignSelf: 'stretch' },
  action: {
    ...row,
    width: widthPixels(328),
    height: heightPixels(54),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.lightGrey,
    backgroundColor: colors.screenBackground,
  },
});
