import {useState} from 'react';
import {View} from 'react-native';
import {DateUtils} from '@/core/dates/DateUtils';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {RoleSummary} from '@/home/summaries/RoleSummary';
import {TLButtonSolid} from '@/ui/buttons/TLButtonSolid';
import {useAppTheme} from '@/ui/theme/useAppTheme';

const roles = 'LB XSFZR XSY SCFZR SCY'.split(' ');

/** The summaries of several roles, which the home screen shows one at a time. */
export function SummariesSection() {
  const {colors} = useAppTheme();
  const [timestamp, setTimestamp] = useState(() => DateUtils.createTimestamp());
  return (
    <View style={{gap: DEFAULT_MARGIN}}>
      {roles.map((code) => (
        <View
          key={code}
          style={{
            marginHorizontal: -DEFAULT_MARGIN,
            paddingVertical: DEFAULT_MARGIN,
            backgroundColor: colors.NavigationBarBackgroundColor,
          }}
        >
          <RoleSummary role={{code}} timestamp={timestamp} />
        </View>
      ))}
      <TLButtonSolid title="Refresh" onPress={() => setTimestamp(DateUtils.createTimestamp())} />
    </View>
  );
}
