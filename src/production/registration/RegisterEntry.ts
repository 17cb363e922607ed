import type {TLImageData} from '@/core/files/TLImageData';
import type {TLImageDataRemote} from '@/core/files/TLImageDataRemote';
import {imgABCToImageDatasRemote} from '@/core/files/toImageData';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {NumberUtils} from '@/core/util/NumberUtils';
import {StringUtils} from '@/core/util/StringUtils';
import {t} from '@/i18n/translate';
import {isUnclear, readNumberOrZero} from '@/forms/fields/readNumber';
import {parseRegisterInfo, type RegisterFigures} from '../registerFigures';
import type {RegisterInfo} from './RegisterInfo';

/** One process of one item, or of all items of an order, with what the user enters for it. */
export type RegisterEntry = {
  info: RegisterInfo;
  figures: RegisterFigures;
  /** A percentage or a quantity, as typed. */
  value: string;
  remark: string;
  photos: TLImageData[];
};

export type EntryInput = Partial<Pick<RegisterEntry, 'value' | 'remark' | 'photos'>>;

/** What the server keeps of one registration. */
const photoFields = [
  ['imgBig', 'imgSmall'],
  ['imgBigB', 'imgSmallB'],
  ['imgBigC', 'imgSmallC'],
] as const;

export const isReceived = ({info}: RegisterEntry) => info.taskRece !== 'N';

const valueOf = ({value}: RegisterEntry) => readNumberOrZero(value);

/** What is not above 0 counts as nothing. */
export const hasValue = (entry: RegisterEntry) => valueOf(entry) > 0;

export const needsPhotos = ({info}: RegisterEntry) =>
  info.compImg === 'Y' && LoginDataServiceUtils.getSysCode() !== 'vey';

/** It begins with all that is still to be done. Several items at once can only be registered by percentage. */
export function toEntry(info: RegisterInfo, isBatch = false): RegisterEntry {
  const {outpType = 'PERCENT', showOpCost} = SystemConfigService.data ?? {};
  const rest = StringUtils.toFloat(info.rema);
  return {
    info,
    figures: isBatch
      ? {outpType: 'PERCENT', unit: '%'}
      : parseRegisterInfo(outpType, showOpCost === 'Y', info),
    value: rest > 0 && info.taskRece !== 'N' ? NumberUtils.toString(rest) : '',
    remark: info.mark ?? '',
    photos: imgABCToImageDatasRemote(info),
  };
}

export type InputErrorTexts = {
  noValue?: string;
  percentExceed: string;
  amountExceed: (amount: string) => string;
  noPhoto: string;
  photosExceed: string;
};

type InputError = {value?: string; photos?: string};

export const isFaulty = ({value, photos}: InputError) => Boolean(value || photos);

/** Why an entry can't be registered as it is. An optional one without a value is left out of the registration. */
export function getInputError(entry: RegisterEntry, texts: InputErrorTexts, isOptional = false): InputError {
  if (isUnclear(entry.value)) {
    return {value: t('business:form_fields.number.validation.number_required')};
  }
  if (isOptional && !hasValue(entry)) return {};
  return {value: getValueError(entry, texts), photos: getPhotoError(entry, texts)};
}

function getValueError(entry: RegisterEntry, texts: InputErrorTexts) {
  const {outpType, amount = '0'} = entry.figures;
  if (!hasValue(entry)) return texts.noValue;
  if (outpType === 'PERCENT') return valueOf(entry) > 100 ? texts.percentExceed : undefined;
  return valueOf(entry) > StringUtils.toFloat(amount) ? texts.amountExceed(amount) : undefined;
}

function getPhotoError(entry: RegisterEntry, texts: InputErrorTexts) {
  const count = entry.photos.length;
  if (count === 0) return needsPhotos(entry) ? texts.noPhoto : undefined;
  return count > photoFields.length ? texts.photosExceed : undefined;
}

/**
 * Whether the server has counted what was entered, by what it says now is left to do. Undefined where that can't be
 * told: somebody else may have registered some of it meanwhile.
 */
export function isRegistered(entries: RegisterEntry[], infos: RegisterInfo[]) {
  const [first, ...others] = entries.map((entry) => {
    const {itemId, procId, rema} = entry.info;
    const info = infos.find((one) => one.itemId === itemId && one.procId === procId);
    const [before, now] = [StringUtils.toFloat(rema), StringUtils.toFloat(info?.rema)];
    const value = valueOf(entry);
    if (!info || !before) return undefined;
    if (now === before) return false;
    // The server may keep a rounded share of the whole: 20 of 60 pieces are 33%, and leave 40.2.
    return Math.abs(now - Math.max(0, before - value)) < value / 20 || undefined;
  });
  return others.every((one) => one === first) ? first : undefined;
}

/** Several entries share a field: each has its place there, also when it is empty. */
export const joinEntries = (
  entries: RegisterEntry[],
  toText: (entry: RegisterEntry) => string | number | undefined,
) => entries.map((entry) => toText(entry) ?? '').join(';');

/** The values and photos as the server takes them, once the photos are there. */
export function getEntryParams(
  entries: RegisterEntry[],
  uploaded: ReadonlyMap<TLImageData, TLImageDataRemote>,
) {
  const photoAt = ({photos}: RegisterEntry, place: number) => {
    const photo = photos[place];
    return photo && uploaded.get(photo);
  };
  const photoParams = photoFields.flatMap(([big, small], place) => [
    [big, joinEntries(entries, (entry) => photoAt(entry, place)?.relativePath)],
    [small, joinEntries(entries, (entry) => photoAt(entry, place)?.previewRelativePath)],
  ]);
  return {
    op: joinEntries(entries, (entry) => NumberUtils.toString(valueOf(entry))),
    ...(Object.fromEntries(photoParams) as Record<(typeof photoFields)[number][number], string>),
  };
}
