import type {Answers} from '../answers';
import {keHu, keHuAnswers} from './keHu';
import {ruKu} from './ruKu';
import {yeWu, yeWuAnswers} from './yeWu';

/** Every kind of document that the server answers for. A new one needs its file and its name here. */
export const kinds = {keHu, ruKu, yeWu};

export const documentAnswers: Answers = Object.assign(
  {},
  ...Object.values(kinds).map(({answers}) => answers),
  keHuAnswers,
  yeWuAnswers,
);
