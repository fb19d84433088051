import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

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
  headingLines?: number;
  buttons?: Record<string, () => void>;
  /** Full-width buttons, one under the other. */
  isStacked?: boolean;
  disabled?: boolean;
  onSkip?: () => void;
  children?: ReactNode;
}

export const Step = ({ heading, headingLines, buttons, isStacked, disabled, onSkip, children }: StepProps) => (
  // Scrolls where the keyboard leaves too little room.
  <CustomScrollView style={styles.scroller} contentContainerStyle={[shared.modalReturnStyle, styles.card]}>
    <CustomText role="heading" numberOfLines={headingLines} style={[shared.headingText, styles.centred]}>
      {heading}
    </CustomText>
    {children}
    {buttons && (
      <View style={isStacked ? styles.stackedButtons : styles.buttons}>
        {Object.entries(buttons).map(([title, onPress]) => (
          <CustomGradientButton
            key={title}
            isWhite
            title={title}
            disabled={disabled}
            onPress={onPress}
            style={isStacked ? styles.wideButton : shared.gradiantTouchableMainStyle}
            textStyle={shared.buttonTextStyle}
          />
        ))}
      </View>
    )}
    {onSkip && (
      <Touch hitSlop={12} style={styles.skip} onPress={onSkip}>
        <CustomText style={shared.skipText}>Skip</CustomText>
      </Touch>
    )}
  </CustomScrollView>
);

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
  <View role="radiogroup">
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
  <View style={styles.rating}>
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
  card: { gap: heightPixels(16), paddingHorizontal: widthPixels(16), paddingVertical: heightPixels(24) },
  centred: { textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: widthPixels(12) },
  stackedButtons: { gap: heightPixels(12) },
  wideButton: { width: '100%' },
  skip: { alignSelf: 'flex-end' },
  requirement: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(12),
    padding: widthPixels(12),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: tones.boxBorder,
  },
  option: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(7), paddingVertical: heightPixels(8) },
  rating: { flexGrow: 1, justifyContent: 'center', gap: heightPixels(8) },
  clipped: { overflow: 'hidden' },
  selectedRating: { backgroundColor: tones.ratingGreen },
});
