import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {ServerPicker} from '../ServerPicker';

type Row = {id: number; areaName: string};

/** The areas that customers live in. */
export class AreaPicker extends ServerPicker<Row> {
  constructor(searchHint = '') {
    super({
      name: 'AreaPicker',
      endpoint: ServerEndpoints.queryAreaList,
      toValue: ({id, areaName}) => ({label: areaName, value: id}),
      searchHint,
    });
  }
}
