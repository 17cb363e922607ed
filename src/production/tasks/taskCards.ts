import {DateUtils} from '@/core/dates/DateUtils';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {createDocumentCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {badgeIf} from '../badgeIf';
import {showsProductionCost} from '../showsProductionCost';
import type {RenWuModel} from './RenWuModel';

/** What all cards of tasks begin with: which one it is. */
const getHead = ({billCode, customerName, processName, wcName}: RenWuModel) => ({
  code: billCode,
  heading: customerName,
  subheading: DocumentContentUtils.processWithWorkCenter(processName, wcName),
});

const text = textsBelow('components:ren_wu_item');

/** A task that is still to be done. It is red where the goods leave today. */
export const RenWuListItem = createDocumentCard<RenWuModel>((task) => ({
  ...getHead(task),
  rows: [
    {
      title: text('delivery_date'),
      desc: StringUtils.join(' ', task.deliverDate, task.ladiName),
      descColor: isToday(task.deliverDate) ? colorSchemeToColor('danger', 500) : undefined,
    },
    {title: text('receive_time'), desc: task.distTimeLong || task.distTime},
    {
      leftTitle: text('maker'),
      leftDesc: task.makerName,
      rightTitle: text('progress'),
      rightDesc: `${task.progress ?? 0}%`,
    },
    {title: text('output_split'), desc: task.helpStr},
    {title: text('summary'), desc: task.content},
  ],
  amounts: showsProductionCost() && [{title: text('amount'), desc: StringUtils.amountToString(task.cost)}],
  badges: [
    badgeIf(task.stop === 'Y', text('stopped'), 'muted'),
    badgeIf(task.urge === 'Y', text('urgent'), 'danger'),
    DocumentContentUtils.billTypeToBadge(task.billType),
  ],
}));

const isToday = (date?: string) => Boolean(date) && DateUtils.dateToString(date) === DateUtils.getNowDate();

const finishedText = textsBelow('components:document_list.ren_wu_item');

export const RenWuListItemYWG = createDocumentCard<RenWuModel>((task) => ({
  ...getHead(task),
  rows: [
    {title: finishedText('receive_time'), desc: task.distTimeLong},
    {title: finishedText('complete_time'), desc: task.compTimeLong},
    {title: finishedText('work_hours'), desc: task.takeTime},
    {title: finishedText('maker'), desc: task.makerName},
    {title: finishedText('summary'), desc: task.content},
  ],
  badges: [DocumentContentUtils.billTypeToBadge(task.billType)],
}));

const endedText = textsBelow('components:document_list.task_stop');

export const RenWuListItemZZ = createDocumentCard<RenWuModel>((task) => ({
  ...getHead(task),
  rows: [
    {title: endedText('end_time'), desc: StringUtils.join(' ', task.operName, task.stopTime)},
    {title: endedText('end_reason'), desc: task.mark},
  ],
  badges: [DocumentContentUtils.billTypeToBadge(task.billType)],
}));
