import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { CustomScrollView } from '../base/containers';
import { CustomText } from '../base/CustomText';
import { Line } from '../base/Line';
import { Picture, type PictureSource } from '../base/Picture';
import { Touch } from '../base/Touch';
import { TickBox } from '../inputs/CheckBox';
import { SectionTitle } from './SectionTitle';

export interface Choice<Value = string> {
  name: string;
  value: Value;
  picture?: PictureSource;
}

/** Options whose value is their name. */
export const choices = (...names: string[]): Choice[] => names.map(name => ({ name, value: name }));

interface ChoiceGroupProps<Value> {
  title: string;
  options: readonly Choice<Value>[];
  chosen?: Value;
  /** Called with undefined when the selected option is pressed again. */
  onChoose: (value?: Value) => void;
  /** The option style: a checkbox, a filled pill, or a framed image. */
  mark?: 'box' | 'pill' | 'frame';
  columns?: 1 | 2;
  /** Radio behaviour: pressing the selected option doesn't deselect it. */
  isRequired?: boolean;
  /** Renders the options in a scrollable box of this height. */
  height?: number;
  hasLine?: boolean;
  /** Rendered at the end of the title row. */
  children?: ReactNode;
}

/** A single-select group of inline options. */
export function ChoiceGroup<Value extends string | number>(props: ChoiceGroupProps<Value>) {
  const { title, options, chosen, onChoose, mark = 'box', columns = 1, isRequired, height, hasLine, children } = props;

  const rows = options.map(({ name, value, picture }) => {
    const isChosen = value === chosen;
    const isFilled = isChosen && mark === 'pill';
    return (
      <Touch
        key={value}
        role={isRequired ? 'radio' : 'checkbox'}
        aria-checked={isChosen}
        style={[styles[mark], columns === 2 && styles.half, isChosen && chosenStyles[mark]]}
        onPress={() => onChoose(isChosen && !isRequired ? undefined : value)}
      >
        {mark === 'box' && <TickBox checked={isChosen} />}
        {picture && <Picture source={picture} size={widthPixels(32)} />}
        <CustomText
          size={mark === 'frame' ? 12 : 13}
          weight={isFilled ? 'Medium' : 'Regular'}
          color={isFilled ? colors.white : colors.darkBlue}
          style={styles.name}
        >
          {name}
        </CustomText>
      </Touch>
    );
  });

  return (
    <View>
      <View style={styles.head}>
        <SectionTitle>{title}</SectionTitle>
        {children}
      </View>
      {mark === 'frame' ? (
        <CustomScrollView horizontal contentContainerStyle={styles.pictures}>
          {rows}
        </CustomScrollView>
      ) : height ? (
        <CustomScrollView nestedScrollEnabled style={[styles.framed, { height }]}>
          {rows}
        </CustomScrollView>
      ) : (
        <View style={[styles.options, mark === 'pill' && styles.pills]}>{rows}</View>
      )}
      {hasLine && <Line style={styles.line} />}
    </View>
  );
}

const edge = { borderWidth: 1, borderRadius: 8, borderColor: colors.inputBorderGrey } as const;
const orange = { borderColor: colors.tagOrange, backgroundColor: colors.tagOrange };

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: heightPixels(8) },
  options: { flexDirection: 'row', flexWrap: 'wrap' },
  pills: { gap: widthPixels(8) },
  pictures: { gap: widthPixels(8) },
  framed: { ...edge, paddingHorizontal: widthPixels(12) },
  box: { width: '100%', minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: widthPixels(10) },
  half: { width: '50%' },
  pill: { ...edge, minHeight: 40, justifyContent: 'center', paddingHorizontal: widthPixels(14), borderRadius: 20 },
  frame: {
    ...edge,
    width: widthPixels(76),
    alignItems: 'center',
    gap: heightPixels(6),
    paddingVertical: heightPixels(10),
  },
  name: { flexShrink: 1 },
  line: { marginTop: heightPixels(16), backgroundColor: colors.borderGrey },
});

const chosenStyles = { box: undefined, pill: orange, frame: { borderColor: colors.tagOrange } };
