import {appScreenTextsEnUS} from './screens/app';
import {documentCreationTextsEnUS} from './screens/documentCreation';
import {pickerAndPriceBookTextsEnUS} from './screens/pickersAndPriceBooks';
import {documentScreenTextsEnUS} from './screens/documentScreens';
import {workbenchTextsEnUS} from './screens/workbench';
import {taskTextsEnUS} from './screens/tasks';
import {deliveryTextsEnUS} from './screens/deliveries';

export const ScreensDictionaryEnUS = [
  () => appScreenTextsEnUS,
  () => documentCreationTextsEnUS,
  () => pickerAndPriceBookTextsEnUS,
  () => documentScreenTextsEnUS,
  () => workbenchTextsEnUS,
  () => taskTextsEnUS,
  () => deliveryTextsEnUS,
] as const;
