import {useContext} from 'react';
import type {ViewStyle} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {TLErrorMessage} from '@/ui/TLErrorMessage';
import {FirstErrorContext} from '../FormArea';
import {FormItemContext} from './formItem';

type TLFormItemErrorViewProps = {
  error?: string;
  /** Replaces the margins and the round corners. */
  containerStyle?: ViewStyle;
};

const withinRow = {
  marginHorizontal: DEFAULT_MARGIN,
  marginBottom: DEFAULT_SPACE,
  borderRadius: BORDER_RADIUS_SM,
};

/** The error line of a row. Without a message it takes no room. */
export function TLFormItemErrorView({error, containerStyle = withinRow}: TLFormItemErrorViewProps) {
  return (
    <TLErrorMessage
      ref={useContext(FirstErrorContext)}
      id={useContext(FormItemContext).errorId}
      error={error}
      containerStyle={containerStyle}
    />
  );
}
