import {ScrollView, Text, useWindowDimensions} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useAppTheme} from '../theme/useAppTheme';

export function useModalBodyMaxHeight() {
  return Math.floor(useWindowDimensions().height * 0.5);
}

export function TLModalDefaultBody({content}: {content?: string}) {
  const {colors, fontSizes} = useAppTheme();
  return (
    <ScrollView
      style={{flexGrow: 0, maxHeight: useModalBodyMaxHeight()}}
      contentContainerStyle={{padding: DEFAULT_MARGIN}}
    >
      <Text style={{fontSize: fontSizes.md, color: colors.LabelColor}}>{content}</Text>
    </ScrollView>
  );
}
