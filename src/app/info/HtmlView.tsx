import {WebView} from 'react-native-webview';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

/** A page of our own texts; nothing in it runs. The browser has a twin of this file. */
export function HtmlView({html, backgroundColor}: {html: string; backgroundColor: string}) {
  const {left, right, bottom} = useSafeAreaInsets();
  return (
    <WebView
      source={{html}}
      javaScriptEnabled={false}
      contentInset={{top: 0, left, right, bottom}}
      style={{flex: 1, backgroundColor}}
    />
  );
}
