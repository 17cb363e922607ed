import {View} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {TLBottomToolBar} from '@/ui/bars/TLBottomToolBar';
import {TLButtonSolid} from '@/ui/buttons/TLButtonSolid';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import type {ColorScheme} from '@/ui/theme/themeColors';

type Button = {title: string; disabled?: boolean; onPress: () => void};

type StepBarProps = {
  /** To the step before, or to the camera. */
  back?: Button | false;
  /** What the step is for. */
  actions?: ((Button & {colorScheme?: ColorScheme}) | false)[];
};

/** The ways on and back, below a step. Without any there is no bar. */
export function StepBar({back, actions = []}: StepBarProps) {
  const shown = actions.filter((action) => action !== false);
  if (!back && !shown.length) return null;
  return (
    <TLBottomToolBar>
      <View style={{flex: 1, flexDirection: 'row', gap: DEFAULT_MARGIN}}>
        {back && <TLButtonSubtle {...back} colorScheme="muted" containerStyle={share} />}
        {shown.map((action) => (
          <TLButtonSolid key={action.title} {...action} containerStyle={share} />
        ))}
      </View>
    </TLBottomToolBar>
  );
}

const share = {flex: 1};
