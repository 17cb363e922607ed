import type {ModuleRecord} from '../../src/core/state/LoginData';

/** The function modules of the server and which of them each role holds. */

type Groups = Record<string, string>;

/** Group roots and their modules on the surfaces that show groups: 2 workbench, 5 create and scan, 3 chart list. */
const surfaces: Record<number, Groups> = {
  2: {
    KHYW: 'WDKH KHGL GHKH JGSC BJGL WDBJD YWGL WDYWD WHGL WDSHD AZGL WDAZD GZT_AZRWGH AZWGTLB',
    ZZ: 'YZZDYWD RWGL SCRYZXGL WDRW LLGL WDLLD CJLLSH',
    WWGL: 'WXSGL YWXDYWD WXGL WXSHGL WXFK',
    JHGL: 'GYSGL CGDGL THGL CGMXB CGHZB CGFK',
    GCGL: 'RKGL CKGL DBGL PDGL KCCX CJLLCK',
    ZWGL: 'SKGL QTSLGL KPGL FKGL FYGL WDFYD TZGL ZZQKGL ZJJRGL ZJJCGL',
    JXGL: 'CZGL WDCZD',
    QTGL: 'YWDGDLS DJZFLS',
  },
  5: {
    SM: 'SMKG SMCXJD SMWG SMDJCL SMSH SMQS SMSK AZSMPZ AZSMWG',
    XZ_KHYW: 'XZKH XZBJD XZYWD XZSWD XZAZD',
    XZ_ZZ: 'XZLL',
    XZ_WX: 'XZWXS XZWXD XZWXSHD',
    XZ_CG: 'XZGYS XZCGD XZTHD',
    XZ_KC: 'XZRKD XZCKD XZDBD XZPDD',
    XZ_ZW: 'XZSKD XZQTSKD XZKPD XZFKD XZFYD XZTZD XZZZQKD XZZJJRD XZZJJCD',
    XZ_JX: 'XZCZ',
  },
  3: {
    YY: 'XSZB XSQS XMYYZB XMXSPH XSHKBB XMYYRBB XMYYHZB',
    YSYF: 'YSYFYE YSZLFB KHYSK YFZK',
    YG: 'YGCZPH YWDYJPH YGJFPH YGSCCZMXB YGSHCZMXB YGAZCZMXB',
    KH: 'KHLBXSZB KHXSPH KHHKPH KHYSPH KHYYHZB KHHKHZB',
    JX: 'SCRYCZTJB',
    ZJ: 'XJYH XJSZ FYZCGC',
    SC: 'SCRWKB SCRYZXKB SCRYCZPH WDRWKB',
    AZ: 'AZRWKB AZRYZXKB AZRYCZPH WDAZRW',
    BB_KC: 'CLKKB',
    SH: 'SHRWKB SHRW SHRYCZPH WDSHRW',
  },
};

/** Entries of the home screen, which stand in no group. */
const interests =
  'DSH CQWWG LSYJ GJTX CEDTX DTJH SCJJCQ AZJJCQ AZYCQ CQWSH WGWSH JJ WKG JTCH MTCH AZRWGH DYAQKC GYAQKC';

/** Charts, rankings and boards may stand on the home screen itself; any other module may be one of its quick apps. */
const charts = new Set(
  (
    'XSZB XSQS XMYYZB KHLBXSZB YSYFYE YSZLFB FYZCGC XJSZ SCRWKB SCRYZXKB WDRWKB SHRWKB WDSHRW SHRW AZRWKB WDAZRW ' +
    'AZRYZXKB CLKKB YWDYJPH YGJFPH YGCZPH SCRYCZPH SHRYCZPH AZRYCZPH KHYSPH KHXSPH KHHKPH XMXSPH'
  ).split(' '),
);

