export function HtmlView({html, backgroundColor}: {html: string; backgroundColor: string}) {
  return <iframe title="" sandbox="" srcDoc={html} style={{flex: 1, border: 0, backgroundColor}} />;
}
