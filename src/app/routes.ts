import {defineRoutes, mergeRoutes} from '@/core/navigation/routes';
import {documentRoutes, type DocumentRoutes} from '@/documents/routes';
import {formRoutes, type FormRoutes} from '@/forms/routes';
import {infoRoutes, type InfoRoutes} from './info/routes';
import type {LoginRoutes} from './login/routes';
import {MainBottomTabNavigator} from './navigators/MainBottomTabNavigator';
import {laterRoutes, type LaterRoutes} from './later/routes';
import {playgroundRoutes, type PlaygroundRoutes} from './playground/routes';

type TabRoutes = {MainBottomTabNavigator: undefined};
const tabRoutes = defineRoutes<TabRoutes>({MainBottomTabNavigator: () => MainBottomTabNavigator});

/** Every route of the app with its parameters, so that any screen can open any other by its name. */
export type AllRoutes = LoginRoutes &
  InfoRoutes &
  TabRoutes &
  FormRoutes &
  DocumentRoutes &
  LaterRoutes &
  PlaygroundRoutes;

/** The guest list: each room brings its routes. The tabs come first: the app opens there. */
export const appRoutes = mergeRoutes(
  tabRoutes,
  infoRoutes,
  formRoutes,
  documentRoutes,
  laterRoutes,
  playgroundRoutes,
);
