import {readdirSync} from 'node:fs';
import {join} from 'node:path';
import type {Route} from '@/core/navigation/routes';
import {registerKinds} from './kinds';
import {appRoutes} from './routes';

/** The list that is tested, and the screens before the login, which have a navigator of their own. */
const others = ['app/routes.ts', 'app/login/routes.ts'];

/** What the rooms bring, looked for in their files. */
function findRoutes() {
  const source = join(__dirname, '..');
  return readdirSync(source, {recursive: true, encoding: 'utf8'})
    .filter((file) => file.endsWith('/routes.ts') && !others.includes(file))
    .flatMap((file) => Object.values<unknown>(jest.requireActual(join(source, file))))
    .filter((exported): exported is Route[] => Array.isArray(exported))
    .flat();
}

const namesOf = (routes: Route[]) => routes.map(({name}) => name).sort();

test('the app opens at its tabs, and has the screens of every room', () => {
  const [tabs, ...screens] = appRoutes;
  expect(tabs?.name).toBe('MainBottomTabNavigator');
  expect(namesOf(screens)).toEqual(namesOf(findRoutes()));
});

test('every room introduces itself, and tells each thing once', () => {
  expect(registerKinds).not.toThrow();
});
