import {readdirSync} from 'node:fs';
import {join} from 'node:path';
import type {Route} from '@/core/navigation/routes';
import {registerKinds} from './kinds';
import {appRoutes} from './routes';

test('the screens of every room can be opened', () => {
  const source = join(__dirname, '..');
  const files = readdirSync(source, {recursive: true, encoding: 'utf8'})
    .filter((file) => file.endsWith('/routes.ts'))
    .filter((file) => file !== 'app/login/routes.ts'); // these come before all others, by themselves
  const exported = files.flatMap((file) => Object.values<unknown>(jest.requireActual(join(source, file))));
  const brought = exported.filter((one): one is Route[] => Array.isArray(one)).flat();
  expect(brought.length).toBeGreaterThan(100);
  expect(brought.filter((route) => !appRoutes.includes(route))).toEqual([]);
});

test('every room introduces itself, and tells each thing once', () => {
  expect(registerKinds).not.toThrow();
});
