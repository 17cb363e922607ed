import {memo, useState} from 'react';
import {TLRoleService} from '@/core/state/TLRoleService';
import {DocumentListContainer} from '@/documents/lists/DocumentListContainer';
import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {Module} from '@/modules/Module';
import {moduleName} from '@/modules/moduleGroups';
import {TLModuleService} from '@/modules/TLModuleService';
import {notAvailable} from '@/modules/useNotAvailable';
import {TLNoData} from '@/ui/lists/TLNoData';
import {DaiShenHeSummaryScreen} from '../toExamine/DaiShenHeSummaryScreen';
import {getCounter} from './counters';
import {TLNoRequestParamsAlart} from './TLNoRequestParamsAlart';

/** The documents that one counter has counted. Its list is made when the tab is first shown. */
export const InterestTab = memo(function InterestTab({moduleCode}: {moduleCode: string}) {
  const [module] = useState(() => TLModuleService.getModule(moduleCode, TLRoleService.activeRole?.code));
  const [list] = useState(() => (module instanceof DocumentManageModule ? openList(module) : undefined));
  if (moduleCode === 'DSH') return <DaiShenHeSummaryScreen />;
  if (list) return <DocumentListContainer {...list} />;
  // A module without a class of its own is one that this version of the app doesn't know.
  if (module?.constructor === Module) return <TLNoData message={notAvailable(moduleName(moduleCode))} />;
  return <TLNoRequestParamsAlart />;
});

function openList(module: DocumentManageModule) {
  const documentList = module.getDocumentList();
  const {eventType} = getCounter(module.code) ?? {};
  // Where the list has an `eventType` of its own, that one counts.
  const initialParams = {...(eventType && {eventType}), ...documentList.getListDefaultParams()};
  return {documentList, initialParams};
}
