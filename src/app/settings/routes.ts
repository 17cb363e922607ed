import {defineRoutes} from '@/core/navigation/routes';
import {CommonSettingScreen} from './CommonSettingScreen';
import {DarkModeSettingScreen} from './DarkModeSettingScreen';
import {EditHomeScreen} from './EditHomeScreen';
import {RegisteredOutputSettingScreen} from './RegisteredOutputSettingScreen';
import {SetFavoriteModuleScreen} from './SetFavoriteModuleScreen';
import {TarselSettingScreen, type TarselSettingScreenParams} from './TarselSettingScreen';
import type {SetFavoriteModuleType} from './TLSetFavoriteModuleHelper';

export type SettingRoutes = {
  CommonSetting: undefined;
  DarkModeSetting: undefined;
  TarselSetting: TarselSettingScreenParams;
  RegisteredOutputSetting: undefined;
  EditHome: undefined;
  SetFavoriteModule: {type: SetFavoriteModuleType};
};

export const settingRoutes = defineRoutes<SettingRoutes>({
  CommonSetting: () => CommonSettingScreen,
  DarkModeSetting: () => DarkModeSettingScreen,
  TarselSetting: () => TarselSettingScreen,
  RegisteredOutputSetting: () => RegisteredOutputSettingScreen,
  EditHome: () => EditHomeScreen,
  SetFavoriteModule: () => SetFavoriteModuleScreen,
});
