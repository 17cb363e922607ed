import type {HtmlViewProps} from './HtmlView';

export function HtmlView({title, html, backgroundColor}: HtmlViewProps) {
  return <iframe title={title} sandbox="" srcDoc={html} style={{flex: 1, border: 0, backgroundColor}} />;
}
