import {PixelRatio} from 'react-native';
import {DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import type {TLButtonVariantProps} from '@/ui/buttons/createButtonVariant';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';

type TLDocumentOperationButtonProps = Pick<
  TLButtonVariantProps,
  | 'ref'
  | 'accessibilityLabel'
  | 'title'
  | 'titleProps'
  | 'colorScheme'
  | 'disabled'
  | 'containerStyle'
  | 'onPress'
  | 'children'
>;

/** It grows with the system's text size, as its title does. */
export const getDocumentOperationButtonHeight = () => Math.round(36 * PixelRatio.getFontScale());

/** The small button of an operation. In a row that is too narrow it shrinks, and its title with it. */
export function TLDocumentOperationButton({containerStyle, ...button}: TLDocumentOperationButtonProps) {
  const height = getDocumentOperationButtonHeight();
  const above = Math.max(0, (TOUCH_TARGET - height) / 2);
  const beside = DEFAULT_SPACE / 2; // up to where the next button begins
  return (
    <TLButtonSubtle
      size="sm"
      hitSlop={{top: above, bottom: above, left: beside, right: beside}}
      {...button}
      containerStyle={[{height, flexShrink: 1, paddingHorizontal: DEFAULT_SPACE}, containerStyle]}
    />
  );
}
