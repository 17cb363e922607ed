import {Platform} from 'react-native';
import {WebView} from 'react-native-webview';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

export type HtmlViewProps = {title: string; html: string; backgroundColor: string};

/** A page of our own texts; nothing in it runs. The browser has a twin of this file. */
export function HtmlView({title, html, backgroundColor}: HtmlViewProps) {
  const {left, right, bottom} = useSafeAreaInsets();
  return (
    <WebView
      accessibilityLabel={title}
      source={{html}}
      javaScriptEnabled={false}
      contentInset={{top: 0, left, right, bottom}}
      style={[
        {flex: 1, backgroundColor},
        Platform.OS === 'android' && {marginLeft: left, marginRight: right, marginBottom: bottom}, // it knows no inset
      ]}
    />
  );
}
