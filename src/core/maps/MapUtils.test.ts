import {Linking} from 'react-native';
import {MapUtils, type MapType} from './MapUtils';

const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
const [lng, lat] = [116.4, 39.9];
const sign = 'A&B #3';
const encoded = 'A%26B%20%233';

beforeEach(() => openURL.mockClear());

test.each<[string, () => unknown, string]>([
  [
    'Baidu Map marks a point by its coordinates when nobody names it',
    () => MapUtils.showAddressInMapApp('BaiduMap', sign, lng, lat),
    'baidumap://map/marker?location=39.9,116.4&title=Location&content=116.4,39.9&traffic=on&src=ios.tarsel.erpapp&coord_type=gcj02',
  ],
  [
    'AMap marks a point',
    () => MapUtils.showAddressInMapApp('AMap', '', lng, lat, sign),
    `https://uri.amap.com/marker?position=116.4,39.9&name=${encoded}&src=ios.tarsel.erpapp&coordinate=gaode&callnative=1`,
  ],
  [
    'Tencent Map marks a point, whatever its name holds',
    () => MapUtils.showAddressInMapApp('TencentMap', '', '116.4', '39.9', 'a;b:c', sign),
    `qqmap://map/marker?marker=coord:39.9,116.4;title:a%3Bb%3Ac;addr:${encoded}`,
  ],
  [
    'Baidu Map searches when a coordinate is missing',
    () => MapUtils.showAddressInMapApp('BaiduMap', sign, lng),
    `baidumap://map/geocoder?src=com.tarselerpapp&address=${encoded}`,
  ],
  [
    'AMap searches instead of a route to nowhere',
    () => MapUtils.navigationInMapApp('AMap', sign, lng, ''),
    `https://uri.amap.com/search?keyword=${encoded}&view=map&callnative=1`,
  ],
  [
    'Tencent Map takes 0 for unknown',
    () => MapUtils.navigationInMapApp('TencentMap', sign, 0, '0'),
    `qqmap://map/search?keyword=${encoded}`,
  ],
  [
    'Baidu Map navigates',
    () => MapUtils.navigationInMapApp('BaiduMap', sign, lng, lat),
    `baidumap://map/direction?destination=name:${encoded}%7Clatlng:39.9,116.4&destinationName=${encoded}&coord_type=gcj02&mode=driving&src=ios.tarsel.erpapp`,
  ],
  [
    'AMap navigates, a comma in the address included',
    () => MapUtils.navigationInMapApp('AMap', 'Hall 3, Gate 1', lng, lat),
    'https://uri.amap.com/navigation?to=116.4,39.9,Hall%203%2C%20Gate%201&mode=car&policy=1&src=ios.tarsel.erpapp&callnative=1',
  ],
  [
    'Tencent Map navigates',
    () => MapUtils.navigationInMapApp('TencentMap', sign, lng, lat),
    `qqmap://map/routeplan?type=drive&to=${encoded}&tocoord=39.9,116.4`,
  ],
])('%s', (_, act, link) => {
  act();
  expect(openURL.mock.calls).toEqual([[link]]);
});

test('a missing map app is the caller’s to report, an unknown one opens nothing', async () => {
  openURL.mockRejectedValueOnce(new Error('no app'));
  await expect(MapUtils.showAddressInMapApp('AMap', sign)).rejects.toThrow('no app');
  openURL.mockClear();

  const unknown = 'PaperMap' as MapType;
  expect(MapUtils.navigationInMapApp(unknown, sign, lng, lat)).toBeUndefined();
  expect(MapUtils.getMapNameWithMapType(unknown)).toBeUndefined();
  expect(openURL).not.toHaveBeenCalled();
});
