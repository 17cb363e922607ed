import {TLSwitch} from '@/ui/inputs/TLSwitch';
import {TitleDescRow} from '@/ui/rows/TitleDescRow';

type CommonSettingItemSwitchProps = {title: string; desc: string; value: boolean; onChange: () => void};

/** A setting that is on or off. */
export function CommonSettingItemSwitch({title, desc, value, onChange}: CommonSettingItemSwitchProps) {
  return (
    <TitleDescRow title={title} desc={desc}>
      <TLSwitch accessibilityLabel={title} value={value} onValueChange={onChange} />
    </TitleDescRow>
  );
}
