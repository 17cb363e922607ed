import {useState, type ReactNode} from 'react';
import {Platform, Pressable, StyleSheet, View, type ViewStyle} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLSeparatorLine} from '@/ui/lines/TLSeparatorLine';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {FormItemContext} from './formItem';
import {letThrough} from './letThrough';
import {TLFormItemClearButton} from './TLFormItemClearButton';
import {TLFormItemRightIcon} from './TLFormItemRightIcon';

type TLFormItemListItemContainerProps = {
  /** What a screen reader calls the item. */
  name?: string;
  paddingTop?: number;
  canDelete?: boolean;
  canPress?: boolean;
  onPress?: () => void;
  onPressClear?: () => void;
  children: ReactNode;
};

/** Browsers would lay out all items, each time the form shows again: so they leave out those that are out of sight. */
const laidOutInSight = Platform.select({
  web: {contentVisibility: 'auto', containIntrinsicSize: 'auto 110px'} as ViewStyle,
});

/**
 * One item of a list in a form. It takes the press behind its content, not around it: a screen reader could not reach
 * a switch or a picture inside a button. So texts in it must let the finger through (`pointerEvents: 'none'`).
 */
export function TLFormItemListItemContainer({
  name,
  paddingTop = 0,
  canDelete = true,
  canPress = true,
  onPress,
  onPressClear = () => {},
  children,
}: TLFormItemListItemContainerProps) {
  const {t} = useTranslation('components');
  const {colors} = useAppTheme();
  const [isPressed, setIsPressed] = useState(false);
  const title = name || t('form_item_list_item_heading.none');
  return (
    <View
      style={[
        laidOutInSight,
        {flexDirection: 'row', backgroundColor: colors.SecondaryGroupedBackgroundColor},
      ]}
    >
      {canPress && (
        <Pressable
          role="button"
          accessibilityLabel={title}
          onPress={onPress}
          onPressIn={() => setIsPressed(true)}
          onPressOut={() => setIsPressed(false)}
          style={StyleSheet.absoluteFill}
        />
      )}
      <View
        style={[
          letThrough,
          {
            flex: 1,
            paddingTop,
            paddingBottom: DEFAULT_MARGIN,
            paddingLeft: DEFAULT_MARGIN,
            opacity: isPressed ? 0.5 : 1,
          },
        ]}
      >
        {children}
      </View>
      {canDelete ? (
        <FormItemContext value={{title}}>
          <TLFormItemClearButton paddingLeft={DEFAULT_MARGIN} onPress={onPressClear} />
        </FormItemContext>
      ) : canPress ? (
        <View style={{justifyContent: 'center', pointerEvents: 'none'}}>
          <TLFormItemRightIcon paddingLeft={DEFAULT_MARGIN} />
        </View>
      ) : (
        <View style={{width: DEFAULT_MARGIN}} />
      )}
      <TLSeparatorLine />
    </View>
  );
}
