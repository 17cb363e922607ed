import type {Params} from '@/core/net/SimpleHTTPService';
import {DocumentListClickHandler, type ClickContext} from '@/documents/lists/listConfigs';
import {YeWuList} from './YeWuList';

/** Opens the examined sales orders behind a row of figures, with the days and tally sets of its list. */
export class OrdersBehind<Row extends object> extends DocumentListClickHandler<Row> {
  constructor(private readonly getParams: (row: Row) => Params) {
    super();
  }

  override handleClick({target, listRequestParams, navigation}: ClickContext<Row>) {
    const initialParams = {...listRequestParams, examined: 'Y', ...this.getParams(target)};
    navigation.push('DocumentList', {documentList: new YeWuList(), initialParams});
  }
}
