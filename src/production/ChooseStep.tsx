import type {UseQueryResult} from '@tanstack/react-query';
import {useEffect, useEffectEvent, type ReactElement, type ReactNode} from 'react';
import {FlatList} from 'react-native';
import {SectionTitleRow} from '@/ui/headers/SectionTitleRow';
import {TLListEmptyView} from '@/ui/lists/TLListEmptyView';
import {TLRefreshControl} from '@/ui/lists/TLRefreshControl';
import {TLErrorMessage} from '@/ui/TLErrorMessage';

type ChooseStepProps<Row> = {
  rows: UseQueryResult<Row[]>;
  /** Above the rows. */
  title?: string;
  /** Says that there is nothing to choose from. */
  emptyText: string;
  /** Takes a row that is the only one, without a tap. */
  onOnlyRow?: (row: Row) => void;
  /** The user asks for the rows anew. */
  onRefresh?: () => void;
  renderRow: (row: Row) => ReactElement;
  /** The bar below the rows. */
  children?: ReactNode;
};

/** A step in which the user chooses a project, a work centre or a process. */
export function ChooseStep<Row extends {id?: number; wcId?: number}>({
  rows: {data = [], error, isFetching, refetch},
  title,
  emptyText,
  onOnlyRow,
  onRefresh,
  renderRow,
  children,
}: ChooseStepProps<Row>) {
  const onlyRow = data.length === 1 ? data[0] : undefined;
  const choose = useEffectEvent((row: Row) => onOnlyRow?.(row));
  useEffect(() => {
    if (onlyRow) choose(onlyRow);
  }, [onlyRow]);

  const reload = () => {
    onRefresh?.();
    return refetch();
  };
  return (
    <>
      <FlatList
        data={data}
        // A project may be there once for each work centre: of rows with the same key, scrolling would leave copies.
        keyExtractor={({id, wcId}, index) => `${id ?? index}_${wcId ?? ''}`}
        renderItem={({item}) => renderRow(item)}
        ListHeaderComponent={
          data.length > 0 ? (
            <>
              <TLErrorMessage error={error} onRetry={() => void reload()} />
              {title && <SectionTitleRow title={title} />}
            </>
          ) : undefined
        }
        ListEmptyComponent={
          <TLListEmptyView
            error={error}
            onRetry={() => void reload()}
            isInitialLoading={isFetching}
            message={emptyText}
          />
        }
        refreshControl={<TLRefreshControl refetchFn={reload} />}
      />
      {children}
    </>
  );
}
