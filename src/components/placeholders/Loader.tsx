import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { colors } from '@/theme/colors';

/** Covers its parent and blocks touches. */
export const Loader = ({ loading }: { loading?: boolean }) =>
  loading ? (
    <View role="progressbar" aria-label="Loading" style={styles.cover}>
      <ActivityIndicator size={50} color={colors.pbrGrey} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    inset: 0,
    zIndex: 10000,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${colors.white}80`,
  },
});
