/*
 * Registers the photo browser as a route that fades in, together with the type of its parameters.
 */
import {defineRoutes} from '@/core/navigation/routes';
import {PhotoBrowserScreen, type PhotoBrowserScreenParams} from './PhotoBrowserScreen';

export type PhotoRoutes = {PhotoBrowser: PhotoBrowserScreenParams};

export const photoRoutes = defineRoutes<PhotoRoutes>(
  {PhotoBrowser: () => PhotoBrowserScreen},
  {PhotoBrowser: {animation: 'fade'}},
);
