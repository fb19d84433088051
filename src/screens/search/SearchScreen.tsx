import { useDeferredValue, useRef, useState } from 'react';
import { TextInput, View } from 'react-native';

import { noWebFocus } from '@/components/base/browserStyles';
import { CustomFlatList, CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { Line } from '@/components/base/Line';
import { Picture } from '@/components/base/Picture';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { Touch } from '@/components/base/Touch';
import { BackButton } from '@/components/buttons/BackButton';
import { IconButton } from '@/components/buttons/IconButton';
import { ModalPopup } from '@/components/overlays/ModalPopup';
import { AnalyticsEvents } from '@/constants/events';
import { images } from '@/constants/images';
import { useFocus } from '@/hooks/useFocus';
import { openListing, type ScreenProps } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/state';
import { postrecentsearchData, requestrecentSearchData, requestSearchData } from '@/state/search/slice';
import { colors } from '@/theme/colors';
import { widthPixels } from '@/theme/scaling';
import { analyticsTracker } from '@/utils/analytics';
import { getData } from '@/utils/storage';
import { ModalPopupMic } from './parts/ModalPopupMic';
import { SerachScreenstyles as styles } from './styles';
import { useVoiceSearch } from './useVoiceSearch';

const isLongEnough = (text: string) => text.length > 2;
const logSearchBar = () => analyticsTracker('search_bar', { page_name: 'Search Page' });

/** Search by typing, suggestion, voice or recent search. */
export function SearchScreen({ navigation, route }: ScreenProps<'SearchScreen'>) {
  const from = route.params?.from ?? '';
  const dispatch = useAppDispatch();
  const userid = useAppSelector(state => state.authReducer.profileData?.userid);
  const [text, setText] = useState('');
  const hasSuggestions = useDeferredValue(isLongEnough(text)); // render the keystroke first
  const field = useRef<TextInput>(null);

  useFocus(() => {
    field.current?.focus();
    dispatch(requestrecentSearchData());
  });
  useFocus(() => void dispatch(requestSearchData(text)), undefined, text);

  const onChangeText = (typed: string) => {
    setText(typed);
    logSearchBar();
  };

  const search = async (term: string, origin: string) => {
    setText('');
    openListing(term, origin);
    analyticsTracker(AnalyticsEvents.SearchProduct, { userid: String(userid), keyword: term });
    if (await getData('@isLogin')) dispatch(postrecentsearchData(term));
  };
  const navigateToProductList = (term: string) => {
    if (!isLongEnough(term)) return;
    logSearchBar();
    void search(term, `${from}?Keyword=${term}`);
  };

  const { isListening, startRecording, stopRecording } = useVoiceSearch(transcript => {
    setText(transcript);
    navigateToProductList(transcript);
  });

  return (
    <ScreenFrame>
      <View style={styles.head}>
        <BackButton size={widthPixels(30)} onPress={() => (text ? setText('') : navigation.goBack())} />
        <View style={styles.box}>
          <Picture source={images.MagGlass} size={widthPixels(20)} />
          <View style={styles.field}>
            <TextInput
              allowFontScaling={false}
              placeholderTextColor={colors.placeholder}
              ref={field}
              autoFocus
              value={text}
              placeholder="Search Products & Suppliers"
              returnKeyType="search"
              onChangeText={onChangeText}
              onSubmitEditing={() => navigateToProductList(text)}
              style={[styles.input, noWebFocus]}
            />
          </View>
          <IconButton label="Clear" source={images.Ximage} size={widthPixels(16)} onPress={() => onChangeText('')} />
          <IconButton label="Speak" source={images.voiceRecorg} size={widthPixels(22)} onPress={startRecording} />
        </View>
      </View>
      {hasSuggestions ? (
        <Suggestions
          onPress={suggestion => {
            setText('');
            navigateToProductList(suggestion);
          }}
        />
      ) : (
        <RecentSearches onPress={keyword => search(keyword, from)} />
      )}
      <ModalPopup visible={isListening} onRequestClose={stopRecording}>
        <ModalPopupMic title="Please Speak...." onCancel={stopRecording} />
      </ModalPopup>
    </ScreenFrame>
  );
}

interface ChoiceProps {
  onPress: (text: string) => void;
}

function Suggestions({ onPress }: ChoiceProps) {
  const suggestions = useAppSelector(state => state.searchReducer.searchListData);
  if (!suggestions.length) return null;
  return (
    <CustomFlatList
      data={suggestions}
      keyExtractor={(suggestion, index) => `${suggestion} ${index}`}
      ItemSeparatorComponent={Line}
      style={styles.suggestions}
      renderItem={({ item }) => <SearchItem text={item} onPress={onPress} />}
    />
  );
}

const SearchItem = ({ text, onPress }: ChoiceProps & { text: string }) => (
  <Touch style={styles.suggestion} onPress={() => onPress(text)}>
    <Picture source={images.MagGlass} size={widthPixels(16)} />
    <CustomText numberOfLines={1} size={14} weight="Regular" color={colors.darkBlue} style={styles.suggestionText}>
      {text}
    </CustomText>
  </Touch>
);

function RecentSearches({ onPress }: ChoiceProps) {
  const keywords = useAppSelector(state => state.searchReducer.getrecentSearch);
  if (!keywords.length) return null;
  return (
    <CustomScrollView contentContainerStyle={styles.recent}>
      <Heading size={15} weight="Medium">
        Recent Searches
      </Heading>
      <View style={styles.chips}>
        {[...new Set(keywords)].map(keyword => (
          <TopSearch key={keyword} text={keyword} onPress={onPress} />
        ))}
      </View>
    </CustomScrollView>
  );
}

const TopSearch = ({ text, onPress }: ChoiceProps & { text: string }) => (
  <Touch style={styles.chip} onPress={() => onPress(text)}>
    <Picture source={images.MagGlass} size={widthPixels(12)} />
    <CustomText numberOfLines={1} size={12} weight="Regular" color={colors.darkBlue} style={styles.chipText}>
      {text}
    </CustomText>
  </Touch>
);
