import { NavigationContext } from '@react-navigation/native';
import { type ReactElement, use } from 'react';
import { ActivityIndicator, FlatList, type FlatListProps, StyleSheet, View } from 'react-native';

import type { PagedRows } from '@/hooks/usePagedList';
import { colors } from '@/theme/colors';
import { heightPixels } from '@/theme/scaling';
import { LoadFailed } from '../placeholders/NoDataFoundComponent';
import { MountProbe, useMissedEnd } from './useMissedEnd';

interface CommonProps<Row> extends Omit<FlatListProps<Row>, 'data'> {
  /** Shown while the first page is pending. */
  placeholder?: ReactElement;
  empty?: ReactElement;
  /** "Retry" without its top margin, for a list below other content. Implied by a list header. */
  compact?: boolean;
  pullToRefresh?: boolean;
}

/** `list` comes from `usePagedList`. `data` is rendered in place of its rows: a filtered or extended copy. */
type PagedListProps<Row> = CommonProps<Row> &
  ({ list: PagedRows<Row>; data?: undefined } | { list: PagedRows<unknown>; data: Row[] });

/** Renders placeholders, rows, the empty state or "Retry", and requests the next page at the end. */
export function PagedList<Row>(props: PagedListProps<Row>) {
  const { list, data, placeholder, empty, compact, pullToRefresh, renderItem, onScroll, ...rest } = props;
  const rows = data ?? (list.rows as Row[]);
  const navigation = use(NavigationContext);
  // In a browser the list of a covered screen measures 0, which FlatList takes for its end.
  const onEndReached = () => navigation?.isFocused() !== false && list.loadMore();
  const end = useMissedEnd(rows.length, list.loadMore);
  const failed = <LoadFailed onRetry={list.load} compact={compact ?? Boolean(rest.ListHeaderComponent)} />;
  const withoutRows = { loading: placeholder, failed, empty, rows: empty };

  return (
    <FlatList
      keyboardShouldPersistTaps="handled"
      onEndReachedThreshold={0.5}
      {...rest}
      {...(pullToRefresh && { onRefresh: list.load, refreshing: false })}
      data={rows}
      onEndReached={onEndReached}
      onScroll={event => {
        end.onScroll(event.nativeEvent);
        onScroll?.(event);
      }}
      renderItem={row => (
        <>
          {renderItem?.(row)}
          {row.index === rows.length - 1 && <MountProbe onChange={end.onLastRow} />}
        </>
      )}
      ListEmptyComponent={withoutRows[list.status]}
      ListFooterComponent={
        // Fixed height: a change of the content length would fire onEndReached again.
        rows.length > 0 ? (
          <View style={styles.more}>
            {list.isLoadingMore && <ActivityIndicator aria-label="Loading" color={colors.activityIndicator} />}
          </View>
        ) : null
      }
      contentContainerStyle={[styles.content, rest.contentContainerStyle]}
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  more: { height: heightPixels(52), justifyContent: 'center' },
});
