import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import {DEFAULT_DELIVER_TIME_FILTER_VALUES} from '@/documents/display/segmentedValueLists';
import {DropDownMenuConfig, DropDownMenuItem} from '@/documents/filters/DropDownMenuConfig';
import type {DeliverAreaRow} from '@/forms/pickers/values/orderPickers';

export type DeliveryArea = Partial<Pick<DeliverAreaRow, 'id' | 'areaName'>>;

/** Area 0 stands for the deliveries without one. */
const areaItem = (areaName = '', id?: number) =>
  new DropDownMenuItem(areaName, {deliverAreaName: areaName, deliverAreaId: id}, id === undefined);

const fixedAreas = () => [
  areaItem(t('business:deliver_area.unlimited')),
  areaItem(t('business:deliver_area.unspecified'), 0),
];

/** The areas that drivers deliver to. */
export class DeliverAreaDropDownMenuConfig extends DropDownMenuConfig {
  override readonly haveToGetDataAsync = true;

  /** The area with which the list opens: it has its entry before the server has named them all. */
  constructor({id, areaName}: DeliveryArea = {}) {
    super(t('business:deliver_area.title'), [...fixedAreas(), ...(id ? [areaItem(areaName, id)] : [])]);
  }

  override async getDataAsync() {
    const answer = await createHTTPTask<{rows?: DeliverAreaRow[] | null} | null>(
      ServerEndpoints.deliverAreaList,
    ).promise;
    return [...fixedAreas(), ...(answer?.rows ?? []).map(({id, areaName}) => areaItem(areaName, id))];
  }
}

/** The time of day. */
export class DeliverTimeDropDownMenuConfig extends DropDownMenuConfig {
  constructor() {
    super(
      t('business:deliver_time.title'),
      DEFAULT_DELIVER_TIME_FILTER_VALUES().map(
        ({label, value}) =>
          new DropDownMenuItem(label, {deliverDateExt: value, deliverDateExtName: label}, !value),
      ),
    );
  }
}

/** What a list begins with, so that both drop-downs say that they filter nothing. */
export const allAreasAndTimes = () => ({
  deliverAreaName: t('common:unlimited'),
  deliverDateExtName: t('common:unlimited'),
});
