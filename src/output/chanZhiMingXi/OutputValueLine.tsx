import {useState} from 'react';
import {Text} from 'react-native';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {DEFAULT_SPACE} from '@/core/util/layout';
import {NumberUtils} from '@/core/util/NumberUtils';
import {beforeValue} from '@/documents/cards/CardValue';
import {LowPressable} from '@/ui/buttons/LowPressable';
import {QuestionCircleOIcon} from '@/ui/icons/AppIcons';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';

export type OutputValue = {
  title: string;
  value?: number;
  /** What was multiplied, such as `[1000, 0.5, '30%']`; one that is not set is 0. Companies can choose not to show it. */
  factors: (number | string | undefined)[];
  /** Tells in words what the factors are. */
  help: {title: string; text: string};
};

type OutputValueLineProps = OutputValue & {
  /** What else there is to say, behind it. */
  note?: string;
};

/** What somebody has earned, and how it comes about. A press explains it. */
export function OutputValueLine({title, value, factors, help, note}: OutputValueLineProps) {
  const {colors, fontSizes} = useAppTheme();
  const overlay = useLoadingModal();
  const [isExplained, setIsExplained] = useState(false); // few cards ever need a window of their own
  const formula =
    SystemConfigService.data?.appOvCount === 'Y' && `${factors.map((factor) => factor ?? 0).join('x')}=`;
  const explain = () => {
    setIsExplained(true);
    overlay.showMessage(help.title, help.text);
  };
  return (
    <>
      <LowPressable
        role="button"
        onPress={explain}
        style={({pressed}) => ({marginTop: DEFAULT_SPACE, opacity: pressed ? 0.5 : 1})}
      >
        <Text style={{fontSize: fontSizes.md, color: colors.SecondaryLabelColor}}>
          {beforeValue(title)}
          {formula}
          <Text style={{color: colorSchemeToColor('primary', 500)}}>
            {NumberUtils.toString(value ?? 0)}
          </Text>{' '}
          <QuestionCircleOIcon size={fontSizes.md} color={colors.SecondaryLabelColor} />
          {note && `  ${note}`}
        </Text>
      </LowPressable>
      {isExplained && <TLLoadingModal controller={overlay} />}
    </>
  );
}
