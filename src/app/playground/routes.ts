/*
 * Makes the playground a route that takes no parameters.
 */
import {defineRoutes} from '@/core/navigation/routes';
import {PlaygroundScreen} from './PlaygroundScreen';

export type PlaygroundRoutes = {Playground: undefined};

/**
 * For the browser the bundler resolves the import to the `.web` file, elsewhere to the empty
 * screen.
 */
export const playgroundRoutes = defineRoutes<PlaygroundRoutes>({Playground: () => PlaygroundScreen});
