import { StyleSheet } from 'react-native';

import { Heading } from '../base/Heading';

/** Section heading in a filter sheet. */
export const SectionTitle = ({ children }: { children: string }) => (
  <Heading size={14} style={styles.title}>
    {children}
  </Heading>
);

const styles = StyleSheet.create({ title: { flexShrink: 1 } });
