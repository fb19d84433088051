import { jest } from '@jest/globals';
import { screen } from '@testing-library/react-native';
import { StyleSheet, type ViewStyle } from 'react-native';

type HostNode = string | { type: string; props: { style?: unknown }; children: HostNode[] | null };

const { default: nativeStyles } = jest.requireActual<{ default: object }>(
  'react-native/Libraries/Components/View/ReactNativeStyleAttributes',
);
const webOnlyValue = /\d(px|vh|vw|r?em)$|calc\(|^(fixed|sticky|block|grid|inline)/;
const rawValue = /\b(undefined|null|NaN|Invalid Date)\b|\[object /;

const paddings = {
  width: /^padding($|Horizontal|Left|Right|Start|End)/,
  height: /^padding($|Vertical|Top|Bottom)/,
};

function* styleProblems(style: ViewStyle, parentStyle: ViewStyle) {
  for (const [key, value] of Object.entries(style)) {
    if (value === undefined) continue;
    const isWebOnly = !(key in nativeStyles) || (typeof value === 'string' && webOnlyValue.test(value));
    if (isWebOnly || Number.isNaN(value)) yield `style ${key}: ${value}`;
  }
  // Android orders overlapping views by elevation first, whatever their zIndex.
  if (style.elevation !== undefined) yield `elevation ${style.elevation}: use a boxShadow`;
  if (style.position !== 'absolute') return;
  // Yoga takes these percentages of the parent without its padding, a browser with it.
  for (const side of ['width', 'height'] as const) {
    const isPadded = Object.entries(parentStyle).some(([key, value]) => paddings[side].test(key) && value);
    if (isPadded && /%$/.test(String(style[side]))) yield `absolute ${side} ${style[side]} in a padded parent`;
  }
}

function* treeProblems(
  node: HostNode | null,
  modals: { count: number },
  isInText = false,
  parentStyle: ViewStyle = {},
): Generator<string> {
  if (typeof node === 'string') {
    if (!isInText) yield `"${node}" outside Text`;
    if (rawValue.test(node)) yield `raw value in "${node}"`;
    return;
  }
  if (!node) return;
  const style = StyleSheet.flatten(node.props.style as ViewStyle) ?? {};
  yield* styleProblems(style, parentStyle);
  // iOS presents one modal per parent and ignores the second.
  if (node.type === 'Modal' && ++modals.count > 1) yield 'two sibling modals';
  const siblings = node.type === 'Modal' ? { count: 0 } : modals;
  const isText = node.type === 'Text' || (isInText && node.type !== 'View');
  for (const child of node.children ?? []) yield* treeProblems(child, siblings, isText, style);
}

const isHost = (type: string) => (node: { type: unknown }) => String(node.type) === type;

function* inputProblems() {
  for (const input of screen.UNSAFE_root.findAll(isHost('TextInput'))) {
    let isInRow = false;
    for (let parent = input.parent; parent; parent = parent.parent) {
      if ((parent.type as { name?: string }).name === 'CellRenderer') isInRow = true;
      if (!isHost('RCTScrollView')(parent)) continue;
      const { keyboardShouldPersistTaps, removeClippedSubviews, horizontal } = parent.props;
      if (!keyboardShouldPersistTaps) yield 'a scroll view above an input swallows the first tap';
      // The keyboard shortens the list, and Android then detaches the rows that are out of sight, with their modals.
      if (isInRow && removeClippedSubviews && !horizontal) yield 'a list clips the row of an input';
      isInRow = false;
    }
  }
}

/** What is on the screen that a browser forgives and a phone doesn't. */
export function phoneProblems(): string[] {
  const modals = { count: 0 };
  return [...[screen.toJSON()].flat().flatMap(root => [...treeProblems(root, modals)]), ...inputProblems()];
}
