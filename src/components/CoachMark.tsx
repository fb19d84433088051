import { StyleSheet, View } from 'react-native';

import { images } from '../constants/images';
import { colors } from '../theme/colors';
import { fonts } from '../theme/fonts';
import { heightPixels, scaledFont, widthPixels } from '../theme/scaling';
import { coachMarks, type CoachMarkId, type CoachMarkSpec } from './coachMarks';
import { CustomText } from './CustomText';
import { ModalPopup } from './ModalPopup';
import { Picture } from './Picture';
import { Touch } from './Touch';

export interface CoachMarkProps {
  /** Nothing is drawn without it. */
  mark?: CoachMarkId;
  ifpaid?: boolean;
  /** The pictured control was pressed: the only way on. */
  onPress?: () => void;
}

/** Introduces a control of the screen on its first use; see `useCoachMark`. */
export function CoachMark({ mark, ifpaid, onPress }: CoachMarkProps) {
  const spec: CoachMarkSpec | undefined = mark && coachMarks[mark];
  if (!spec) return null;

  const { title, text, titleBox, textBox, top, above, below } = spec;
  const place = (ifpaid && spec.paid) || { left: spec.left, above: above?.left };
  const left = widthPixels(place.left);
  const artwork = (art: typeof above, x = art?.left) =>
    art && (
      <Touch
        label={title}
        style={{
          marginLeft: widthPixels(x ?? 0),
          width: widthPixels(art.reachesEdge ? 360 - art.left : art.width),
          marginTop: heightPixels(art.gap ?? 0),
        }}
        onPress={onPress}
      >
        <Picture
          source={images[art.image]}
          style={{
            width: widthPixels(art.width),
            height: art.height === undefined ? widthPixels(art.width) : heightPixels(art.height),
          }}
        />
      </Touch>
    );

  return (
    <ModalPopup visible>
      <View style={[styles.layer, { paddingTop: heightPixels(top) }]}>
        {artwork(above, place.above)}
        <CustomText
          role="heading"
          numberOfLines={titleBox[0]}
          style={[styles.title, { marginLeft: left, width: widthPixels(titleBox[1]) }]}
        >
          {title}
        </CustomText>
        <CustomText
          numberOfLines={textBox[0]}
          style={[styles.text, { marginLeft: left, width: widthPixels(textBox[1]) }]}
        >
          {text}
        </CustomText>
        {artwork(below)}
      </View>
    </ModalPopup>
  );
}

const styles = StyleSheet.create({
  layer: {
    width: widthPixels(360),
    height: heightPixels(800),
    borderRadius: widthPixels(10),
    backgroundColor: colors.coachMarkLayer,
    elevation: 5,
  },
  title: { marginTop: heightPixels(6), fontFamily: fonts.SemiBold, fontSize: scaledFont(14), color: colors.white },
  text: { fontFamily: fonts.Regular, fontSize: scaledFont(12), color: colors.white },
});
