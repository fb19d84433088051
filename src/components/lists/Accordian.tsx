import type { ReactNode } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';

import { images } from '@/constants/images';
import { Delete } from '@/resources/icons';
import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { CustomText } from '../base/CustomText';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';

interface AccordianProps {
  /** Also the section's key in its group. */
  title: string;
  /** The title of the group's open section; empty when all are closed. */
  selectedAcordianOption: string;
  setSelectedAcordianOption: (title: string) => void;
  isDefault?: boolean;
  onDeletePress?: () => void;
  children?: ReactNode;
}

export function Accordian(props: AccordianProps) {
  const { title, selectedAcordianOption, setSelectedAcordianOption, isDefault, onDeletePress, children } = props;
  const isOpen = selectedAcordianOption === title;
  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setSelectedAcordianOption(isOpen ? '' : title);
  };

  return (
    <>
      {/* The whole row is pressable, but screen readers see its two buttons as siblings. */}
      <Touch role="none" accessible={false} focusable={false} style={styles.header} onPress={toggle}>
        <Touch aria-expanded={isOpen} activeOpacity={1} style={styles.titleButton} onPress={toggle}>
          <CustomText style={styles.title}>{title}</CustomText>
        </Touch>
        {isDefault && (
          <CustomText size={10} weight="Medium" color={colors.textBlackLight} style={styles.defaultTag}>
            Default
          </CustomText>
        )}
        <View style={styles.gap} />
        {onDeletePress && (
          <Touch hitSlop={10} style={styles.delete} onPress={onDeletePress}>
            <Delete width={numbers.imageSize} height={numbers.imageSize} />
            <CustomText size={12} weight="SemiBold">
              Delete
            </CustomText>
          </Touch>
        )}
        <Picture source={images.downarrow} size={numbers.imageSize} style={styles.arrow} />
      </Touch>
      {isOpen && children}
    </>
  );
}

const numbers = { titleFontSize: scaledFont(16), imageSize: widthPixels(16), headerHeight: heightPixels(48) };

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: Math.max(44, numbers.headerHeight),
    gap: widthPixels(8),
  },
  titleButton: { flexShrink: 1, minHeight: 44, justifyContent: 'center' },
  title: {
    fontFamily: fonts.SemiBold,
    fontSize: numbers.titleFontSize,
    color: colors.textBlack,
  },
  defaultTag: {
    paddingHorizontal: widthPixels(8),
    paddingVertical: heightPixels(2),
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: `${colors.textBlackLight}50`,
  },
  gap: { flex: 1 },
  delete: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(4) },
  arrow: { transform: [{ rotate: '270deg' }] },
});

/** @public */
export { numbers as AccordianstaticNumber, styles as Accordianstyles };
