import {View} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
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
  // Three buttons share the width by their titles, which would be of different sizes otherwise.
  const isFull = shown.length > 1;
  const look = {
    size: isFull ? ('sm' as const) : undefined,
    containerStyle: isFull ? {flexGrow: 1, flexShrink: 1, minHeight: TOUCH_TARGET} : {flex: 1},
    // On a narrow phone they take two lines.
    titleProps: isFull ? {numberOfLines: 2, style: {textAlign: 'center' as const}} : undefined,
  };
  return (
    <TLBottomToolBar>
      <View style={{flex: 1, flexDirection: 'row', gap: isFull ? DEFAULT_SPACE : DEFAULT_MARGIN}}>
        {back && <TLButtonSubtle {...back} {...look} colorScheme="muted" />}
        {shown.map((action) => (
          <TLButtonSolid key={action.title} {...action} {...look} />
        ))}
      </View>
    </TLBottomToolBar>
  );
}
