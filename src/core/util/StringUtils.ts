import {Localization} from '@/i18n/Localization';
import {t} from '@/i18n/translate';
import {DEFAULT_FRACTION_DIGITS, leadingNumber, numberToText, NumberUtils} from './NumberUtils';
import {toHalfWidth} from './tidyText';

const mimeTypes: Record<string, string> = {
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.png': 'image/png',
  '.gif': 'image/gif',
  '.bmp': 'image/bmp',
  '.webp': 'image/webp',
  '.svg': 'image/svg+xml',
  '.tiff': 'image/tiff',
  '.heic': 'image/heic',
  '.mp4': 'video/mp4',
  '.webm': 'video/webm',
  '.avi': 'video/x-msvideo',
  '.mov': 'video/quicktime',
};

/** Above this the digits of an amount can't be counted at a glance. */
const LARGE_FROM = 10_000_000;

/** What large amounts are counted in, and with how many decimals at least: whole large units would be off by up to half. */
const getUnits = () =>
  Localization.language.startsWith('zh')
    ? ([
        [100_000_000, 'business:units.billion', 2], // the key says billion, the unit is 亿
        [10_000, 'business:units.ten_thousand', 0],
        [1000, 'business:units.thousand', 0],
      ] as const)
    : ([
        [1_000_000_000, 'business:units.billion', 1],
        [1_000_000, 'business:units.million', 1],
        [1000, 'business:units.thousand', 1],
      ] as const);

export class StringUtils {
  /** A text or number as a number: what is empty or begins with no number counts as 0. */
  static toFloat(value?: string | number | null, fractionDigits = DEFAULT_FRACTION_DIGITS) {
    return leadingNumber(value, fractionDigits) ?? 0;
  }

  static isNaN(text?: string | null) {
    return leadingNumber(text) === undefined;
  }

  static getUniqueId(suffix = '') {
    return `${Date.now()}${Math.round(Math.random() * 10_000)}${suffix}`;
  }

  /** The text that tells a user of any failure: an error's message, a text itself, else what JSON makes of it. */
  static errorToErrorMessage(error: unknown): string {
    if (error instanceof Error) return error.message;
    if (error === null || error === undefined) return t('business:errors.unknown_error');
    return (typeof error === 'string' ? error : toJson(error)) || t('business:errors.unknown_error');
  }

  static getHostAndPortFromAddress(address?: string | null): {host?: string; port?: string} {
    if (!address) return {};
    const [place = ''] = toHalfWidth(address)
      .replace(/^https?:\/\//, '')
      .split(/[?/]/);
    const colon = place.indexOf(':');
    return colon < 0 ? {host: place} : {host: place.slice(0, colon), port: place.slice(colon + 1)};
  }

  static getFileNameWithFilePath(path: string) {
    return path.slice(path.lastIndexOf('/') + 1);
  }

  static getFileExtensionWithFileName(fileName: string) {
    const point = fileName.lastIndexOf('.');
    return point < 0 ? undefined : fileName.slice(point);
  }

  static getFileMimeTypeWithExtension(extension: string) {
    return mimeTypes[extension.toLowerCase()];
  }

  static addPrefixIfNeeded(text: string, prefix: string) {
    return text.startsWith(prefix) ? text : prefix + text;
  }

  /** "¥" and the amount to the last digit. `fractionDigits` null keeps every decimal. */
  static amountToString(amount: unknown, fractionDigits: number | null = DEFAULT_FRACTION_DIGITS) {
    if (typeof amount !== 'number' || Number.isNaN(amount)) return undefined;
    const rounded = fractionDigits === null ? amount : NumberUtils.truncateNumber(amount, fractionDigits);
    const text = numberToText(rounded);
    return `¥${Math.abs(rounded) > LARGE_FROM ? groupDigits(text) : text}`;
  }

  /** For charts and tiles, which have little room: a large amount has a word for its size in place of its digits. */
  static shortAmount(amount: unknown, fractionDigits?: number) {
    return typeof amount === 'number' && Math.abs(amount) > LARGE_FROM
      ? StringUtils.readableAmount(amount)
      : StringUtils.amountToString(amount, fractionDigits);
  }

  static readableAmount(amount: unknown, fractionDigits = 0) {
    if (typeof amount !== 'number' || Number.isNaN(amount)) return undefined;
    const size = Math.abs(amount);
    const unit = getUnits().find(([least]) => size >= least);
    const text = unit
      ? NumberUtils.toString(size / unit[0], Math.max(fractionDigits, unit[2])) + t(unit[1])
      : NumberUtils.toString(size, 0) + t('business:units.yuan');
    return amount < 0 ? `-${text}` : text;
  }

  /** The parts that say something, with the separator between them. */
  static join(separator: string, ...parts: unknown[]) {
    return parts.filter(Boolean).join(separator);
  }
}

/** Commas between the thousands, as in 12,345,678.9. */
const groupDigits = (number: string) =>
  number.replace(/\d+/, (whole) => whole.replace(/\B(?=(\d{3})+$)/g, ','));

function toJson(value: unknown): string | undefined {
  try {
    return JSON.stringify(value);
  } catch {
    return undefined;
  }
}
