import type {ReactNode} from 'react';
import {Text} from 'react-native';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {useScreenCallbackData} from '@/core/query/useScreenCallbackData';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {StringUtils} from '@/core/util/StringUtils';
import {useTranslation} from '@/i18n/useTranslation';
import {getSetupPersons, getSetupPersonParams} from '@/forms/staffers/peopleWithShares';
import type {SetupPerson} from '@/forms/staffers/peopleWithShares';
import {LowPressable} from '@/ui/buttons/LowPressable';
import {EditIcon} from '@/ui/icons/AppIcons';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {useChangeDocument} from '../../operations/useChangeDocument';
import {createDocumentDetail} from '../documentDetails';
import type {DetailItemOf, SetupPersonOrder} from '../GenericDetail';
import {isManager} from '../removeEmptyItemAndSections';
import type {DetailRowSpace} from './DetailRow';
import {TitledRow} from './TitledRow';

type TLGenericDetailSetupPersonProps = Omit<DetailItemOf<'setupPerson'>, 'type'> & DetailRowSpace;

/** The installers of an installation order. Its manager changes them here. */
export function TLGenericDetailSetupPerson({
  data: order,
  paddingTop = DEFAULT_MARGIN,
  ...space
}: TLGenericDetailSetupPersonProps) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const canEdit = isManager(order);
  const text = (
    <Text
      style={{
        fontSize: fontSizes.md,
        color: order.setupNameStr ? colors.LabelColor : colors.SecondaryLabelColor,
      }}
    >
      {order.setupNameStr || t('generic_detail_setup_person.not_set')} {canEdit && <EditIcon />}
    </Text>
  );
  const title = `${t('generic_detail_setup_person.setup_person_label')}：`;
  return (
    <TitledRow title={title} paddingTop={paddingTop} {...space}>
      {canEdit ? <EditInstallers order={order}>{text}</EditInstallers> : text}
    </TitledRow>
  );
}

function EditInstallers({order, children}: {order: SetupPersonOrder; children: ReactNode}) {
  const {t} = useTranslation('components');
  const navigation = useAppNavigation();
  const {overlay, changeDocument} = useChangeDocument();
  const {setupIdStr, setupNameStr} = order;
  const queryKey = ['TLGenericDetailSetupPerson', order.documentKey];
  const installers = getSetupPersons(setupIdStr, setupNameStr);
  const title = t('generic_detail_setup_person.setup_person');

  const updateSetupPerson = (people: SetupPerson[]) => {
    const changes = findChange(installers, people);
    changeDocument({
      target: {documentKey: '', ...order},
      type: 'update',
      values: changes,
      needsCurrent: true, // the server takes the whole plan of the order
      send: (_, current) =>
        createHTTPTask(ServerEndpoints.saveOrUpdateAnZhuangLimited, toPlan({...current, ...changes})),
      changes,
      detail: createDocumentDetail('SETU_BILL'),
      then: () => {}, // the order stays open
      loading: t('generic_detail_setup_person.updating'),
      success: t('generic_detail_setup_person.update_success'),
      fail: t('generic_detail_setup_person.update_fail'),
    });
  };
  useScreenCallbackData(queryKey, updateSetupPerson);
  return (
    <>
      <LowPressable
        beside={0}
        role="button"
        accessibilityLabel={StringUtils.join(' ', title, setupNameStr)}
        onPress={() =>
          navigation.navigate('StafferAndRatioPicker', {
            queryKey,
            initialData: installers,
            title,
            allowMultiSelect: true,
          })
        }
        style={({pressed}) => ({opacity: pressed ? 0.5 : 1})}
      >
        {children}
      </LowPressable>
      <TLLoadingModal controller={overlay} />
    </>
  );
}

/** Confirmed without a change, the server's own texts stay: they may say more than can be read from them. */
function findChange(before: SetupPerson[], people: SetupPerson[]) {
  const chosen = getSetupPersonParams(people);
  return chosen.setupIdStr === getSetupPersonParams(before).setupIdStr ? {} : chosen;
}

function toPlan(order: SetupPersonOrder) {
  const {id, planStar, planDate, managerId, managerName, cost, remark, setupIdStr, setupNameStr} = order;
  return {id, planStar, planDate, managerId, managerName, cost, remark, setupIdStr, setupNameStr};
}
