import {useIsFocused} from '@react-navigation/native';
import {useEffect, useRef, useState} from 'react';
import {Platform} from 'react-native';
import {appInfo} from '@/core/appInfo';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {checkIfHasNewerVersion, type NewerVersion} from '../login/appVersion';
import {getApp2Serv} from '../login/LoginUtils';

/** Looks once for a newer version of the app, and opens the screen that asks for the update when this one is in front. */
export function useCheckForUpdates() {
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const [newer, setNewer] = useState<NewerVersion>();
  const isTold = useRef(false);
  useEffect(() => {
    findUpdate().then(setNewer, () => {}); // without the list the app goes on as it is
  }, []);
  useEffect(() => {
    if (!newer || !isFocused || isTold.current) return;
    isTold.current = true;
    navigation.navigate('NewerVersionApp', {data: newer});
  }, [newer, isFocused, navigation]);
}

async function findUpdate() {
  const serverInfo = LoginDataServiceUtils.getServerInfo();
  if (!serverInfo || Platform.OS === 'web') return undefined;
  const newer = await checkIfHasNewerVersion(appInfo.version, getApp2Serv(serverInfo));
  // The store of iOS offers the newest version only, which may not fit the company's server.
  return Platform.OS === 'android' || newer?.isTheNewest ? newer : undefined;
}
