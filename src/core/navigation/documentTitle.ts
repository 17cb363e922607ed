import {useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {Platform} from 'react-native';
import {expo} from '../../../app.json';

type TitleOptions = {documentTitle?: string; title?: string};

/** Names the browser's tab: after the screen in front, or after the app. */
export const documentTitle = {
  formatter: (options?: TitleOptions) => options?.documentTitle || options?.title || expo.web.name,
};

/** The browser's tab has this title while its screen is in front. The option `title` would rename a tab of the app. */
export function useDocumentTitle(title?: string) {
  const navigation = useNavigation();
  useEffect(() => {
    if (Platform.OS === 'web') navigation.setOptions({documentTitle: title});
  }, [navigation, title]);
}
