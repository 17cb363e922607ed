import {defineRoutes, mergeRoutes} from '@/core/navigation/routes';
import {customerRoutes, type CustomerRoutes} from '@/customers/routes';
import {documentRoutes, type DocumentRoutes} from '@/documents/routes';
import {formRoutes, type FormRoutes} from '@/forms/routes';
import {orderRoutes, type OrderRoutes} from '@/orders/routes';
import {warehouseRoutes, type WarehouseRoutes} from '@/warehouse/routes';
import {homeRoutes, type HomeRoutes} from '@/home/routes';
import {accountRoutes, type AccountRoutes} from './account/routes';
import {afterLoginRoutes, infoRoutes, type AfterLoginRoutes, type InfoRoutes} from './info/routes';
import type {LoginRoutes} from './login/routes';
import {MainBottomTabNavigator} from './navigators/MainBottomTabNavigator';
import {photoRoutes, type PhotoRoutes} from './photos/routes';
import {playgroundRoutes, type PlaygroundRoutes} from './playground/routes';
import {settingRoutes, type SettingRoutes} from './settings/routes';

type TabRoutes = {MainBottomTabNavigator: undefined};
const tabRoutes = defineRoutes<TabRoutes>({MainBottomTabNavigator: () => MainBottomTabNavigator});

/** Every route of the app with its parameters, so that any screen can open any other by its name. */
export type AllRoutes = LoginRoutes &
  InfoRoutes &
  AfterLoginRoutes &
  AccountRoutes &
  SettingRoutes &
  PhotoRoutes &
  TabRoutes &
  FormRoutes &
  DocumentRoutes &
  CustomerRoutes &
  OrderRoutes &
  WarehouseRoutes &
  HomeRoutes &
  PlaygroundRoutes;

/** The guest list: each room brings its routes. The tabs come first: the app opens there. */
export const appRoutes = mergeRoutes(
  tabRoutes,
  infoRoutes,
  afterLoginRoutes,
  accountRoutes,
  settingRoutes,
  photoRoutes,
  formRoutes,
  documentRoutes,
  customerRoutes,
  orderRoutes,
  warehouseRoutes,
  homeRoutes,
  playgroundRoutes,
);
