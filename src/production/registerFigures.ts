import {SystemConfigService} from '@/core/state/SystemConfigService';
import {leadingNumber, NumberUtils} from '@/core/util/NumberUtils';
import {StringUtils} from '@/core/util/StringUtils';
import {nameOrCode} from '@/documents/display/codeNames';
import {type StatusKey, statusText} from '@/documents/display/statusText';

/** What a worker enters to register output (a percentage or a quantity), and what it is worth. */
export type RegisterFigures = {
  outpType: 'PERCENT' | 'AMOUNT';
  unit: string;
  /** The value of the whole work, or asterisks for who may not see it. */
  cost?: string;
  amount?: string;
};

type Text = string | null;

/** The fields of a task that its figures are made of. */
export type RegisterTask = {
  procPerc?: Text;
  makePerc?: Text;
  total?: Text;
  times?: Text;
  /** Set when another of the company's tally sets ordered the work: it has a price of its own. */
  innerTsId?: number | null;
  innerCost?: number | null;
  opType?: Text;
  priceType?: Text;
  lengType?: Text;
};

const units: Readonly<Record<string, StatusKey>> = {
  m: 'output_value.unit.meter',
  cm: 'output_value.unit.centimeter',
};

function unitOf(priceType?: Text, lengthUnit?: Text) {
  if (priceType === 'AMOUNT') return '';
  if (priceType === 'AREA') return statusText('output_value.unit.square');
  return statusText(units[lengthUnit ?? ''] ?? 'output_value.unit.millimeter');
}

const typeName = nameOrCode({
  PA: 'output_value.total_amount',
  OA: 'output_value.piece_amount',
  AMOU: 'output_value.product_amount',
  AREA: 'output_value.area_amount',
  CIRC: 'output_value.perimeter_amount',
  LENG: 'output_value.length_amount',
});

/** A label with the unit that its price counts in. */
export const getAmouMark = (label: string, priceType?: Text, lengthUnit?: Text) =>
  `（${label}${unitOf(priceType, lengthUnit)}）`;

export function getOutputValueTypeName(opType?: Text, priceType?: Text, lengthUnit?: Text) {
  const name = typeName(opType) ?? '--';
  return opType === 'PA' || opType === 'OA' ? getAmouMark(name, priceType, lengthUnit) : name;
}

/** `mode` is how the company registers output; a process with a percentage of its own is registered by percent. */
export function parseRegisterInfo(mode: string, showCost: boolean, task: RegisterTask): RegisterFigures {
  const percentage = leadingNumber(task.procPerc || 0) ?? NaN; // a text that can't be read is not 0 percent
  const byPercent = mode === 'PERCENT' || percentage > 0;

  const total = leadingNumber(task.total) ?? 0;
  const base = task.innerTsId ? (task.innerCost ?? 0) : total;
  const times = SystemConfigService.data?.outpTimes === 'Y' ? StringUtils.toFloat(task.times) : 1;
  const cost = base * percentage * (leadingNumber(task.makePerc) ?? 0) * (times > 0 ? times : 1);

  const figures: RegisterFigures = byPercent
    ? {outpType: 'PERCENT', unit: '%'}
    : {outpType: 'AMOUNT', unit: getOutputValueTypeName(task.opType, task.priceType, task.lengType)};
  if (percentage > 0) figures.cost = showCost ? NumberUtils.toString(cost) : '***';
  if (!byPercent || percentage === 0) figures.amount = NumberUtils.toString(total);
  return figures;
}
