import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { LayoutAnimation, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { AccountSettingstaticNumber as numbers, AccountSettingstyles as styles } from '../styles/AccountSetting';
import type { AccountMenuEntry, AccountMenuSection } from './accountMenu';

interface SettingOptionsProps {
  section: AccountMenuSection;
  isOpen: boolean;
  /** Called with the heading to open, or an empty string to close. */
  onOpen: (heading: string) => void;
  onSelect: (entry: AccountMenuEntry) => void;
}

export function SettingOptions({ section, isOpen, onOpen, onSelect }: SettingOptionsProps) {
  const { heading, image, entries, isEntry } = section;
  const color = isOpen ? colors.darkBlue : colors.textBlackLight;

  const onPress = () => {
    if (isEntry) return onSelect(entries[0]);
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    onOpen(isOpen ? '' : heading);
  };

  return (
    <View style={styles.section}>
      <Touch aria-expanded={isEntry ? undefined : isOpen} style={styles.sectionRow} onPress={onPress}>
        <Picture source={images[image]} size={numbers.sectionImage} />
        <CustomText size={16} weight="Medium" color={color} style={styles.sectionTitle}>
          {heading}
        </CustomText>
        <ChevronRight size={numbers.caret} color={color} />
      </Touch>
      {isOpen && entries.map(entry => <SubHeadingBlock key={entry.label} entry={entry} onSelect={onSelect} />)}
    </View>
  );
}

const SubHeadingBlock = ({ entry, onSelect }: { entry: AccountMenuEntry } & Pick<SettingOptionsProps, 'onSelect'>) => (
  <Touch
    label={entry.label}
    disabled={!entry.target && !entry.act}
    style={styles.entry}
    onPress={() => onSelect(entry)}
  >
    <CustomText size={15} weight="Regular" color={colors.cyanBlue} numberOfLines={1}>
      {`• ${entry.label}`}
    </CustomText>
  </Touch>
);
