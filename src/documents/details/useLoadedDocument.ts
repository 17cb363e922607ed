import {useQuery} from '@tanstack/react-query';
import {useId} from 'react';
import type {DocumentRecord} from '../DocumentRecord';
import type {DocumentDetail} from './DocumentDetail';

/** Loads a whole document. Who has left meanwhile doesn't want it any more. */
export function useLoadedDocument<Row extends object>(
  document: DocumentRecord<Row>,
  detail: DocumentDetail<Row>,
  onSuccess: (document: DocumentRecord<Row>) => void,
) {
  return useQuery({
    queryKey: ['DocumentDetailLoader', useId()],
    queryFn: async ({signal}) => {
      const loaded = await detail.getDocumentDetail(document);
      if (!signal.aborted) onSuccess(loaded);
      return loaded;
    },
  });
}
