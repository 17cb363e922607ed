import type {ComponentType} from 'react';
import {Pressable, Text, View} from 'react-native';
import {DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import type {FormContext} from '@/forms/FormField';
import {useWiderSides} from '@/forms/useWiderSides';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {LoginValues} from './LoginForm';

type LoginLinkProps = {
  context: FormContext<Partial<LoginValues>>;
  title: string;
  Icon?: ComponentType<{size: number; color: string}>;
  onPress: () => void;
  /** What a user hears who has not agreed to the privacy policy. */
  refusal: {title: string; desc: string};
};

/** A link at the right edge of the login form. Without agreement to the privacy policy it only says so. */
export function LoginLink({context, title, Icon, onPress, refusal}: LoginLinkProps) {
  const {colors, fontSizes} = useAppTheme();
  const overlay = useLoadingModal();
  const hasRefused = context.formValues.checkboxes?.isCheckPrivacyAgreement === false;
  return (
    <View style={{paddingHorizontal: useWiderSides()}}>
      <Pressable
        role="button"
        onPress={hasRefused ? () => overlay.showFail(refusal.title, refusal.desc) : onPress}
        style={({pressed}) => ({
          alignSelf: 'flex-end',
          flexDirection: 'row',
          alignItems: 'center',
          gap: DEFAULT_SPACE,
          minHeight: TOUCH_TARGET,
          opacity: pressed ? 0.5 : 1,
        })}
      >
        {Icon && <Icon size={fontSizes.md} color={colors.SecondaryLabelColor} />}
        <Text
          style={{
            fontSize: fontSizes.sm,
            color: colors.SecondaryLabelColor,
            textDecorationLine: Icon ? 'none' : 'underline',
          }}
        >
          {title}
        </Text>
      </Pressable>
      <TLLoadingModal controller={overlay} />
    </View>
  );
}
