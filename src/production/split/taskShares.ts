import {numberToText} from '@/core/util/NumberUtils';
import {toText} from '@/core/util/recordValues';
import {StringUtils} from '@/core/util/StringUtils';
import {t} from '@/i18n/translate';
import type {YesNo} from '@/documents/Bill';
import {isUnclear, readNumberOrZero} from '@/forms/fields/readNumber';

/** What one person gets of the output of a task. */
export type TaskSplitInfo = {
  stafId: number;
  stafName: string;
  /** From 0 to 1. */
  perc?: string;
  /** "Y" is the maker of the task, who gets what the others leave. */
  isMng?: YesNo;
};

const shareOf = ({perc}: Pick<TaskSplitInfo, 'perc'>) => readNumberOrZero(perc);

const shareText = (person: TaskSplitInfo) => numberToText(shareOf(person));

/** A share as it was typed, once that is done. What is no number stays for the user to mend. */
export const tidyShare = (perc?: string) => (isUnclear(perc) ? perc : numberToText(shareOf({perc})));

export const isMain = ({isMng}: TaskSplitInfo) => isMng === 'Y';

const others = (people: TaskSplitInfo[]) => people.filter((one) => !isMain(one));

/** The shares as the server lists them, the maker's first. Some servers write them as numbers. */
export function readShares(rows: (Omit<TaskSplitInfo, 'perc'> & {perc?: string | number | null})[]) {
  const people = rows.map((row): TaskSplitInfo => ({...row, perc: toText(row.perc)}));
  return [...people.filter(isMain), ...others(people)];
}

export function updateMainStafferPerc(people: TaskSplitInfo[]) {
  const given = others(people).reduce((sum, one) => sum + shareOf(one), 0);
  const perc = numberToText(StringUtils.toFloat(1 - given));
  return people.map((one) => (isMain(one) ? {...one, perc} : one));
}

/** A task that was shared can also become its maker's alone again. */
export const checkIfCanSubmit = (loaded: TaskSplitInfo[], people: TaskSplitInfo[]) =>
  people.length > 1 || (people.length === 1 && loaded.length > 1);

export function getShareError(person: TaskSplitInfo) {
  if (isMain(person)) return undefined;
  // A share below nothing would make another one more than all.
  if (isUnclear(person.perc) || shareOf(person) < 0) return t('screens:task_split.staff_input_placeholder');
  return shareOf(person) >= 1 ? t('screens:task_split.validation.value_too_large') : undefined;
}

/** What the server is sent: everybody but the maker. Whoever has left gets nothing any more. */
export function getSplitParams(loaded: TaskSplitInfo[], people: TaskSplitInfo[]) {
  const main = people.find(isMain);
  if (!main || shareOf(main) <= 0) throw new Error(t('screens:task_split.validation.total_split_error'));
  const left = others(loaded).map((one) => ({...one, perc: '0'}));
  const helpers = others(people).length ? others(people) : left;
  if (!helpers.length) throw new Error(t('screens:task_split.validation.no_staff_error'));
  const fault = helpers.map(getShareError).find(Boolean);
  if (fault) throw new Error(fault);
  return {
    mark: '',
    percStr: helpers.map(shareText).join(','),
    stafIds: helpers.map(({stafId}) => stafId).join(','),
  };
}

/** How cards write the shares. */
export const getHelpStr = (people: TaskSplitInfo[]) =>
  people
    .filter((one) => shareOf(one) > 0)
    .map((one) => `[${one.stafName} ${shareText(one)}]`)
    .join('');
