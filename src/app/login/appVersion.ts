import {Platform} from 'react-native';
import {appInfo} from '@/core/appInfo';
import {withTimeLimit} from '@/core/net/withTimeLimit';
import {settings} from '@/core/settings';
import {t} from '@/i18n/translate';
import {TLAppServerVersionError, type VersionCompareResult} from './loginErrors';

export type NewerVersion = {versionCode: string; isTheNewest: boolean; apkUrl: string};

/** App and server fit when they share the first two numbers and the app is not behind in the third. */
export function getServerVersionAndAppVersionCompareResult(
  appVersion: string,
  serverVersion: string,
): VersionCompareResult | 'ok' {
  const app = appVersion.split('.').map(Number);
  const server = serverVersion.split('.').map(Number);
  if (app.length < 2 || server.length < 2) return 'unknown';
  for (const place of [0, 1]) {
    const [ours, theirs] = [app[place] ?? NaN, server[place] ?? NaN];
    if (theirs < ours) return 'appIsHigher';
    if (theirs > ours) return 'serverIsHigher';
  }
  if (server[0] !== app[0] || server[1] !== app[1]) return 'unknown'; // a part that is no number
  return (server[2] ?? 0) > (app[2] ?? Infinity) ? 'serverIsHigher' : 'ok';
}

export function getServerVersionAndAppVersionCompareError(serverVersion = '') {
  const {version} = appInfo;
  const result = getServerVersionAndAppVersionCompareResult(version, serverVersion);
  if (result === 'ok') return undefined;
  const messages = {
    appIsHigher: () => t('business:login.errors.app_version_too_high', {version}),
    serverIsHigher: () => t('business:login.errors.app_version_need_upgrade', {version: serverVersion}),
    unknown: () =>
      t('business:login.errors.version_incompatible', {
        appVersion: version,
        serverVersion: serverVersion || '-',
      }),
  };
  return new TLAppServerVersionError(messages[result](), result, version, serverVersion, '');
}

/** What helps when app and server don't fit: the package that fits (Android only), or whom to turn to. */
export function getVersionRemedy({compareResult, apkUrl}: TLAppServerVersionError) {
  if (compareResult === 'unknown') return 'none';
  if (Platform.OS === 'android' && apkUrl) return 'install';
  if (compareResult === 'appIsHigher') return 'notifyAdmin';
  return Platform.OS === 'ios' ? 'appStore' : 'none';
}

export function getPackageUrl(downloadBase: string, version: string) {
  return `${downloadBase}/app/Orv_v${version}.apk`;
}

/** Looks up the published versions for one that is newer than `version` and fits the same servers. */
export async function checkIfHasNewerVersion(version: string, downloadBase: string) {
  const list = await withTimeLimit(15_000, new AbortController(), async (signal) => {
    const response = await fetch(settings.versionListURL, {signal});
    if (!response.ok) throw new Error(`${response.status} ${settings.versionListURL}`);
    return response.text();
  });
  return findNewerVersion(list.split(/\r?\n/).filter(Boolean), version, downloadBase);
}

/**
 * `lines` begin with the oldest version. The last one of the same major and minor version decides: it is newer in
 * its third number, or there is none.
 */
export function findNewerVersion(
  lines: string[],
  version: string,
  downloadBase: string,
): NewerVersion | undefined {
  const [major = NaN, minor = NaN, patch = 0] = toNumbers(version);
  for (const line of [...lines].reverse()) {
    const [lineMajor = NaN, lineMinor = NaN, linePatch = 0] = toNumbers(line);
    const ahead = lineMajor === major ? lineMinor - minor : lineMajor - major;
    if (ahead > 0) continue;
    if (ahead !== 0 || !(linePatch > patch)) return undefined;
    return {versionCode: line, isTheNewest: line === lines.at(-1), apkUrl: getPackageUrl(downloadBase, line)};
  }
  return undefined;
}

function toNumbers(version: string) {
  return version.split('.').map((part) => Number.parseInt(part, 10));
}
