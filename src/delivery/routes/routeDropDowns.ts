import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {getRows} from '@/core/state/referenceLists';
import {t} from '@/i18n/translate';
import {DropDownMenuConfig, DropDownMenuItem} from '@/documents/filters/DropDownMenuConfig';
import {RoutePreferenceOptions, type DeliveryStartPoint} from './DeliveryRouteData';
import {startPointToItem} from './taskToSections';

/** Where a new route begins. */
export class DeliverStartPointConfig extends DropDownMenuConfig {
  override readonly haveToGetDataAsync = true;

  constructor(startPoints: DropDownMenuItem[]) {
    super(t('business:delivery.start_point'), startPoints);
  }

  override async getDataAsync() {
    const startPoints = await getRows<DeliveryStartPoint>(ServerEndpoints.deliveryAddressListAll);
    return startPoints.map(startPointToItem);
  }
}

/** What the server looks for when it plans a route by map. */
export class RoutePreferenceConfig extends DropDownMenuConfig {
  constructor() {
    super(
      t('business:route_preference.title'),
      RoutePreferenceOptions().map(({label, tactics}) => new DropDownMenuItem(label, {tactics})),
    );
  }
}
