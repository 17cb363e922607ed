import type {UseQueryResult} from '@tanstack/react-query';
import {useEffect, useEffectEvent, type ReactNode} from 'react';
import {ScrollView} from 'react-native';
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
  renderRow: (row: Row) => ReactNode;
  /** The bar below the rows. */
  children?: ReactNode;
};

/** A step in which the user chooses a project, a work centre or a process. */
export function ChooseStep<Row>({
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
      <ScrollView refreshControl={<TLRefreshControl refetchFn={reload} />}>
        {data.length ? (
          <>
            <TLErrorMessage error={error} onRetry={() => void reload()} />
            {title && <SectionTitleRow title={title} />}
            {data.map(renderRow)}
          </>
        ) : (
          <TLListEmptyView
            error={error}
            onRetry={() => void reload()}
            isInitialLoading={isFetching}
            message={emptyText}
          />
        )}
      </ScrollView>
      {children}
    </>
  );
}
