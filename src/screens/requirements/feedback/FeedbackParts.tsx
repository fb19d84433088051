import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { CustomGradientButton } from '@/components/buttons/CustomGradientButton';
import { BuyerFeedbackstaticNumber as numbers, BuyerFeedBackstyles as shared } from '@/components/styles';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';

interface StepProps {
  heading: string;
  headingStyle?: StyleProp<TextStyle>;
  headingLines?: number;
  buttons?: Record<string, () => void>;
  /** One of the last steps, whose buttons are full-width, one under the other. */
  isClosing?: boolean;
  /** For the buttons of a closing step. */
  disabled?: boolean;
  onSkip?: () => void;
  children?: ReactNode;
}

export function Step(props: StepProps) {
  const { heading, headingStyle = shared.thatsGreatText, headingLines, buttons, isClosing, onSkip } = props;
  const isOneLine = headingLines === 1;

  return (
    // Scrolls where the keyboard leaves too little room.
    <CustomScrollView
      style={styles.scroller}
      contentContainerStyle={[isClosing ? shared.modalSubmitStyle : shared.modalReturnStyle, styles.card]}
    >
      <CustomText
        role="heading"
        numberOfLines={headingLines}
        adjustsFontSizeToFit={isOneLine}
        style={[headingStyle, isOneLine && styles.oneLine]}
      >
        {heading}
      </CustomText>
      {props.children}
      {buttons && (
        <View style={isClosing ? styles.closingButtons : styles.buttons}>
          {Object.entries(buttons).map(([title, onPress]) =>
            isClosing ? (
              <Touch key={title} disabled={props.disabled} style={shared.exploreSellerContainer} onPress={onPress}>
                <CustomText style={shared.exploreSellerText}>{title}</CustomText>
              </Touch>
            ) : (
              <CustomGradientButton
                key={title}
                isWhite
                title={title}
                onPress={onPress}
                style={shared.gradiantTouchableMainStyle}
                textStyle={shared.buttonTextStyle}
              />
            ),
          )}
        </View>
      )}
      {onSkip && (
        <Touch hitSlop={12} style={shared.skipContainer} onPress={onSkip}>
          <CustomText style={shared.skipText}>Skip</CustomText>
        </Touch>
      )}
    </CustomScrollView>
  );
}

/** Fills in when the record arrives, which may be after the popup has opened. */
export function RequirementCard() {
  const { image_path, keyword, posted_date } = useAppSelector(state => state.accountReducer.quickIncData);
  return (
    <View style={styles.requirement}>
      <Picture source={{ uri: image_path }} style={shared.imageStyle} />
      <View>
        <CustomText numberOfLines={numbers.numberLineTwo} style={shared.imageProductName}>
          {keyword}
        </CustomText>
        {!!posted_date && (
          <CustomText numberOfLines={numbers.numberLineTwo} style={shared.productPostedDateText}>
            {`Requirement Posted On: ${posted_date}`}
          </CustomText>
        )}
      </View>
    </View>
  );
}

interface OptionsProps {
  options: Record<string, string>;
  chosen: string;
  onChoose: (option: string) => void;
}

export const Options = ({ options, chosen, onChoose }: OptionsProps) => (
  <View role="radiogroup" style={styles.options}>
    {Object.values(options).map(option => (
      <Touch
        key={option}
        role="radio"
        aria-checked={option === chosen}
        style={styles.option}
        onPress={() => onChoose(option)}
      >
        <View style={option === chosen ? shared.selectedRadioTouchable : shared.notSelectedRadio}>
          {option === chosen && <View style={shared.selectedRadioView} />}
        </View>
        <CustomText style={shared.circleImageText}>{option}</CustomText>
      </Touch>
    ))}
  </View>
);

const ratings = [1, 2, 3, 4, 5, 6, 7, 8, 9];

export const RatingRow = ({ selected, onRate }: { selected: number; onRate: (rating: number) => void }) => (
  <View style={[shared.categoryContainer, styles.rating]}>
    <View style={[shared.likelyScrollView, styles.clipped]}>
      {ratings.map(rating => (
        <Touch
          key={rating}
          aria-selected={rating === selected}
          style={[shared.RatingTouchable, rating === selected && styles.selectedRating]}
          onPress={() => onRate(rating)}
        >
          <CustomText style={[shared.textRating, { color: rating === selected ? colors.white : colors.darkBlue }]}>
            {rating}
          </CustomText>
        </Touch>
      ))}
    </View>
    <View style={shared.likelyContainer}>
      <CustomText style={shared.likeDislikeText}>Not likely</CustomText>
      <CustomText style={shared.likeDislikeText}>More likely</CustomText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  scroller: { flexGrow: 0 },
  card: { paddingHorizontal: widthPixels(16), paddingVertical: heightPixels(24) },
  oneLine: { letterSpacing: -0.6 }, // the longest heading just fits
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: shared.widthTwel.width, marginTop: heightPixels(16) },
  closingButtons: { gap: heightPixels(12), marginTop: heightPixels(16) },
  options: { marginTop: heightPixels(16) },
  requirement: {
    marginTop: heightPixels(16),
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(12),
    padding: widthPixels(12),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: tones.boxBorder,
  },
  option: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(7), paddingVertical: heightPixels(8) },
  rating: { gap: heightPixels(8) },
  clipped: { overflow: 'hidden' },
  selectedRating: { backgroundColor: tones.ratingGreen },
});
