import {t} from '@/i18n/translate';
import {DEFAULT_FRACTION_DIGITS, leadingNumber, numberToText, NumberUtils} from './NumberUtils';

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

/** Above this an amount is written with a word for its size. */
const READABLE_FROM = 10_000_000;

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
    const [place = ''] = address.replace(/^https?:\/\//, '').split(/[?/]/);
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

  /** "¥" and the amount; very large ones in whole units with a word. `fractionDigits` null keeps every decimal. */
  static amountToString(
    amount: unknown,
    fractionDigits: number | null = DEFAULT_FRACTION_DIGITS,
    readable = true,
  ) {
    if (typeof amount !== 'number' || Number.isNaN(amount)) return undefined;
    const rounded = fractionDigits === null ? amount : NumberUtils.truncateNumber(amount, fractionDigits);
    return readable && Math.abs(rounded) > READABLE_FROM
      ? StringUtils.readableAmount(rounded)
      : `¥${numberToText(rounded)}`;
  }

  static readableAmount(amount: unknown, fractionDigits = 0) {
    if (typeof amount !== 'number' || Number.isNaN(amount)) return undefined;
    const size = Math.abs(amount);
    const inUnits = (unit: number) => NumberUtils.toString(size / unit, fractionDigits);
    const text =
      size >= 100_000_000
        ? inUnits(100_000_000) + t('business:units.billion') // the key says billion, the unit is 亿
        : size >= 10_000
          ? inUnits(10_000) + t('business:units.ten_thousand')
          : size >= 1_000
            ? inUnits(1_000) + t('business:units.thousand')
            : NumberUtils.toString(size, 0) + t('business:units.yuan');
    return amount < 0 ? `-${text}` : text;
  }

  /** The parts that say something, with the separator between them. */
  static join(separator: string, ...parts: unknown[]) {
    return parts.filter(Boolean).join(separator);
  }
}

function toJson(value: unknown): string | undefined {
  try {
    return JSON.stringify(value);
  } catch {
    return undefined;
  }
}
