import type {ReactElement} from 'react';
import {FlatList} from 'react-native';
import type {Pages} from '@/core/query/usePages';
import {TLErrorMessage} from '../TLErrorMessage';
import {PagesFooter} from './TLInfiniteListFooter';
import {TLNoData} from './TLNoData';
import {TLRefreshControl} from './TLRefreshControl';

type TLPagedListProps<Row> = {
  pages: Pages<Row>;
  keyOf: (row: Row, index: number) => string;
  renderRow: (row: Row) => ReactElement;
  /** A change of it draws the rows again. */
  extraData?: unknown;
  header?: ReactElement;
  /** Stands in for the rows while the first of them load. */
  skeleton: ReactElement;
  /** Without it an empty list says that there is no data. */
  emptyView?: ReactElement | null;
  /** Pulled down, the list keeps its rows and says how the reload ended. */
  tellsOfRefresh?: boolean;
};

/** Shows a list that loads page by page: pulled down it starts again, at its end it goes on. */
export function TLPagedList<Row>({
  pages,
  keyOf,
  renderRow,
  extraData,
  header,
  skeleton,
  emptyView = <TLNoData />,
  tellsOfRefresh = false,
}: TLPagedListProps<Row>) {
  const {rows, error, isFetching, loadMore, reload, refetch} = pages;
  return (
    <FlatList
      data={rows}
      keyExtractor={keyOf}
      renderItem={({item}) => renderRow(item)}
      extraData={extraData}
      keyboardShouldPersistTaps="handled"
      ListHeaderComponent={header}
      ListEmptyComponent={
        isFetching ? (
          skeleton
        ) : error ? (
          <TLErrorMessage error={error} onRetry={() => void reload()} />
        ) : (
          emptyView
        )
      }
      ListFooterComponent={<PagesFooter pages={pages} />}
      onEndReached={loadMore}
      refreshControl={
        <TLRefreshControl {...(tellsOfRefresh ? {refetchFn: refetch} : {onRefresh: () => void reload()})} />
      }
    />
  );
}
