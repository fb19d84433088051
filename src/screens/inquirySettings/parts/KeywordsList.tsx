import { View } from 'react-native';

import { CustomFlatList } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { Picture } from '@/components/base/Picture';
import { CustomTextInput } from '@/components/inputs/CustomTextInput';
import { Toggle } from '@/components/inputs/Toggle';
import { images } from '@/constants/images';
import type { InquiryKeywordRecord, KeywordSwitch } from '@/services/account';
import { colors } from '@/theme/colors';
import { ManageKeywordstyles as styles } from '../styles/ManageKeyword';

export const SearchKeyword = ({ value, onChange }: { value: string; onChange: (text: string) => void }) => (
  <View style={styles.searchArea}>
    <CustomText size={13} weight="Regular" color={colors.cyanBlue}>
      You are receiving inquires based on the below active keywords.
    </CustomText>
    <View style={styles.searchBox}>
      <CustomTextInput
        placeholder="Search keyword"
        aria-label="Search keyword"
        autoCorrect={false}
        value={value}
        onChangeText={onChange}
        style={styles.searchInput}
      />
      <Picture source={images.MagGlass} style={styles.searchIcon} />
    </View>
  </View>
);

export const NoKeywords = () => (
  <View style={styles.empty}>
    <CustomText size={16} weight="Medium" color={colors.cyanBlue}>
      No Keywords
    </CustomText>
  </View>
);

interface KeywordsListProps {
  keywords: InquiryKeywordRecord[];
  /** Overrides one keyword's status. */
  unsaved?: KeywordSwitch;
  onSwitch: (record: InquiryKeywordRecord) => void;
}

export function KeywordsList({ keywords, unsaved, onSwitch }: KeywordsListProps) {
  if (keywords.length === 0) return <NoKeywords />;
  return (
    <>
      <Heading size={14} style={styles.heading}>
        {`All Keywords (${keywords.length})`}
      </Heading>
      <CustomFlatList
        data={keywords}
        keyExtractor={({ keyword }, index) => `${index} ${keyword}`}
        initialNumToRender={12}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <ToggleComponentForKeyword
            record={item}
            isActive={(unsaved?.keyword === item.keyword ? unsaved : item).status === 'enable'}
            onSwitch={onSwitch}
          />
        )}
      />
    </>
  );
}

interface ToggleProps extends Pick<KeywordsListProps, 'onSwitch'> {
  record: InquiryKeywordRecord;
  isActive: boolean;
}

const ToggleComponentForKeyword = ({ record, isActive, onSwitch }: ToggleProps) => (
  <Toggle title={record.keyword} isEnabled={isActive} setIsEnabled={() => onSwitch(record)} />
);
