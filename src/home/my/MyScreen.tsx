import {useState, type ComponentType} from 'react';
import {Pressable, ScrollView, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {appInfo} from '@/core/appInfo';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {settings} from '@/core/settings';
import {leaveLogin} from '@/core/state/logout';
import {OperationService} from '@/core/state/OperationService';
import {useRegisteredOutput} from '@/core/state/registeredOutput';
import {useCurrentTLSettingQuery, type TLSettingEventType} from '@/core/state/TLSettings';
import {useTallySet} from '@/core/state/TLTallySetService';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {TLModuleService} from '@/modules/TLModuleService';
import {
  AccountIcon,
  BarCodeScanIcon,
  BookEditOutlineIcon,
  BookSearchOutlineIcon,
  CustomerServiceIcon,
  InformationIcon,
  SchoolIcon,
  SettingsIcon,
  ShieldAccountIcon,
  WarehouseIcon,
} from '@/ui/icons/AppIcons';
import type {IconProps} from '@/ui/icons/createIcon';
import {TLDefaultListFooter} from '@/ui/lists/TLDefaultListFooter';
import {askToOpenLink} from '@/ui/modals/openLink';
import {TLActionSheetModalConfirm} from '@/ui/modals/TLActionSheetModalConfirm';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {DEFAULT_OPTION_ITEM_HEIGHT, TLOptionItem, TLOptionItemRightIcon} from '@/ui/rows/TLOptionItem';
import {baseColor} from '@/ui/theme/baseColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {getCurrentOutputPerson} from './getCurrentOutputPerson';
import {TLMyScreenHeader} from './TLMyScreenHeader';

/** The user's own page: their defaults, the settings and the way out. */
export function MyScreen() {
  const {t} = useTranslation('screens');
  const {colors} = useAppTheme();
  const {left, right} = useSafeAreaInsets();
  const navigation = useAppNavigation();
  const overlay = useLoadingModal();
  const tallySets = useTallySet();
  const outputMode = useRegisteredOutput();

  const openCourse = () =>
    askToOpenLink(overlay, settings.managementCourseURL, t('my.jump_tip'), t('my.need_open_in_browser'));

  return (
    <View style={{flex: 1, backgroundColor: colors.GroupedBackgroundColor}}>
      <TLMyScreenHeader />
      <ScrollView style={{marginLeft: left, marginRight: right}}>
        <Row
          title={t('my.default_query_tallyset')}
          desc={DocumentContentUtils.getTallySetsInfo(tallySets)}
          Icon={BookSearchOutlineIcon}
          color="blue"
          onPress={() => navigation.navigate('EditQueryTallyset')}
        />
        <SettingRow
          eventType="BILL_TALLY_SET"
          title={t('my.default_bill_tallyset')}
          Icon={BookEditOutlineIcon}
          color="indigo"
        />
        <SettingRow
          eventType="COLLECTION_PAYMENT_ACCOUNT"
          title={t('my.default_collection_account')}
          Icon={ShieldAccountIcon}
          color="amber"
          canResetToZero
          isShown={TLModuleService.hasZhangWuModules()}
        />
        <SettingRow
          eventType="SCAN_CODE_WAREHOUSE"
          title={t('my.default_scan_warehouse')}
          Icon={WarehouseIcon}
          color="emerald"
          canResetToZero
        />
        <Row
          title={t('my.registered_output_method')}
          desc={outputMode?.name ?? t('my.unset')}
          Icon={BarCodeScanIcon}
          color="violet"
          onPress={() => navigation.navigate('RegisteredOutputSetting')}
        />
        <SettingRow
          eventType="OUTPUT_PERSON"
          title={t('my.default_output_person')}
          Icon={AccountIcon}
          color="cyan"
          isShown={OperationService.hasOperation('SET_OPS')}
        />
        <View style={{height: DEFAULT_MARGIN}} />
        <Row
          title={t('my.settings')}
          Icon={SettingsIcon}
          color="blueGray"
          onPress={() => navigation.navigate('CommonSetting')}
        />
        <Row title={t('my.management_course')} Icon={SchoolIcon} color="rose" onPress={openCourse} />
        <Row
          title={t('my.customer_service')}
          Icon={CustomerServiceIcon}
          color="teal"
          onPress={() => navigation.navigate('CustomerService')}
        />
        <Row
          title={t('my.about')}
          desc={appInfo.version}
          Icon={InformationIcon}
          color="lightBlue"
          onPress={() => navigation.navigate('About')}
        />
        <LogoutButton />
        <TLDefaultListFooter />
      </ScrollView>
      <TLLoadingModal controller={overlay} />
    </View>
  );
}

type Look = {title: string; Icon: ComponentType<IconProps>; color: keyof typeof baseColor};
type RowProps = Look & {desc?: string; onPress: () => void};

function Row({Icon, color, ...row}: RowProps) {
  const {fontSizes} = useAppTheme();
  return (
    <TLOptionItem
      {...row}
      leftIcon={() => <Icon size={fontSizes['2xl']} color={baseColor[color][500]} />}
      rightIcon={TLOptionItemRightIcon}
    />
  );
}

type SettingRowProps = Look & {eventType: TLSettingEventType; canResetToZero?: boolean; isShown?: boolean};

/** One of the defaults that the server keeps. The screen that it opens writes the new one into the same query. */
function SettingRow({eventType, canResetToZero, isShown = true, ...look}: SettingRowProps) {
  const {t} = useTranslation('screens');
  const navigation = useAppNavigation();
  const query = useCurrentTLSettingQuery(eventType);
  if (!isShown) return null;
  const current = eventType === 'OUTPUT_PERSON' ? getCurrentOutputPerson(query) : query.data;
  const open = () =>
    navigation.navigate('TarselSetting', {
      eventType,
      initialValue: current,
      title: look.title,
      canResetToZero,
    });
  return <Row {...look} desc={(current?.value && current.label) || t('my.unset')} onPress={open} />;
}

function LogoutButton() {
  const {t} = useTranslation('screens');
  const {colors, fontSizes} = useAppTheme();
  const [isAsking, setIsAsking] = useState(false);
  return (
    <>
      <Pressable
        role="button"
        onPress={() => setIsAsking(true)}
        style={({pressed}) => ({
          minHeight: DEFAULT_OPTION_ITEM_HEIGHT,
          marginTop: DEFAULT_MARGIN,
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: colors.SecondaryGroupedBackgroundColor,
          opacity: pressed ? 0.5 : 1,
        })}
      >
        <Text style={{fontSize: fontSizes.md, color: colors.LabelColor}}>{t('my.logout')}</Text>
      </Pressable>
      <TLActionSheetModalConfirm
        visible={isAsking}
        title={t('my.logout_confirm')}
        onRequestClose={setIsAsking}
        onPressConfirm={leaveLogin}
      />
    </>
  );
}
