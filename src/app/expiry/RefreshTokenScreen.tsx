import {useEffect} from 'react';
import {renewLogin} from '@/core/net/withLogin';
import {SimpleScreenLoadingView} from '@/ui/SimpleScreenLoadingView';
import {BlankScreen} from './BlankScreen';

/** Shown when the app starts with an expired login, until that is renewed or another screen tells why it isn't. */
export function RefreshTokenScreen() {
  useEffect(() => void renewLogin(), []);
  return (
    <BlankScreen>
      <SimpleScreenLoadingView />
    </BlankScreen>
  );
}