/** What a role holds: interests, then modules; a group's code stands for all of its modules. */
const roles: Record<string, [interests: string, modules: string]> = {
  LB: [
    'DSH CQWWG LSYJ GJTX CEDTX DTJH SCJJCQ AZJJCQ AZYCQ CQWSH WGWSH',
    // All but the details of the staff's output: they open only for the roles that do that work.
    Object.values(surfaces)
      .flatMap((groups) => Object.values(groups))
      .join(' ')
      .replace(/YG(SC|SH|AZ)CZMXB/g, ''),
  ],
  SCFZR: [
    'JJ WKG DTJH CQWWG SCJJCQ',
    'ZZ CJLLCK JXGL WDFYD SMKG SMCXJD SMWG SMDJCL XZ_ZZ XZ_JX XZFYD SCRYCZTJB YGSCCZMXB SCRWKB SCRYZXKB SCRYCZPH',
  ],
  SCY: ['', 'YZZDYWD WDRW WDLLD WDCZD SMKG SMCXJD SMWG SMDJCL XZLL XZCZ WDRWKB YGSCCZMXB'],
  SHFZR: ['JTCH MTCH CQWSH', 'WHGL WDFYD WDCZD SMSH SMQS XZSWD XZFYD XZCZ SHRWKB SHRW SHRYCZPH YGSHCZMXB'],
  SHY: ['', 'WDSHD WDCZD WDFYD SMSH SMQS SMSK XZCZ XZFYD WDSHRW YGSHCZMXB'],
  AZFZR: [
    'AZJJCQ AZYCQ',
    'AZGL WDAZD GZT_AZRWGH AZWGTLB WDLLD WDCZD WDFYD AZSMPZ AZSMWG XZAZD XZLL XZCZ XZFYD AZRWKB AZRYZXKB AZRYCZPH YGAZCZMXB',
  ],
  AZY: ['AZRWGH AZJJCQ', 'WDAZD GZT_AZRWGH WDCZD WDFYD AZSMPZ AZSMWG XZCZ XZFYD WDAZRW YGAZCZMXB'],
  CGY: ['DYAQKC GYAQKC', 'GCGL WDFYD XZ_KC XZFYD CLKKB'],
  XSFZR: [
    'DSH LSYJ GJTX CEDTX',
    'KHYW WDCZD WDFYD SMCXJD SMSK XZ_KHYW XZCZ XZFYD YWDGDLS YY YWDYJPH KH KHYSK',
  ],
  XSY: [
    'LSYJ GJTX CEDTX',
    'WDKH GHKH JGSC WDBJD WDYWD WDSHD WDAZD WDCZD WDFYD SMCXJD XZKH XZBJD XZYWD XZCZ XZFYD XSZB',
  ],
  GDY: [
    'DSH SCJJCQ CQWWG JTCH MTCH CQWSH AZJJCQ AZYCQ',
    'WDKH YWGL WHGL AZGL WXGL YWXDYWD WXSHGL WXSGL SMCXJD XZSWD XZAZD XZWXD XZWXSHD AZRWKB SHRWKB SHRW',
  ],
  CGZY: ['DYAQKC GYAQKC', 'WWGL JHGL KCCX WDFYD XZ_WX XZ_CG XZFYD YFZK'],
  CW: ['DSH CEDTX DYAQKC GYAQKC', 'ZWGL KCCX XZ_ZW KHYSK YFZK XJYH XSHKBB CGFK WXFK'],
};

export const roleCodes = Object.keys(roles);

/** The parent of the entries that stand alone and of the roots of groups. */
const NO_PARENT = -1;

/** Every module once. A module keeps its id in all roles, so that children find their root whichever role brings it. */
const catalogue: {id: number; pid: number; code: string; group: string; groupId: number}[] = [];

const add = (code: string, group: string, groupId: number, pid = NO_PARENT) =>
  catalogue.push({id: catalogue.length + 1, pid, code, group, groupId});

for (const code of interests.split(' ')) add(code, '', 1);
for (const [surface, groups] of Object.entries(surfaces)) {
  for (const [group, codes] of Object.entries(groups)) {
    const root = add(group, group, Number(surface));
    for (const code of codes.split(' ')) add(code, group, Number(surface), root);
  }
}

/** The module records of a role, each group's root before its modules. */
export function modulesOfRole(roleCode: string): ModuleRecord[] {
  const [interestCodes = '', moduleCodes = ''] = roles[roleCode] ?? [];
  const entries = new Set(interestCodes.split(' '));
  const modules = new Set(moduleCodes.split(' '));
  const held = catalogue.filter(({code, group, groupId, pid}) =>
    groupId === 1 ? entries.has(code) : pid !== NO_PARENT && (modules.has(code) || modules.has(group)),
  );
  const roots = new Set(held.map(({pid}) => pid));
  return catalogue
    .filter((entry) => roots.has(entry.id) || held.includes(entry))
    .map(({id, pid, code, groupId}, position) => ({
      id,
      pid,
      code,
      name: code,
      type: groupId === 1 ? 1 : 0,
      roleId: roleCodes.indexOf(roleCode) + 1,
      roleCode,
      groupId,
      enabled: 'Y',
      ishTop: 'N',
      ishApp: pid === NO_PARENT || charts.has(code) ? 'N' : 'Y',
      ishStat: charts.has(code) ? 'Y' : 'N',
      position,
    }));
}
