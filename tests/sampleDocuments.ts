/** What the sample company has, for tests that need a document of a certain kind. */
export {workCenters} from '../sample-server/company/catalogue';
export {modulesOfRole, roleCodes} from '../sample-server/company/modules';
export {privilegesOf} from '../sample-server/company/privileges';
export {anZhuang} from '../sample-server/documents/anZhuang';
export {caiGou} from '../sample-server/documents/caiGou';
export type {Fields} from '../sample-server/documents/KindData';
export {kinds} from '../sample-server/documents/kinds';
export {songHuo} from '../sample-server/documents/songHuo';
export {yeWu} from '../sample-server/documents/yeWu';
