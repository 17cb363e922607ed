import {useContext} from 'react';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {TLErrorMessage} from '@/ui/TLErrorMessage';
import {FormItemContext} from './formItem';

/** The error line of a row. Without a message it takes no room. */
export function TLFormItemErrorView({error}: {error?: string}) {
  return (
    <TLErrorMessage
      id={useContext(FormItemContext).errorId}
      error={error}
      containerStyle={{
        marginHorizontal: DEFAULT_MARGIN,
        marginBottom: DEFAULT_SPACE,
        borderRadius: BORDER_RADIUS_SM,
      }}
    />
  );
}
