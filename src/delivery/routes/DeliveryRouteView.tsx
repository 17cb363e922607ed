import {useState} from 'react';
import {Text} from 'react-native';
import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {OneWrite, outcomeOf} from '@/core/net/OneWrite';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {HTTPTask} from '@/core/net/SimpleHTTPService';
import {useScreenCallbackData} from '@/core/query/useScreenCallbackData';
import {TLCustomDataService} from '@/core/state/TLCustomDataService';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {toggleItem} from '@/core/util/toggleItem';
import {useLatest} from '@/core/util/useLatest';
import {useTranslation} from '@/i18n/useTranslation';
import {CheckCircleOIcon, PackageIcon} from '@/ui/icons/AppIcons';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {CompleteRouteView} from './CompleteRouteView';
import {CreateRouteSectionHeader} from './CreateRouteSectionHeader';
import {DeliveryBillView} from './DeliveryBillView';
import type {
  CreateDeliveryRouteParams,
  DeliveryRouteData,
  DeliveryRouteTask,
  DeliveryRouteTaskParams,
} from './DeliveryRouteData';
import {RouteList} from './RouteList';
import {RouteSectionHeader} from './RouteSectionHeader';
import {
  AddToRouteSection,
  CompleteRouteItem,
  CompleteRouteSection,
  CreateRouteSection,
  DeliveryBillItem,
  RouteSection,
  type DeliveryRouteEditableData,
  type DeliveryRouteListItem,
  type DeliveryRouteListSection,
} from './routeSections';
import {getDeliveryRouteTask, useDeliveryRouteTaskData} from './useRouteSections';
import {useStopActions} from './useStopActions';

type Change = {
  request: () => HTTPTask<unknown>;
  /** For what can be begun again by opening the screen once more. */
  write?: OneWrite;
  /** Whether the running route, read after a lost answer, shows that the server has done it. */
  isDone: (running: DeliveryRouteTask['doingRoute']) => boolean | undefined;
  loading: string;
  success: string;
  fail: string;
};

