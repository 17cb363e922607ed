import {defineRoutes} from '@/core/navigation/routes';
import {LaterScreen} from './LaterScreen';

/** Screens that others open already and that don't exist yet. */
export type LaterRoutes = {
  EditUser: undefined;
  PhotoBrowser: {photos: string[]; initialIndex?: number; preventDownload?: boolean};
};

export const laterRoutes = defineRoutes<LaterRoutes>({
  EditUser: () => LaterScreen,
  PhotoBrowser: () => LaterScreen,
});
