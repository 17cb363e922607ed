import {MapUtils, type MapType} from '@/core/maps/MapUtils';
import {ListPicker} from '@/forms/pickers/ListPicker';

const mapTypes: MapType[] = ['BaiduMap', 'AMap', 'TencentMap'];

export const mapTypeToPickerValue = (type: MapType) => ({
  label: MapUtils.getMapNameWithMapType(type),
  value: type,
});

/** The map apps in which addresses can open. */
export class MapTypePicker extends ListPicker {
  readonly name = 'MapTypePicker';

  protected getAll() {
    return mapTypes.map(mapTypeToPickerValue);
  }
}