/** The deliveries of one area on one day: the route that is driven, or the choice of what the next one takes along. */
export function DeliveryRouteView({initialParams}: {initialParams: DeliveryRouteTaskParams}) {
  const {t} = useTranslation('components');
  const open = useOpenScreen();
  const overlay = useLoadingModal();
  const route = useDeliveryRouteTaskData(initialParams);
  const {sections, refresh} = route;
  const [ownWrite] = useState(() => new OneWrite());
  const {actions, mapChooser} = useStopActions(overlay);
  const {draft, changeDraft} = useDraft(sections);
  const running = sections.find((section) => section instanceof RouteSection)?.route;

  const queryKey = ['DeliveryRouteView', 'EditSorting'];
  useScreenCallbackData(queryKey, refresh);

  /** The list is loaded anew only once it is done: until then the selection stays. */
  const change = ({request, write = ownWrite, isDone, ...words}: Change) => {
    const look = async () => outcomeOf(isDone((await getDeliveryRouteTask(initialParams)).doingRoute));
    runWithOverlay(overlay, {
      ...words,
      run: () => write.send(() => request().promise, look).then(refresh),
    });
  };

  const generate = () => {
    if (!draft) return;
    const {selectedDeliverBill, createDeliveryRouteParams} = draft;
    const body = {
      loginType: 'OLD',
      areaId: initialParams.deliverAreaId,
      deliDate: initialParams.startDate,
      deliDateExt: initialParams.deliverDateExt,
      items: selectedDeliverBill.map(({data}) => `${data.id}`),
      ...createDeliveryRouteParams,
    };
    change({
      request: () => {
        const task = createHTTPTask(ServerEndpoints.deliveryRouteGenerate, body);
        void task.promise.then(() => rememberParams(createDeliveryRouteParams)).catch(() => {});
        return task;
      },
      write: OneWrite.of(`plan ${JSON.stringify(initialParams)}`),
      isDone: Boolean,
      loading: t('delivery_route.generating_route'),
      success: t('delivery_route.generate_route_success'),
      fail: t('delivery_route.generate_route_fail'),
    });
  };

  const cancel = ({routeId: id}: DeliveryRouteData) =>
    overlay.showDialog(undefined, t('delivery_route.cancel_route_confirm'), () =>
      change({
        request: () => createHTTPTask(ServerEndpoints.deliveryRouteCancel, {id}),
        isDone: (now) => now?.routeId !== id,
        loading: t('delivery_route.canceling_route'),
        success: t('delivery_route.cancel_route_success'),
        fail: t('delivery_route.cancel_route_fail'),
      }),
    );

  const add = ({data}: DeliveryBillItem) =>
    change({
      request: () =>
        createHTTPTask(ServerEndpoints.deliveryRouteAddItem, {id: running?.routeId, items: [`${data.id}`]}),
      isDone: (now) => now?.lists?.some(({items}) => items?.some(({id}) => id === data.id)),
      loading: t('delivery_route.adding_to_route'),
      success: t('delivery_route.add_to_route_success'),
      fail: t('delivery_route.add_to_route_fail'),
    });

  const toggle = (item: DeliveryBillItem) =>
    changeDraft({
      selectedDeliverBill: toggleItem(draft?.selectedDeliverBill ?? [], item, (one, other) => one === other),
    });
  const latest = useLatest({toggle, add});

  const renderSectionHeader = (section: DeliveryRouteListSection) => {
    const count = section.data.length;
    if (section instanceof CreateRouteSection) {
      if (!draft) return null;
      return (
        <CreateRouteSectionHeader
          section={section}
          editableData={draft}
          onChange={changeDraft}
          onPressGenerate={generate}
          onPressMapInfo={() =>
            overlay.showMessage(
              t('delivery_route.smart_planning_title'),
              t('delivery_route.smart_planning_desc'),
            )
          }
        />
      );
    }
    if (section instanceof RouteSection) {
      return (
        <RouteSectionHeader
          section={section}
          onPressEdit={() => open('EditDeliveryRouteSorting', {queryKey, deliveryRouteData: section.route})}
          onPressCancel={() => cancel(section.route)}
          onPressSorting={route.flip}
        />
      );
    }
    if (section instanceof CompleteRouteSection) {
      return (
        <SingleTitleSectionHeader icon="check" title={t('delivery_route.completed_routes_count', {count})} />
      );
    }
    const title =
      section instanceof AddToRouteSection
        ? t('delivery_route.unjoined_routes_count', {count})
        : t('delivery_route.invalid_routes_count', {count});
    return <SingleTitleSectionHeader icon="package" title={title} />;
  };

  const renderRow = (item: DeliveryRouteListItem, section: DeliveryRouteListSection) => {
    if (item instanceof CompleteRouteItem) {
      return (
        <CompleteRouteView
          route={item.data}
          onPress={({id = 0}) => open('DeliveryRouteDetail', {routeId: id, initialParams})}
        />
      );
    }
    if (!(item instanceof DeliveryBillItem)) return null;
    if (section instanceof CreateRouteSection) {
      return (
        <DeliveryBillView
          item={item}
          selectable
          isSelected={draft?.selectedDeliverBill.includes(item)}
          onPress={() => latest.current.toggle(item)}
        />
      );
    }
    return (
      <DeliveryBillView
        item={item}
        onPress={() => actions.showBill(item.data)}
        onPressAdd={section instanceof AddToRouteSection ? () => latest.current.add(item) : undefined}
      />
    );
  };

  return (
    <>
      <RouteList
        route={route}
        params={initialParams}
        actions={actions}
        renderSectionHeader={renderSectionHeader}
        renderRow={renderRow}
      />
      {mapChooser}
      <TLLoadingModal controller={overlay} />
    </>
  );
}

/** The new route that the user puts together. It begins anew with each load. */
function useDraft(sections: DeliveryRouteListSection[]) {
  const section = sections.find((one) => one instanceof CreateRouteSection);
  const [edited, setEdited] = useState<{section: CreateRouteSection; draft: DeliveryRouteEditableData}>();
  const draft = edited && edited.section === section ? edited.draft : section?.initialEditableData;
  const changeDraft = (changes: Partial<DeliveryRouteEditableData>) => {
    if (section && draft) setEdited({section, draft: {...draft, ...changes}});
  };
  return {draft, changeDraft};
}

/** The next route begins with them. */
async function rememberParams({deliAddrId, tactics}: CreateDeliveryRouteParams) {
  const {customData} = TLCustomDataService;
  if (!customData) return;
  await TLCustomDataService.setCustomData({
    ...customData,
    preferenceStartPointId: deliAddrId,
    preferenceTactics: tactics,
  });
}

const sectionIcons = {package: PackageIcon, check: CheckCircleOIcon};

function SingleTitleSectionHeader({title, icon}: {title: string; icon: keyof typeof sectionIcons}) {
  const {colors, fontSizes} = useAppTheme();
  const Icon = sectionIcons[icon];
  return (
    <Text
      role="heading"
      style={{
        padding: DEFAULT_MARGIN,
        fontSize: fontSizes.lg,
        fontWeight: 'bold',
        color: colors.SecondaryLabelColor,
        backgroundColor: colors.GroupedBackgroundColor,
      }}
    >
      <Icon /> {title}
    </Text>
  );
}
