import { useState } from 'react';
import { View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { Picture } from '@/components/base/Picture';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { Touch } from '@/components/base/Touch';
import { FilterButtons } from '@/components/buttons/FilterButtons';
import { IconButton } from '@/components/buttons/IconButton';
import { images } from '@/constants/images';
import { open, type ScreenProps } from '@/navigation';
import { CrossSvg } from '@/resources/icons';
import { colors } from '@/theme/colors';
import { widthPixels } from '@/theme/scaling';
import { Sortbyscreenstyles as styles } from './styles';

const orders = [
  { _id: '1', sortItemName: 'Price Low to High' },
  { _id: '2', sortItemName: 'Price High to Low' },
  { _id: '3', sortItemName: 'Relevance' },
  { _id: '4', sortItemName: 'Latest Arrivals' },
];

/** Opens the product listing with the chosen order in `sorting`. */
export function SortByScreen({ route, navigation }: ScreenProps<'SortByScreen'>) {
  const [chosenId, setChosenId] = useState('');
  const onResetPress = () => setChosenId('');
  const onSortPress = () => {
    const chosen = orders.find(({ _id }) => _id === chosenId);
    if (!chosen) return navigation.goBack();
    const params = { ...route.params, sorting: chosen.sortItemName };
    open({ navigator: 'ProductStackNavigations', screen: 'ProductListingScreen', params });
  };

  return (
    <ScreenFrame>
      <View style={styles.head}>
        <Heading size={18}>Sort</Heading>
        <IconButton label="Close" size={crossSize} onPress={() => navigation.goBack()}>
          <CrossSvg width={crossSize} height={crossSize} />
        </IconButton>
      </View>
      <CustomScrollView contentContainerStyle={styles.options}>
        {orders.map(({ _id, sortItemName }) => (
          <Touch
            key={_id}
            role="radio"
            aria-checked={_id === chosenId}
            style={styles.option}
            onPress={() => setChosenId(_id)}
          >
            <CustomText
              size={14}
              weight={_id === chosenId ? 'SemiBold' : 'Regular'}
              color={_id === chosenId ? colors.BlueWhole : colors.placeholder}
            >
              {sortItemName}
            </CustomText>
            {_id === chosenId && <Picture source={images.CorrectOval} size={widthPixels(20)} />}
          </Touch>
        ))}
      </CustomScrollView>
      <FilterButtons
        reset={{ title: 'RESET', onPress: onResetPress }}
        apply={{ title: 'SORT', onPress: onSortPress }}
      />
    </ScreenFrame>
  );
}

const crossSize = widthPixels(16);
