import type {ComponentProps} from 'react';
import {View} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {TLFormItemRow} from '../rows/TLFormItemRow';

/** The shell of a row of pictures: they come nearer to its edges than texts. */
export function TLFormItemImagesRow({children, ...row}: ComponentProps<typeof TLFormItemRow>) {
  return (
    <TLFormItemRow {...row} titleOnTop>
      <View
        style={{
          flex: 1,
          margin: -DEFAULT_MARGIN,
          marginTop: row.title ? 0 : DEFAULT_SPACE - DEFAULT_MARGIN,
        }}
      >
        {children}
      </View>
    </TLFormItemRow>
  );
}
