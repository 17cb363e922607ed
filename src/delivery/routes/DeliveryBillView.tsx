import {memo} from 'react';
import {View} from 'react-native';
import {DEFAULT_MARGIN, TOUCH_TARGET} from '@/core/util/layout';
import {textsBelow} from '@/i18n/textsBelow';
import {DocumentCard} from '@/documents/cards/DocumentCard';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {readableColor} from '@/ui/theme/readableColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {DeliveryBillItem} from './routeSections';

const text = textsBelow('components:delivery_bill_view');

type DeliveryBillViewProps = {
  item: DeliveryBillItem;
  /** While a route is put together. */
  selectable?: boolean;
  isSelected?: boolean;
  onPress: () => void;
  /** Adds it to the running route. */
  onPressAdd?: () => void;
};

/** A delivery that is not on a route. It keeps its first callbacks: they must read the latest state. */
export const DeliveryBillView = memo(
  function DeliveryBillView({item, selectable, isSelected, onPress, onPressAdd}: DeliveryBillViewProps) {
    const theme = useAppTheme();
    const {data, invalidReason} = item;
    return (
      <View>
        <DocumentCard
          isDimmed={false} // most are selected, and to be read
          itemProps={{
            item: {...data, documentKey: item.key},
            selectable,
            isSelected,
            pressable: true,
            onPress,
          }}
          content={{
            code: data.billCode,
            heading: data.customerName,
            rows: [
              {title: '', place: data},
              {title: text('remark'), desc: data.remark},
              invalidReason !== undefined && {
                desc: invalidReason,
                descColor: readableColor('danger', theme),
              },
            ],
          }}
        >
          {onPressAdd && <View style={{height: TOUCH_TARGET}} />}
        </DocumentCard>
        {onPressAdd && (
          // Over the card, not in it: a screen reader couldn't reach it there.
          <TLButtonSubtle
            size="sm"
            title={text('add_to_delivery_route')}
            onPress={onPressAdd}
            containerStyle={{position: 'absolute', right: 2 * DEFAULT_MARGIN, bottom: 2 * DEFAULT_MARGIN}}
          />
        )}
      </View>
    );
  },
  (before, now) => before.item === now.item && before.isSelected === now.isSelected,
);
