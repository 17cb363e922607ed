import {appScreenTextsZhCN} from './screens/app';
import {documentCreationTextsZhCN} from './screens/documentCreation';
import {pickerAndPriceBookTextsZhCN} from './screens/pickersAndPriceBooks';
import {documentScreenTextsZhCN} from './screens/documentScreens';
import {workbenchTextsZhCN} from './screens/workbench';
import {taskTextsZhCN} from './screens/tasks';
import {deliveryTextsZhCN} from './screens/deliveries';

export const ScreensDictionaryZhCN = [
  () => appScreenTextsZhCN,
  () => documentCreationTextsZhCN,
  () => pickerAndPriceBookTextsZhCN,
  () => documentScreenTextsZhCN,
  () => workbenchTextsZhCN,
  () => taskTextsZhCN,
  () => deliveryTextsZhCN,
] as const;
