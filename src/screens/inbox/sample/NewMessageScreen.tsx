import { useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { Picture } from '@/components/base/Picture';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { HEADER_HEIGHT } from '@/components/headers/PinnedHeader';
import { IconTabs } from '@/components/inbox/IconTabs';
import type { SheetHandle } from '@/components/overlays/Sheet';
import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { AllListingDataComponent } from './AllListingDataComponent';
import { NewHeaderMessageScreen } from './NewHeaderMessageScreen';
import { NewMessageFilter } from './NewMessageFilter';
import { Location, OrderValue } from './Panels';
import { categories, tabs } from './sampleData';

type Category = (typeof categories)[number];

/** A mock-up of an inbox with quick filters. Its choices filter nothing. */
export function NewMessageScreen() {
  const [tab, setTab] = useState(tabs[0]);
  const [category, setCategory] = useState(categories[2]);
  const [city, setCity] = useState('');
  const [animValue] = useState(() => new Animated.Value(0));
  const sheet = useRef<SheetHandle>(null);

  const pressCategory = (pressed: Category) => {
    setCategory(pressed);
    if (pressed.msgType === 'More') sheet.current?.open();
  };

  return (
    <ScreenFrame>
      <Picture source={images.HeaderGreadient} contentFit="fill" style={styles.gradient} />
      <NewHeaderMessageScreen
        title="Recieved Inquiries"
        animValue={animValue}
        tabType={tabs}
        selectedTabType={tab}
        onPressTabType={setTab}
      />
      <DummySpace />
      <CategoryTab selected={category} onSelect={pressCategory} />
      <View style={styles.body}>
        <AllListingDataComponent />
        {category.msgType === 'Location' && <Location city={city} setCity={setCity} />}
        {category.msgType === 'Order Value' && <OrderValue />}
      </View>
      <NewMessageFilter filterRefRBSheet={sheet} onCloseFilterPress={() => sheet.current?.close()} />
    </ScreenFrame>
  );
}

const DummySpace = () => <View style={styles.headerSpace} />;

const CategoryTab = (props: { selected: Category; onSelect: (category: Category) => void }) => (
  <IconTabs
    {...props}
    tabs={categories}
    labelOf={category => category.msgType}
    iconOf={category => category.msgImage}
    iconSize={28}
    style={styles.categories}
  />
);

const styles = StyleSheet.create({
  gradient: { position: 'absolute', width: widthPixels(360), height: heightPixels(416) },
  headerSpace: { height: HEADER_HEIGHT },
  categories: { marginTop: heightPixels(20), backgroundColor: colors.white },
  body: { flex: 1, backgroundColor: colors.white },
});
