import { type ReactNode, useEffect, useState } from 'react';
import {
  Animated,
  Modal,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { heightPixels, scaledFont, screenHeight, widthPixels } from '@/theme/scaling';
import { noWebFocus } from '../base/browserStyles';
import { CustomText } from '../base/CustomText';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';

export interface DropDownListLook {
  /** Placeholder of the search field; without it there is none. */
  search?: string;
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
  textOf: (option: Option) => string;
  /** Where the box stands in the window. */
  anchor: { left: number; top: number; width: number; height: number };
  /** Nothing is handed over when the row that says there is nothing was pressed. */
  onChoose: (option?: Option) => void;
  onClosed: () => void;
}

/** The unfolded list lies in a window of its own, so that nothing on the screen covers or cuts it. */
export function DropDownList<Option>(props: DropDownListProps<Option>) {
  const { options, chosen, textOf, anchor, onChoose, onClosed, search, maxHeight = 200 } = props;
  const [height] = useState(() => new Animated.Value(0));
  const [typed, setTyped] = useState('');
  const hasSearch = search !== undefined;

  useEffect(() => {
    const unfold = Animated.timing(height, { toValue: maxHeight, duration: 300, useNativeDriver: false });
    unfold.start();
    return () => unfold.stop();
  }, [height, maxHeight]);

  const close = () => Animated.timing(height, { toValue: 0, duration: 200, useNativeDriver: false }).start(onClosed);
  const choose = (option?: Option) => {
    onChoose(option);
    close();
  };

  const shown = options.filter(option => textOf(option).toLowerCase().includes(typed.toLowerCase()));
  const rows: { option?: Option; text: string }[] = shown.map(option => ({ option, text: textOf(option) }));
  if (rows.length === 0) rows.push({ text: ' No data found' });

  // A search field takes the place of the box; without one the box stays in sight. Near the window's end it moves up.
  const start = anchor.top + (hasSearch ? 0 : anchor.height);
  const length = Math.min(maxHeight, options.length * rowHeight) + (hasSearch ? anchor.height : 0);
  const top = Math.max(0, Math.min(start, screenHeight - length - heightPixels(16)));

  return (
    <Modal transparent statusBarTranslucent animationType="none" onRequestClose={close}>
      <Pressable accessible={false} focusable={false} style={[styles.outside, noWebFocus]} onPress={close} />
      <View style={[styles.panel, { left: anchor.left, width: anchor.width, top }, props.dropdownStyles]}>
        {hasSearch && (
          <View style={[styles.searchRow, { height: anchor.height }]}>
            {props.searchIcon ?? <Picture source={images.search} size={heightPixels(20)} />}
            <TextInput
              allowFontScaling={false}
              autoFocus
              placeholder={search}
              placeholderTextColor={colors.placeholder}
              value={typed}
              onChangeText={setTyped}
              style={[styles.searchField, noWebFocus, props.inputStyles]}
            />
          </View>
        )}
        <Animated.View style={{ maxHeight: height }}>
          <ScrollView keyboardShouldPersistTaps="handled" nestedScrollEnabled>
            {rows.map(({ option, text }, index) => (
              <Touch
                key={index}
                role="option"
                aria-selected={option !== undefined && option === chosen}
                style={[styles.row, props.dropdownItemStyles]}
                onPress={() => choose(option)}
              >
                <CustomText
                  style={[styles.rowText, option === chosen && option && styles.chosenText, props.dropdownTextStyles]}
                >
                  {text}
                </CustomText>
              </Touch>
            ))}
          </ScrollView>
        </Animated.View>
      </View>
    </Modal>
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
    minWidth: 0, // a browser's field has a width of its own
    flex: 1,
    minHeight: heightPixels(20),
    padding: 0,
    fontFamily: fonts.Regular,
    fontSize: scaledFont(13),
    color: colors.textBlack,
  },
  row: { minHeight: rowHeight, justifyContent: 'center', paddingHorizontal: widthPixels(12) },
  rowText: { fontFamily: fonts.Regular, fontSize: scaledFont(13) },
  chosenText: { fontFamily: fonts.SemiBold, color: colors.containsBlue },
});
