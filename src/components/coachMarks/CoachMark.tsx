import Check from 'lucide-react-native/icons/check';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { images } from '@/constants/images';
import { useInsets } from '@/hooks/useInsets';
import { colors } from '@/theme/colors';
import { heightPixels, screenHeight, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { CustomText } from '../base/CustomText';
import { Picture } from '../base/Picture';
import { Touch, type TouchProps } from '../base/Touch';
import { ModalPopup } from '../overlays/ModalPopup';
import { type CoachMarkId, coachMarks } from './marks';
import type { Artwork, CoachMarkSpec } from './spec';
import { tabCoachMarks } from './tabMarks';

interface CoachMarkProps {
  /** Nothing is rendered without it. */
  mark?: CoachMarkId;
  ifpaid?: boolean;
  /** The highlighted control was pressed, which is the only way to dismiss the mark. */
  onPress?: () => void;
}

/** Explains a control on its first use; see `useCoachMark`. */
export function CoachMark({ mark, ifpaid, onPress }: CoachMarkProps) {
  const insets = useInsets();
  const [layerHeight, setLayerHeight] = useState(screenHeight);
  if (!mark) return null;

  const spec: CoachMarkSpec = coachMarks[mark];
  const { title, label = title, text, titleBox, textBox, top, above, below } = spec;
  const place = (ifpaid && spec.paid) || { left: spec.left, above: above?.left };
  const left = widthPixels(place.left);
  // The modal covers the whole screen, but the real controls are inside the safe area. `screenHeight` leaves out the
  // system bars before Android 15.
  const movesWithTabBar = mark in tabCoachMarks || spec.showsTabBar;
  const shift = movesWithTabBar ? layerHeight - screenHeight - insets.bottom : insets.top;
  const artwork = (art?: Artwork, x?: number) =>
    art && <PressableArtwork {...art} left={x ?? art.left} label={label} onPress={onPress} />;

  return (
    <ModalPopup visible>
      <View
        style={[styles.layer, { paddingTop: heightPixels(top) + shift }]}
        onLayout={event => setLayerHeight(event.nativeEvent.layout.height)}
      >
        {artwork(above, place.above)}
        <View style={[styles.caption, { marginLeft: left }]}>
          <View style={styles.plate} />
          {!!title && (
            <CustomText
              role="heading"
              numberOfLines={titleBox[0]}
              size={14}
              weight="SemiBold"
              color={colors.white}
              style={[styles.title, { width: widthPixels(titleBox[1]) }]}
            >
              {title}
            </CustomText>
          )}
          <CustomText
            numberOfLines={textBox[0]}
            size={12}
            weight="Regular"
            color={colors.white}
            style={[!title && styles.untitled, { width: widthPixels(textBox[1]) }]}
          >
            {text}
          </CustomText>
        </View>
        {artwork(below)}
      </View>
    </ModalPopup>
  );
}

function PressableArtwork(props: Artwork & TouchProps) {
  const { image, left, width, height, keepsRatio, reachesEdge, gap = 0, ...rest } = props;
  const [isMissing, setIsMissing] = useState(false);
  const scaleHeight = height === undefined || keepsRatio ? widthPixels : heightPixels;
  const size = { width: widthPixels(width), height: scaleHeight(height ?? width) };
  return (
    <Touch
      {...rest}
      style={{
        marginLeft: widthPixels(left),
        marginTop: heightPixels(gap),
        width: reachesEdge ? widthPixels(360 - left) : size.width,
      }}
    >
      {isMissing ? (
        // The user has to press this to continue, so it must stay visible.
        <View style={[styles.missing, size]}>
          <Check size={28} color={colors.white} />
        </View>
      ) : (
        <Picture source={images[image]} style={size} onError={() => setIsMissing(true)} />
      )}
    </Touch>
  );
}

const styles = StyleSheet.create({
  missing: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: widthPixels(10),
  },
  layer: {
    width: widthPixels(360),
    flex: 1,
    borderRadius: widthPixels(10),
    backgroundColor: tones.coachMarkLayer,
  },
  caption: { alignSelf: 'flex-start' },
  // A solid backing: the screen's text shows through the overlay and would clash with the mark's.
  plate: {
    position: 'absolute',
    top: 0,
    bottom: -6,
    left: -8,
    right: -8,
    borderRadius: 8,
    backgroundColor: tones.coachMarkPlate,
  },
  title: { marginTop: heightPixels(6) },
  untitled: { marginTop: heightPixels(8) },
});
