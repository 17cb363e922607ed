import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {StringUtils} from '@/core/util/StringUtils';
import type {TextKey} from '@/i18n/TextKey';
import {lookUpText} from '@/i18n/translate';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {GenericDetailExpandItem, ImageModel, ProjectDetailItem} from '../GenericDetail';

const COLON = '：';

type SmallLines = (GenericDetailExpandItem | false)[];

const withoutGaps = (lines: SmallLines = []) => lines.filter((line) => line !== false);

/** How one line of a document reads. What has no value is left out when the detail is shown. */
type ItemRow = Omit<ProjectDetailItem, 'type' | 'items' | 'expandItems'> & {
  items?: SmallLines;
  expandItems?: SmallLines;
};

/** Makes the converter of a kind's lines: it says how one of them reads, the frame around them is the same for all. */
export function itemRows<Line extends object, Options extends unknown[]>(
  toRow: (line: Line, ...options: Options) => ItemRow,
) {
  return (lines: readonly Line[] | null | undefined, ...options: Options): ProjectDetailItem[] =>
    (lines ?? []).map((line, index, {length}) => {
      const {items, expandItems, ...row} = toRow(line, ...options);
      const isLast = index === length - 1;
      return {
        type: 'ProjectDetail',
        paddingTop: index === 0 ? 0 : DEFAULT_MARGIN,
        paddingBottom: isLast ? 0 : DEFAULT_MARGIN,
        hasBottomSepatatorLine: !isLast,
        ...row,
        items: withoutGaps(items),
        expandItems: withoutGaps(expandItems),
      };
    });
}

type DetailKey<Key = TextKey> = Key extends `business:document_detail.${infer Path}` ? Path : never;

export const detailText = (key: DetailKey) => lookUpText(`business:document_detail.${key}`);

/** A small line under a title that is put together. */
export const titled = (title: string, desc?: string, descColor?: string): GenericDetailExpandItem => ({
  type: 'titleDesc',
  title: title + COLON,
  desc,
  descColor,
});

export const small = (key: DetailKey, desc?: string, descColor?: string) =>
  titled(detailText(key), desc, descColor);

export const photos = (key: DetailKey, images: ImageModel[]): GenericDetailExpandItem => ({
  type: 'photos',
  title: detailText(key) + COLON,
  images,
});

/** What stands at the right of the title: "Amount：¥88". */
export const headline = (title: string, value?: string | number) =>
  value === undefined ? undefined : title + COLON + value;

/** The picture at the left, for `imageUrl` and `originImageUrl`. */
export const picture = (line: {imageSmall?: string; imageBig?: string}) => ({
  imageUrl: LoginDataServiceUtils.getFileUri(line.imageSmall),
  originImageUrl: LoginDataServiceUtils.getFileUri(line.imageBig),
});

export const money = (amount?: number) => StringUtils.amountToString(amount);
export const moneyOrZero = (amount?: number) => money(amount || 0);

export const quantity = (amount?: number, unit?: string) => DocumentContentUtils.amountWithUnit(amount, unit);
