import {PixelRatio} from 'react-native';
import {DEFAULT_SPACE} from '@/core/util/layout';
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
  return (
    <TLButtonSubtle
      size="sm"
      height={height}
      {...button}
      containerStyle={[{height, flexShrink: 1, paddingHorizontal: DEFAULT_SPACE}, containerStyle]}
    />
  );
}
