import {defineRoutes, mergeRoutes} from '@/core/navigation/routes';
import {customerRoutes, type CustomerRoutes} from '@/customers/routes';
import {deliveryRoutes, type DeliveryRoutes} from '@/delivery/routes';
import {documentRoutes, type DocumentRoutes} from '@/documents/routes';
import {financeRoutes, type FinanceRoutes} from '@/finance/routes';
import {formRoutes, type FormRoutes} from '@/forms/routes';
import {homeRoutes, type HomeRoutes} from '@/home/routes';
import {installationRoutes, type InstallationRoutes} from '@/installation/routes';
import {orderRoutes, type OrderRoutes} from '@/orders/routes';
import {outputRoutes, type OutputRoutes} from '@/output/routes';
import {productionRoutes, type ProductionRoutes} from '@/production/routes';
import {purchasingRoutes, type PurchasingRoutes} from '@/purchasing/routes';
import {reportRoutes, type ReportRoutes} from '@/reports/routes';
import {warehouseRoutes, type WarehouseRoutes} from '@/warehouse/routes';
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
  OrderRoutes &
  ProductionRoutes &
  OutputRoutes &
  DeliveryRoutes &
  InstallationRoutes &
  CustomerRoutes &
  WarehouseRoutes &
  PurchasingRoutes &
  FinanceRoutes &
  ReportRoutes &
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
  orderRoutes,
  productionRoutes,
  outputRoutes,
  deliveryRoutes,
  installationRoutes,
  customerRoutes,
  warehouseRoutes,
  purchasingRoutes,
  financeRoutes,
  reportRoutes,
  homeRoutes,
  playgroundRoutes,
);
