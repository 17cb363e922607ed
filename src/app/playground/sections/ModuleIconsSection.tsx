/*
 * Draws the icon of each code in moduleIcons at two widths, with the module's name below. The
 * codes come from the keys of moduleIcons, so an icon added there appears here without a change.
 */
import {Text, View} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {moduleIcons} from '@/icons/moduleIcons';
import {TLModuleIcon} from '@/icons/TLModuleIcon';
import {moduleName} from '@/modules/moduleGroups';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/** As on the workbench, and as in lists. */
const widths = [48, 30];

/**
 * A cell takes 25% of the width, which makes four in a row. Aligning to flex-end puts the 48 and
 * 30 wide icons on one baseline.
 */
export function ModuleIconsSection() {
  const {colors, fontSizes} = useAppTheme();
  return (
    <View style={{flexDirection: 'row', flexWrap: 'wrap', rowGap: DEFAULT_MARGIN}}>
      {Object.keys(moduleIcons).map((code) => (
        <View key={code} style={{width: '25%', alignItems: 'center', gap: DEFAULT_SPACE}}>
          <View style={{flexDirection: 'row', alignItems: 'flex-end', gap: DEFAULT_SPACE / 2}}>
            {widths.map((width) => (
              <TLModuleIcon key={width} moduleCode={code} width={width} />
            ))}
          </View>
          <Text style={{fontSize: fontSizes['2xs'], textAlign: 'center', color: colors.SecondaryLabelColor}}>
            {moduleName(code)}
          </Text>
        </View>
      ))}
    </View>
  );
}
