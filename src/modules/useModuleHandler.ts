import {useCallback} from 'react';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {moduleName} from '@/modules/moduleGroups';
import {DocumentManageModule} from './DocumentManageModule';
import {HomeChartModule, HomeRankListModule} from './HomeChartModule';
import type {Module} from './Module';
import {getModuleOpener, type ModuleOpener} from './registerModules';
import {ScanQRCodeModule} from './ScanQRCodeModule';
import {useNotAvailable} from './useNotAvailable';

/** Opens what a pressed module stands for: its list, scanner, chart or form. */
export function useModuleHandler() {
  const navigation = useAppNavigation();
  const sayNotAvailable = useNotAvailable();
  return useCallback(
    (module: Module) => {
      if (!navigation.isFocused()) return; // the second tap of two: the screen is open
      const open = getOpener(module);
      if (open) return open(navigation, module);
      sayNotAvailable(moduleName(module.code));
    },
    [navigation, sayNotAvailable],
  );
}

function getOpener(module: Module): ModuleOpener | undefined {
  if (module instanceof DocumentManageModule)
    return (navigation) => navigation.navigate('DocumentList', {documentList: module.getDocumentList()});
  if (module instanceof ScanQRCodeModule)
    return (navigation) => navigation.navigate('ScanQRCode', {handler: module.getQrCodeHandler()});
  if (module instanceof HomeRankListModule)
    return (navigation) => navigation.push('DocumentList', {documentList: module.getDocumentList()});
  if (module instanceof HomeChartModule)
    return (navigation) => navigation.navigate('HomeChart', {moduleCode: module.code});
  return getModuleOpener(module.code);
}
