import type { TextInput, View } from 'react-native';

/** A multiline field grows with its text by itself. */
export function fitHeight(_field: TextInput | null): void {}

/** The system scrolls a focused field into view. */
export function scrollIntoView(_part: View | null): void {}
