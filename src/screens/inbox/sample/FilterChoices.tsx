import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Touch, type TouchProps } from '@/components/base/Touch';
import { TickBox } from '@/components/inputs/CheckBox';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { Chip } from './Chip';
import { businessTypes, dateKinds, labels } from './sampleData';

/** Options are identified by `_id`: some share a name. */
interface SingleChoiceProps {
  chosen?: string;
  onChoose: (id: string) => void;
}

export const ProductToggle = ({ isChosen, onPress }: { isChosen: boolean; onPress: () => void }) => (
  <Option name="Select Product" role="checkbox" aria-checked={isChosen} onPress={onPress}>
    <View style={[styles.circle, isChosen && styles.filledCircle]} />
  </Option>
);

export const FilterBy = ({ chosen, onChoose }: SingleChoiceProps) => (
  <View style={styles.columns}>
    {dateKinds.map(({ _id, name }) => (
      <Option key={_id} name={name} role="radio" aria-checked={_id === chosen} onPress={() => onChoose(_id)}>
        <View style={[styles.circle, _id === chosen && styles.chosenRing]}>
          {_id === chosen && <View style={styles.dot} />}
        </View>
      </Option>
    ))}
  </View>
);

export const Label = ({ chosen, onChoose }: SingleChoiceProps) => (
  <CustomScrollView horizontal contentContainerStyle={styles.chips}>
    {labels.map(({ _id, name }) => (
      <Chip
        key={_id}
        title={name}
        look={_id === chosen ? 'chosen' : 'plain'}
        role="radio"
        aria-checked={_id === chosen}
        onPress={() => onChoose(_id)}
      />
    ))}
  </CustomScrollView>
);

export const BusinessType = ({ chosen, onToggle }: { chosen: string[]; onToggle: (id: string) => void }) => (
  <View style={styles.columns}>
    {businessTypes.map(({ _id, name }) => (
      <Option
        key={_id}
        name={name}
        size={14}
        role="checkbox"
        aria-checked={chosen.includes(_id)}
        onPress={() => onToggle(_id)}
      >
        <TickBox checked={chosen.includes(_id)} />
      </Option>
    ))}
  </View>
);

interface OptionProps extends TouchProps {
  name: string;
  size?: number;
  /** The mark before the name. */
  children: ReactNode;
}

const Option = ({ name, size = 12, children, ...rest }: OptionProps) => (
  <Touch {...rest} style={styles.option}>
    {children}
    <CustomText size={size} weight="Regular" color={colors.darkBlue}>
      {name}
    </CustomText>
  </Touch>
);

const round = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', flexWrap: 'wrap' },
  chips: { gap: widthPixels(8) },
  option: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(8), width: '50%', height: heightPixels(36) },
  circle: {
    ...round(widthPixels(18)),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: tones.radioRing,
  },
  filledCircle: { borderWidth: 0, backgroundColor: colors.tagOrange },
  chosenRing: { borderColor: colors.containsBlue },
  dot: { ...round(widthPixels(10)), backgroundColor: colors.containsBlue },
});
