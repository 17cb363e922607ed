import {useState} from 'react';
import {Text, View} from 'react-native';
import {DateUtils} from '@/core/dates/DateUtils';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {SectionTitleRow} from '@/ui/headers/SectionTitleRow';
import {TLSectionHeader} from '@/ui/headers/TLSectionHeader';
import {TLSectionHeaderDate} from '@/ui/headers/TLSectionHeaderDate';
import {useAppTheme} from '@/ui/theme/useAppTheme';

const longTitle = 'Installation orders of my departments 我的部门的全部安装单及完成情况';

export function HeadersSection() {
  const {colors} = useAppTheme();
  const [params, setParams] = useState<Record<string, unknown>>(DateUtils.dateFlagToTimeInterval('today'));
  const [presses, setPresses] = useState(0);
  const press = () => setPresses(presses + 1);
  const dates = {params, onParamsChange: (fields: object) => setParams({...params, ...fields})};
  return (
    <View
      style={{marginHorizontal: -DEFAULT_MARGIN, backgroundColor: colors.SecondaryGroupedBackgroundColor}}
    >
      <TLSectionHeaderDate {...dates} title="配送任务" dateFlags={['yesterday', 'today', 'tomorrow']} />
      <TLSectionHeaderDate
        {...dates}
        title="Delivery tasks of the team"
        titleIconName="question"
        dateFlags={['unlimited', 'today', 'this_week', 'this_month']}
        onPress={press}
      />
      <TLSectionHeaderDate
        {...dates}
        title="With the time"
        dateFormat="YYYY-MM-DD HH:mm"
        dateFlags={['today']}
      />
      <Text style={{padding: DEFAULT_MARGIN, color: colors.SecondaryLabelColor}}>
        {JSON.stringify(params)}
      </Text>

      <TLSectionHeader title="Title" />
      <TLSectionHeader title={`Pressed ${presses} times`} titleIconName="question" onPress={press} />
      <TLSectionHeader
        title={longTitle}
        titleIconName="reload"
        renderMoreItem={() => <TLButtonSubtle size="sm" title="Edit" onPress={press} />}
        onPress={press}
      />

      <SectionTitleRow title="Group" bgColor={colors.GroupedBackgroundColor} />
      <SectionTitleRow title={longTitle} />
      <SectionTitleRow bgColor={colors.GroupedBackgroundColor} />
    </View>
  );
}
