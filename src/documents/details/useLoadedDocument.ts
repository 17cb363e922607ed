import {useQuery} from '@tanstack/react-query';
import {useId} from 'react';
import {isServersRefusal} from '@/core/net/TLHTTPService';
import type {DocumentRecord} from '../DocumentRecord';
import type {DocumentDetail} from './DocumentDetail';
import {whenMadeFrom} from './madeFrom';

/**
 * Loads a whole document. Who has left meanwhile doesn't want it any more. While the server can't be asked, one that is
 * known well enough is taken as it is known.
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
      await whenMadeFrom(document);
      const loaded = await detail.getDocumentDetail(document).catch((error) => {
        if (isKnown && !isServersRefusal(error)) return document;
        throw error;
      });
      if (!signal.aborted) onSuccess(loaded);
      return loaded;
    },
  });
}
