import {View} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {TLButtonOutline} from '@/ui/buttons/TLButtonOutline';
import {TLButtonSolid} from '@/ui/buttons/TLButtonSolid';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';

export function ButtonsSection() {
  return (
    <View style={{gap: DEFAULT_MARGIN}}>
      {[TLButtonSolid, TLButtonSubtle, TLButtonOutline].map((Button, place) => (
        <Button key={place} title="Save" onPress={() => {}} />
      ))}
    </View>
  );
}
