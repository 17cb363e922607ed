import {DateUtils} from '@/core/dates/DateUtils';
import {isPhoto} from '@/core/files/AccessoryModel';
import type {AccessoryModel} from '@/core/files/AccessoryModel';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {StringUtils} from '@/core/util/StringUtils';
import {t} from '@/i18n/translate';
import type {Badge} from '@/documents/display/badges';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {ColorScheme} from '@/ui/theme/themeColors';
import type {
  AmountItem,
  BaseInfoItem,
  BaseInfoText,
  BaseInfoTitleDesc,
  DateIcon,
  DateItem,
  DetailCapability,
  DetailItemOf,
  TitleDescItem,
} from './GenericDetail';

const COLON = '：';

type Formatted = Pick<TitleDescItem, 'desc' | 'descColorScheme' | 'capability'>;

const fromPositive = (toText: (amount: number) => string | undefined) => (value: unknown) =>
  typeof value === 'number' && value > 0 ? toText(value) : undefined;
const fromText = (toText: (text: string) => string | undefined) => (value: unknown) =>
  typeof value === 'string' ? toText(value) : undefined;

const toAmount = fromPositive((amount) => StringUtils.amountToString(amount));
const toDate = fromPositive((milliseconds) => DateUtils.millisecondsToDateString(milliseconds));
const toAddress = fromText((path) => LoginDataServiceUtils.getFileUri(path));

/** How a server's value becomes a text. */
const formats = {
  amount: (value) => ({desc: toAmount(value), descColorScheme: 'primary'}),
  millionseconds: (value) => ({desc: toDate(value)}),
  path: (value) => ({desc: toAddress(value)}),
  attachFile: (value) => ({desc: toAddress(value), capability: 'asAttachFile'}),
  designType: (value) => ({desc: fromText(DocumentContentUtils.getDesignTypeName)(value)}),
  ladiType: (value) => ({desc: fromText(DocumentContentUtils.getLadiTypeName)(value)}),
  adjustType: (value) => ({desc: fromText(DocumentContentUtils.getAdjustTypeName)(value)}),
  examined: (value) =>
    value === 'Y'
      ? {desc: t('business:document_detail.examination_status.examined'), descColorScheme: 'success'}
      : {desc: t('business:document_detail.examination_status.unexamined'), descColorScheme: 'danger'},
} satisfies Record<string, (value: unknown) => Formatted>;

type TitleDescOptions = {
  capability?: DetailCapability;
  format?: keyof typeof formats;
  descColorScheme?: ColorScheme;
  numberOfLines?: number;
  separator?: string;
};

/**
 * Builds the rows of a detail. What the record doesn't have gives a row without a value, which is left out when the
 * detail is shown: so a kind lists all its rows without asking for each.
 */
export const GenericDetailItemUtils = {
  BaseInfo: (
    code?: string,
    title?: string,
    texts?: BaseInfoText[],
    badges?: Badge[],
    titleDescs?: BaseInfoTitleDesc[],
  ): BaseInfoItem => ({type: 'BaseInfo', code, title, texts, badges, titleDescs}),

  /** Only a text shows. A number needs a format: whether it is money, a date or a count is for the caller to say. */
  TitleDesc: (
    title: string,
    value?: unknown,
    {format, separator = COLON, ...look}: TitleDescOptions = {},
  ): TitleDescItem => {
    const isGiven = value !== undefined && value !== null;
    const desc = typeof value === 'string' ? value : undefined;
    const formatted = format && isGiven ? formats[format](value) : {desc};
    return {
      type: 'TitleDesc',
      title: title + separator,
      ...look,
      ...formatted,
    };
  },

  Date: (
    icon?: DateIcon,
    title?: string,
    value?: string | number | null,
    format: 'default' | 'millionseconds' = 'default',
  ): DateItem => {
    const date = format === 'default' ? value : toDate(value);
    return {type: 'Date', icon, value: date ? StringUtils.join(COLON, title, date) : undefined};
  },

  Amount: (items: AmountItem[]): DetailItemOf<'Amount'> => ({type: 'Amount', items}),

  /** Of a text with commas. */
  Tags: (text?: string | null): DetailItemOf<'Tags'> => {
    const tags = text?.split(',').filter(Boolean);
    return {type: 'Tags', tags: tags?.length ? tags : undefined};
  },

  /** All rows of a section: pictures first, then the other files. */
  Accessories: (
    accessories?: AccessoryModel[] | null,
    avoidDownload = false,
  ): DetailItemOf<'Accessories'>[] => {
    const files = (accessories ?? []).map((file) => ({
      ...file,
      isImage: isPhoto(file.fileName),
    }));
    const data = [...files.filter(({isImage}) => isImage), ...files.filter(({isImage}) => !isImage)];
    return [{type: 'Accessories', data, avoidDownload}];
  },

  Photos: (data?: {url: string}[]): DetailItemOf<'Photos'> => ({type: 'Photos', data}),
};
