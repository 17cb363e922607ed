import type {NativeStackNavigationOptions, NativeStackNavigationProp} from '@react-navigation/native-stack';
import type {ReactNode} from 'react';
import type {AllRoutes} from '@/app/routes';

/** Opens any screen of the app by its name, with the parameters that the screen asks for. */
export type AppNavigation = NativeStackNavigationProp<AllRoutes>;

/** What the screen of a route receives; `Routes` are those of its own room. */
export type ScreenProps<Routes extends object, Name extends keyof Routes> = {
  navigation: AppNavigation;
  route: {key: string; name: Name; params: Routes[Name]};
};

type Screens<Routes extends object> = {
  [Name in keyof Routes]: () => (props: ScreenProps<Routes, Name>) => ReactNode;
};

/** One named screen of a navigator, evaluated when it is first opened. */
export type Route = {
  name: string;
  getComponent: () => (props: never) => ReactNode;
  options?: NativeStackNavigationOptions;
};

/**
 * The routes that a room brings: `{JianHuo: () => JianHuoScreen}`. They are functions so that start-up does not
 * grow with the number of screens.
 */
export function defineRoutes<Routes extends object>(
  screens: Screens<Routes>,
  options: {[Name in keyof Routes]?: NativeStackNavigationOptions} = {},
): Route[] {
  const names = Object.keys(screens) as (keyof Routes & string)[];
  return names.map((name) => ({name, getComponent: screens[name], options: options[name]}));
}

/** Two rooms can't bring the same name: one would hide the other. */
export function mergeRoutes(...rooms: Route[][]) {
  const routes = rooms.flat();
  const twice = routes.find(({name}, place) => routes.findIndex((other) => other.name === name) !== place);
  if (twice) throw new Error(`Two screens are called "${twice.name}"`);
  return routes;
}
