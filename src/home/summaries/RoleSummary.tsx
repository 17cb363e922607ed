import {View} from 'react-native';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import type {Role} from '@/core/state/LoginData';
import {useMyDepartment} from '@/core/state/TLMyDepartmentService';
import {useTallySet} from '@/core/state/TLTallySetService';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {useLanguage} from '@/i18n/Localization';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {DepartmentSwitch} from './DepartmentSwitch';
import {HomeScreenTextAndSwitch} from './HomeScreenTextAndSwitch';
import {roleSummaries} from './roleSummaries';
import {AchievementFigures, OutputFigures, useLabelLook} from './SummaryFigures';

type RoleSummaryProps = {
  role?: Role;
  /** When the home screen was last refreshed: another time asks for the figures again. */
  timestamp: string;
};

/** The top of the home screen: the figures of the active role, and the department and tally sets that they cover. */
export function RoleSummary({role, timestamp}: RoleSummaryProps) {
  if (!role || !Object.hasOwn(roleSummaries, role.code)) return null;
  return <Summary key={role.code} roleCode={role.code} timestamp={timestamp} />;
}

function Summary({roleCode, timestamp}: {roleCode: string; timestamp: string}) {
  useLanguage(); // the texts are in the current one
  const navigation = useAppNavigation();
  const chosen = useMyDepartment();
  const tallyset = DocumentContentUtils.getTallySetsInfo(useTallySet());
  const summary = roleSummaries[roleCode]?.({department: chosen?.label || '--', tallyset});
  const labelLook = useLabelLook([summary?.output, summary?.achievement]);
  if (!summary) return null;
  const {output, achievement, isRounded, department, tallySets, Footer} = summary;
  const figures = {roleCode, timestamp, isRounded, labelLook};
  return (
    <View style={{marginHorizontal: DEFAULT_MARGIN, marginBottom: DEFAULT_SPACE}}>
      <View style={{gap: DEFAULT_SPACE}}>
        {output && <OutputFigures {...figures} pair={output} departmentId={department && chosen?.value} />}
        {achievement && <AchievementFigures {...figures} pair={achievement} />}
      </View>
      {department && <DepartmentSwitch {...department} owner={`RoleSummary${roleCode}`} />}
      {tallySets && (
        <HomeScreenTextAndSwitch value={tallySets} onPress={() => navigation.navigate('EditQueryTallyset')} />
      )}
      {Footer && <Footer />}
    </View>
  );
}
