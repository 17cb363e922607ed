import {findNewerVersion, getServerVersionAndAppVersionCompareResult} from './appVersion';

test.each([
  ['1.4.1', '1.4.1', 'ok'],
  ['1.4.1', '1.4.2', 'serverIsHigher'],
  ['1.4.2', '1.4.1', 'ok'],
  ['1.5.0', '1.4.9', 'appIsHigher'],
  ['1.4.1', '1.5', 'serverIsHigher'],
  ['1.4', '1.4.7', 'ok'],
  ['2.0.0', '1.9.9', 'appIsHigher'],
  ['1.4.1', '1', 'unknown'],
  ['1.4.1', '1.x', 'unknown'],
])('app %s and server %s: %s', (app, server, result) => {
  expect(getServerVersionAndAppVersionCompareResult(app, server)).toBe(result);
});

test.each([
  ['1.4.1', '1.4.3', false],
  ['1.5.0', '1.5.2', true],
  ['1.4.3', undefined, undefined],
  ['1.6.0', undefined, undefined],
])('for %s the list offers %s', (version, versionCode, isTheNewest) => {
  const lines = ['1.3.9', '1.4.0', '1.4.3', '1.5.2'];
  const apkUrl = `http://erp.test:8888/app/Orv_v${versionCode}.apk`;
  expect(findNewerVersion(lines, version, 'http://erp.test:8888')).toEqual(
    versionCode && {versionCode, isTheNewest, apkUrl},
  );
});
