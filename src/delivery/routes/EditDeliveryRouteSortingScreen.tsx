import {useQueryClient} from '@tanstack/react-query';
import {useState} from 'react';
import {Text, useWindowDimensions, View} from 'react-native';
import type {ScreenProps} from '@/core/navigation/routes';
import {useCloseScreen} from '@/core/navigation/useCloseScreen';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {writeOnce} from '@/core/net/OneWrite';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLBottomToolBar} from '@/ui/bars/TLBottomToolBar';
import {TLButtonSolid} from '@/ui/buttons/TLButtonSolid';
import {FittingText} from '@/ui/FittingText';
import {SectionTitleRow} from '@/ui/headers/SectionTitleRow';
import {DraggableList, type MoveActions} from '@/ui/lists/DraggableList';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {TLScreen} from '@/ui/TLScreen';
import type {DeliveryRoutes} from '../routes';
import type {DeliveryPoint} from './DeliveryRouteData';
import {PointView} from './PointView';

/** Puts the stops of a running route into another order. They stand as they are driven to. */
export function EditDeliveryRouteSortingScreen({
  route,
}: ScreenProps<DeliveryRoutes, 'EditDeliveryRouteSorting'>) {
  const {queryKey, deliveryRouteData} = route.params;
  const {t} = useTranslation('screens');
  const {fontSizes} = useAppTheme();
  const {fontScale} = useWindowDimensions();
  const overlay = useLoadingModal();
  const client = useQueryClient();
  const close = useCloseScreen();
  const [stops, setStops] = useState(deliveryRouteData.lists ?? []);

  const move = (from: number, to: number) => {
    const moved = [...stops];
    moved.splice(to, 0, ...moved.splice(from, 1));
    setStops(moved);
  };

  const save = () => {
    const body = {
      routeId: deliveryRouteData.routeId,
      items: stops.map(({items}, place) => ({
        billIdStr: (items ?? []).map(({id}) => id).join(':'),
        sequenceCode: place + 1,
      })),
    };
    runWithOverlay(overlay, {
      loading: t('edit_delivery_route_sorting.saving'),
      run: async () => {
        await writeOnce(
          () => createHTTPTask(ServerEndpoints.deliveryRouteChangeOrder, body, 'post', []).promise,
        );
        client.setQueryData(queryKey, stops); // the route hears of it also where the user has left meanwhile
      },
      success: t('edit_delivery_route_sorting.save_success'),
      fail: t('edit_delivery_route_sorting.save_fail'),
      then: close,
    });
  };

  const textHeight = 1.4 * (fontSizes.lg + fontSizes.md) * Math.max(fontScale, 1);
  return (
    <TLScreen title={t('edit_delivery_route_sorting.title')} overlay={overlay}>
      <DraggableList
        items={stops}
        keyOf={({id}) => `${id}`}
        rowHeight={Math.ceil(textHeight + 3 * DEFAULT_MARGIN)}
        onMove={move}
        header={<SectionTitleRow title={t('edit_delivery_route_sorting.drag_hint')} />}
        renderRow={(stop, isDragged, moveActions) => (
          <StopRow stop={stop} isDragged={isDragged} moveActions={moveActions} />
        )}
      />
      <TLBottomToolBar>
        <TLButtonSolid
          title={t('edit_delivery_route_sorting.save')}
          containerStyle={{flex: 1}}
          onPress={save}
        />
      </TLBottomToolBar>
    </TLScreen>
  );
}

type StopRowProps = {stop: DeliveryPoint; isDragged: boolean; moveActions: MoveActions};

/** Shows the number that the stop had before the sorting, wherever it is dragged. */
function StopRow({stop: {orderNum, customerName, address}, isDragged, moveActions}: StopRowProps) {
  const {colors, fontSizes} = useAppTheme();
  return (
    <View
      {...moveActions}
      accessible
      style={{
        flex: 1,
        flexDirection: 'row',
        alignItems: 'center',
        gap: DEFAULT_MARGIN,
        marginHorizontal: DEFAULT_MARGIN,
        marginBottom: DEFAULT_MARGIN,
        paddingHorizontal: DEFAULT_MARGIN,
        borderRadius: BORDER_RADIUS_SM,
        backgroundColor: colors.SecondaryGroupedBackgroundColor,
        opacity: isDragged ? 0.5 : 1,
      }}
    >
      <PointView value={`${orderNum ?? ''}`} />
      <View style={{flex: 1}}>
        <FittingText style={{fontSize: fontSizes.lg, fontWeight: 'bold', color: colors.LabelColor}}>
          {customerName}
        </FittingText>
        <Text numberOfLines={1} style={{fontSize: fontSizes.md, color: colors.SecondaryLabelColor}}>
          {address}
        </Text>
      </View>
    </View>
  );
}
