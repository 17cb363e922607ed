import {Linking, Platform} from 'react-native';
import {t} from '@/i18n/translate';
import type {TextKey} from '@/i18n/TextKey';

export type MapType = 'BaiduMap' | 'AMap' | 'TencentMap';

type Coordinate = string | number | null;
type Point = {longitude?: Coordinate; latitude?: Coordinate};

type MapApp = {
  name: TextKey;
  marker: (point: Point & {title: string; content: string}) => string;
  search: (address: string) => string;
  route: (point: Point & {address: string}) => string;
};

/** Hands over to the AMap app, or shows the map in the browser. */
const AMAP_WEB = 'https://uri.amap.com';

/** The name under which the map apps know this app. */
const source = () => (Platform.OS === 'ios' ? 'ios.tarsel.erpapp' : 'andr.tarsel.erpapp');

/** The links of each app. Titles and addresses come in encoded. Only AMap wants the longitude first. */
const mapApps = {
  BaiduMap: {
    name: 'business:map_utils.baidu_map',
    marker: ({longitude, latitude, title, content}) =>
      `baidumap://map/marker?location=${latitude},${longitude}&title=${title}&content=${content}` +
      `&traffic=on&src=${source()}&coord_type=gcj02`,
    search: (address) => `baidumap://map/geocoder?src=com.tarselerpapp&address=${address}`,
    route: ({longitude, latitude, address}) =>
      `baidumap://map/direction?destination=name:${address}%7Clatlng:${latitude},${longitude}` +
      `&destinationName=${address}&coord_type=gcj02&mode=driving&src=${source()}`,
  },
  AMap: {
    name: 'business:map_utils.amap',
    marker: ({longitude, latitude, title}) =>
      `${AMAP_WEB}/marker?position=${longitude},${latitude}&name=${title}` +
      `&src=${source()}&coordinate=gaode&callnative=1`,
    search: (address) => `${AMAP_WEB}/search?keyword=${address}&view=map&callnative=1`,
    route: ({longitude, latitude, address}) =>
      `${AMAP_WEB}/navigation?to=${longitude},${latitude},${address}` +
      `&mode=car&policy=1&src=${source()}&callnative=1`,
  },
  TencentMap: {
    name: 'business:map_utils.tencent_map',
    marker: ({longitude, latitude, title, content}) =>
      `qqmap://map/marker?marker=coord:${latitude},${longitude};title:${title};addr:${content}`,
    search: (address) => `qqmap://map/search?keyword=${address}`,
    route: ({longitude, latitude, address}) =>
      `qqmap://map/routeplan?type=drive&to=${address}&tocoord=${latitude},${longitude}`,
  },
} satisfies Record<MapType, MapApp>;

/**
 * Whole texts are encoded, Chinese too: when any character of a link may not stand in one, React Native encodes the link
 * on older iPhones, and every "%" a second time.
 */
const encode = encodeURIComponent;

/** Coordinates that nobody knows are absent, empty or 0. */
const isPoint = ({longitude, latitude}: Point) => Boolean(Number(longitude) && Number(latitude));

/**
 * Shows places in the map apps on the phone; coordinates are GCJ-02. Opening fails when the app is not installed: the
 * caller tells the user. An unknown map type opens nothing.
 */
export class MapUtils {
  /** Shows the point, or searches the address when the point is unknown. */
  static showAddressInMapApp(
    mapType: MapType,
    address: string,
    longitude?: Coordinate,
    latitude?: Coordinate,
    title?: string,
    content?: string,
  ) {
    const app: MapApp | undefined = mapApps[mapType];
    if (!app) return undefined;
    const point = {longitude, latitude};
    const link = isPoint(point)
      ? app.marker({
          ...point,
          title: encode(title || t('business:map_utils.coordinate')),
          content: content ? encode(content) : `${longitude},${latitude}`,
        })
      : app.search(encode(address));
    return Linking.openURL(link);
  }

  /** Starts a car route to the point, or searches the address when the point is unknown. */
  static navigationInMapApp(
    mapType: MapType,
    address: string,
    longitude?: Coordinate,
    latitude?: Coordinate,
  ) {
    const app: MapApp | undefined = mapApps[mapType];
    const point = {longitude, latitude};
    if (!app || !isPoint(point)) return MapUtils.showAddressInMapApp(mapType, address);
    return Linking.openURL(app.route({...point, address: encode(address)}));
  }

  static getMapNameWithMapType(mapType: MapType) {
    return mapType in mapApps ? t(mapApps[mapType].name) : undefined;
  }
}
