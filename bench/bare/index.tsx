// The baseline for scrolling: the content that a suite has copied from a real screen, in React Native's plain components.
import { registerRootComponent } from 'expo';
import { FlatList, Image, ScrollView, Text, View } from 'react-native';

/**
 * A list row of fixed height: texts that need more room are cut off rather than stretching it.
 */
export interface BareRow {
  height: number;
  image?: { uri: string; width: number; height: number };
  texts: string[];
}

/**
 * Pictures at absolute positions. They don't stretch their container, so the page must bring its
 * own `height` to be scrollable.
 */
export interface BarePage {
  height: number;
  images: { uri: string; top: number; left: number; width: number; height: number }[];
}

/**
 * Read once, when the module loads, so the global must be set before then. An array is shown as a
 * FlatList, a page object as a ScrollView with its images mounted at once.
 */
const content = (globalThis as unknown as { bareContent: BareRow[] | BarePage }).bareContent;

const renderRow = ({ item: { height, image, texts } }: { item: BareRow }) => (
  <View style={{ height, flexDirection: 'row', overflow: 'hidden' }}>
    {image && <Image source={{ uri: image.uri }} style={{ width: image.width, height: image.height }} />}
    <View>
      {texts.map((text, index) => (
        <Text key={index}>{text}</Text>
      ))}
    </View>
  </View>
);

registerRootComponent(() =>
  Array.isArray(content) ? (
    <FlatList data={content} renderItem={renderRow} />
  ) : (
    <ScrollView contentContainerStyle={{ height: content.height }}>
      {content.images.map(({ uri, ...frame }, index) => (
        <Image key={index} source={{ uri }} style={{ position: 'absolute', ...frame }} />
      ))}
    </ScrollView>
  ),
);
