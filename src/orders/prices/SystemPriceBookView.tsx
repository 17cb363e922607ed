import {useQuery} from '@tanstack/react-query';
import {useId} from 'react';
import {ScreenLoadingView} from '@/ui/lists/ScreenLoadingView';
import {getPriceHandbooks} from './priceHandbooks';

type SystemPriceBookViewProps = {
  /** Says that the company has no such book. */
  noneFound: string;
  /** Receives the book's id. The caller then shows something else in its place. */
  onFound: (handbookId: number) => void;
};

/** Finds the company's standard price book, which nobody has to choose. */
export function SystemPriceBookView({noneFound, onFound}: SystemPriceBookViewProps) {
  const {isFetching, error, refetch} = useQuery({
    queryKey: ['SystemPriceBook', useId()],
    queryFn: async ({signal}) => {
      const handbook = (await getPriceHandbooks()).find(({sys}) => sys === 'Y');
      if (!handbook) throw new Error(noneFound);
      if (!signal.aborted) onFound(handbook.id); // else the user has left
      return handbook;
    },
  });
  return (
    <ScreenLoadingView
      isLoading={isFetching}
      error={isFetching ? undefined : error}
      onRefresh={() => void refetch()}
    />
  );
}
