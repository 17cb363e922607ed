import {useQuery} from '@tanstack/react-query';
import {useId} from 'react';
import {SimpleHTTPError} from '@/core/net/SimpleHTTPService';
import type {DocumentRecord} from '../DocumentRecord';
import type {DocumentDetail} from './DocumentDetail';

/**
 * Loads a whole document. Who has left meanwhile doesn't want it any more. Without a connection one that is known well
 * enough is taken as it is known.
 */
export function useLoadedDocument<Row extends object>(
  document: DocumentRecord<Row>,
  detail: DocumentDetail<Row>,
  onSuccess: (document: DocumentRecord<Row>) => void,
  isKnown = false,
) {
  return useQuery({
    queryKey: ['DocumentDetailLoader', useId()],
    queryFn: async ({signal}) => {
      const loaded = await detail.getDocumentDetail(document).catch((error) => {
        if (isKnown && !(error instanceof SimpleHTTPError)) return document;
        throw error;
      });
      if (!signal.aborted) onSuccess(loaded);
      return loaded;
    },
  });
}
