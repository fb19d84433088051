import type { ReactElement } from 'react';
import { ActivityIndicator, FlatList, type FlatListProps, StyleSheet, View } from 'react-native';

import type { Pages } from '@/hooks/usePagedList';
import { colors } from '@/theme/colors';
import { heightPixels } from '@/theme/scaling';

export interface PagedListProps<Row> extends Omit<FlatListProps<Row>, 'data'> {
  /** From `usePagedList`. */
  pages: Pages<Row>;
  /** Stands for the rows while the first page is under way. */
  placeholder?: ReactElement;
  /** Shown when there are no rows. */
  empty?: ReactElement;
}

export const PagedList = <Row,>({ pages, placeholder, empty, contentContainerStyle, ...rest }: PagedListProps<Row>) => (
  <FlatList
    keyboardShouldPersistTaps="handled"
    onEndReachedThreshold={0.5}
    {...rest}
    data={pages.rows}
    onEndReached={pages.loadMore}
    onRefresh={pages.load}
    refreshing={false}
    ListEmptyComponent={pages.isLoading ? placeholder : empty}
    ListFooterComponent={
      // Always of one height: a list that changes its length says again that its end is reached.
      pages.rows.length > 0 ? (
        <View style={styles.more}>
          {pages.isLoadingMore && <ActivityIndicator aria-label="Loading" color={colors.activityIndicator} />}
        </View>
      ) : null
    }
    contentContainerStyle={[styles.content, contentContainerStyle]}
  />
);

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  more: { height: heightPixels(52), justifyContent: 'center' },
});
