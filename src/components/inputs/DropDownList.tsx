import { type ReactNode, type RefObject, useEffect, useState } from 'react';
import {
  Animated,
  Pressable,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { images } from '@/constants/images';
import { useInsets } from '@/hooks/useInsets';
import { useKeyboardHeight } from '@/hooks/useKeyboard';
import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { heightPixels, scaledFont, screenHeight, widthPixels } from '@/theme/scaling';
import { noWebFocus } from '../base/browserStyles';
import { CustomScrollView } from '../base/containers';
import { CustomText } from '../base/CustomText';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';
import { AppModal } from '../overlays/AppModal';
import { TickBox } from './CheckBox';

export interface DropDownListLook {
  /** Placeholder of the search field; omit it to hide the field. */
  search?: string;
  initialSearch?: string;
  searchIcon?: ReactNode;
  maxHeight?: number;
  inputStyles?: StyleProp<TextStyle>;
  dropdownStyles?: StyleProp<ViewStyle>;
  dropdownItemStyles?: StyleProp<ViewStyle>;
  dropdownTextStyles?: StyleProp<TextStyle>;
}

interface DropDownListProps<Option> extends DropDownListLook {
  options: readonly Option[];
  chosen?: Option;
  /** Makes it a multi-select list: rows get a tick box, and the list opens upwards and stays open. */
  ticked?: readonly Option[];
  textOf: (option: Option) => string;
  /** The view that the list is anchored to. */
  box: RefObject<View | null>;
  /** Called without an option for the "No data found" row. */
  onChoose: (option?: Option) => void;
  onClosed: () => void;
}

/** The open list is a modal, so that nothing on the screen covers or clips it. */
export function DropDownList<Option>(props: DropDownListProps<Option>) {
  const { options, chosen, ticked, textOf, box, onChoose, onClosed, search, maxHeight = 200 } = props;
  const [height] = useState(() => new Animated.Value(0));
  const [typed, setTyped] = useState(props.initialSearch ?? '');
  const [isClosing, setIsClosing] = useState(false);
  const [anchor, setAnchor] = useState({ left: 0, top: 0, width: 0, height: 0 });
  // Before Android 15, `screenHeight` leaves out the navigation bar, which the modal covers.
  const [modalHeight, setModalHeight] = useState(screenHeight);
  const insets = useInsets();
  const keyboardHeight = useKeyboardHeight();
  const hasSearch = search !== undefined;

  // The box moves with the keyboard. Not measureInWindow: on Android that is off by the status bar.
  useEffect(() => {
    box.current?.measure((_x, _y, width, height, left, top) => setAnchor({ left, top, width, height }));
  }, [box, keyboardHeight]);

  useEffect(() => {
    const unfold = Animated.timing(height, { toValue: maxHeight, duration: 300, useNativeDriver: false });
    unfold.start();
    return () => unfold.stop();
  }, [height, maxHeight]);

  const close = () => {
    setIsClosing(true);
    Animated.timing(height, { toValue: 0, duration: 200, useNativeDriver: false }).start(onClosed);
  };
  const choose = (option?: Option) => {
    onChoose(option);
    if (!ticked) close();
  };

  const shown = options.filter(option => textOf(option).toLowerCase().includes(typed.toLowerCase()));
  const rows: { option?: Option; text: string }[] = shown.map(option => ({ option, text: textOf(option) }));
  if (rows.length === 0) rows.push({ text: ' No data found' });

  // A search field covers the box; otherwise the list starts below it. It moves up to stay clear of the keyboard.
  const length = Math.min(maxHeight, Math.max(1, options.length) * rowHeight) + (hasSearch ? anchor.height : 0);
  const start = anchor.top + (ticked ? -length : hasSearch ? 0 : anchor.height);
  const end = modalHeight - insets.bottom - keyboardHeight - heightPixels(16);
  const top = Math.max(insets.top, Math.min(start, end - length));

  return (
    <AppModal label="Options" isClosing={isClosing} onRequestClose={close}>
      <Pressable
        accessible={false}
        focusable={false}
        style={[styles.outside, noWebFocus]}
        onLayout={event => setModalHeight(event.nativeEvent.layout.height)}
        onPress={close}
      />
      <View
        style={[
          styles.panel,
          { left: anchor.left, width: anchor.width, top, maxHeight: end - top },
          props.dropdownStyles,
        ]}
      >
        {hasSearch && (
          <View style={[styles.searchRow, { height: anchor.height }]}>
            {props.searchIcon ?? <Picture source={images.search} size={heightPixels(20)} />}
            <TextInput
              allowFontScaling={false}
              autoFocus
              placeholder={search}
              placeholderTextColor={colors.placeholder}
              defaultValue={props.initialSearch}
              onChangeText={setTyped}
              style={[styles.searchField, noWebFocus, props.inputStyles]}
            />
          </View>
        )}
        <Animated.View style={{ maxHeight: height, flexShrink: 1 }}>
          <CustomScrollView nestedScrollEnabled>
            {rows.map(({ option, text }, index) => (
              <Touch
                key={index}
                role="option"
                aria-selected={option !== undefined && (option === chosen || !!ticked?.includes(option))}
                style={[styles.row, ticked && styles.tickRow, props.dropdownItemStyles]}
                onPress={() => choose(option)}
              >
                {ticked && option !== undefined && (
                  <TickBox checked={ticked.includes(option)} color={colors.containsBlue} />
                )}
                <CustomText
                  size={13}
                  weight="Regular"
                  style={[option === chosen && option && styles.chosenText, props.dropdownTextStyles]}
                >
                  {text}
                </CustomText>
              </Touch>
            ))}
          </CustomScrollView>
        </Animated.View>
      </View>
    </AppModal>
  );
}

const rowHeight = 44;

const styles = StyleSheet.create({
  outside: { position: 'absolute', inset: 0 },
  panel: {
    position: 'absolute',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.OvGrey,
    backgroundColor: colors.white,
    overflow: 'hidden',
    boxShadow: `0 6px 16px ${colors.black}26`,
  },
  searchRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(8),
    paddingHorizontal: widthPixels(12),
    borderBottomWidth: 1,
    borderColor: colors.borderGrey,
  },
  searchField: {
    minWidth: 0, // a browser's input has an intrinsic width
    flex: 1,
    minHeight: heightPixels(20),
    padding: 0,
    fontFamily: fonts.Regular,
    fontSize: scaledFont(13),
    color: colors.textBlack,
  },
  row: { minHeight: rowHeight, justifyContent: 'center', paddingHorizontal: widthPixels(12) },
  tickRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start', gap: widthPixels(10) },
  chosenText: { fontFamily: fonts.SemiBold, color: colors.containsBlue },
});
