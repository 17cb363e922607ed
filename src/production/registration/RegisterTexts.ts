import {textsBelow} from '@/i18n/textsBelow';
import type {InputErrorTexts} from './RegisterEntry';

/** The words of the step that registers. Those who register one process at a time and those with many have their own. */
export type RegisterTexts = InputErrorTexts & {
  /** Where the entries are of different processes. */
  process?: string;
  content: string;
  requirement: string;
  cost: string;
  amount: string;
  percentage: string;
  completion: string;
  remark: string;
  photos: string;
  receive?: string;
  back: string;
  register: string;
  registering: string;
  registered: string;
  registerFailed: string;
};

export function getNormalTexts(): RegisterTexts {
  const text = textsBelow('components:deng_ji_chan_liang');
  return {
    content: text('cgms.content'),
    requirement: text('cgms.requirement'),
    cost: text('cgms.cost_amount'),
    amount: text('cgms.amount'),
    percentage: text('cgms.current_percent'),
    completion: text('cgms.current_completion'),
    remark: text('cgms.remark'),
    photos: text('cgms.completion_photo'),
    back: text('previous_step'),
    register: text('cgms.register_output'),
    registering: text('registering'),
    registered: text('register_success'),
    registerFailed: text('register_fail'),
    noValue: text('cgms.input_error.op_required'),
    percentExceed: text('cgms.input_error.percent_exceed'),
    amountExceed: (amount) => text('cgms.input_error.amount_exceed', {amount}),
    noPhoto: text('cgms.input_error.image_required'),
    photosExceed: text('cgms.input_error.image_exceed'),
  };
}

export function getMultipleTexts(): RegisterTexts {
  const text = textsBelow('components:production_registration_hhms.register_step');
  const error = textsBelow('components:production_registration_hhms.validation');
  return {
    process: text('process_name'),
    content: text('content'),
    requirement: text('requirement'),
    cost: text('output_value'),
    amount: text('quantity'),
    percentage: text('current_percentage'),
    completion: text('current_completion'),
    remark: text('remark'),
    photos: text('completion_photo'),
    receive: text('task_receive'),
    back: text('previous_step'),
    register: text('register_output'),
    registering: text('registering'),
    registered: text('register_success'),
    registerFailed: text('register_fail'),
    percentExceed: error('percent_exceed', {max: 100}),
    amountExceed: (max) => error('amount_exceed', {max}),
    noPhoto: error('images_required'),
    photosExceed: error('images_max_limit', {max: 3}),
  };
}
