import type {QueryKey} from '@tanstack/react-query';
import {DateUtils} from '@/core/dates/DateUtils';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import type {CustomerType} from '@/customers/Customer';
import {pickParty} from '@/customers/select/pickParty';
import {CreateNumberedDocument} from '@/documents/creation/CreateNumberedDocument';
import {pickDocuments, pickValue} from '@/documents/creation/creationSteps';
import {creationWizard, type StepView} from '@/documents/creation/creationWizard';
import type {DocumentList} from '@/documents/lists/DocumentList';
import {CaiGouTuiHuoListXZTZ} from '../picking/CaiGouTuiHuoListSingleTallySet';
import {WaiXieListXZTZ} from '../picking/WaiXiePickerListSingleTallySet';
import {YeWuListXZTZD} from '../picking/YeWuListSingleTallySet';
import {getAdjustSubject, type AdjustSubject} from './adjustSubjects';
import {AdjustTypePickerXZTZD} from './adjustTypePickers';
import {
  caiGouTuiHuoDanModelToTiaoZhangDanItemFormValuesModel,
  waiXieDanModelToTiaoZhangDanItemFormValuesModel,
  yeWuDanModelToTiaoZhangDanItemFormValuesModel,
  type AdjustmentLine,
} from './tiaoZhangDanItemConverters';
import type {AdjustmentFormValues} from './tiaoZhangDanValues';
import {tiaoZhangForm, tiaoZhangOperations} from './tiaoZhangOperations';

/** New adjustments: today, of bills that the user has ticked. */
export class CreateTiaoZhangDan extends CreateNumberedDocument<AdjustmentFormValues> {
  override documentName = t('business:document_list.tiao_zhang_dan.title');
  protected override codeRuleKey = 'ADJUST_BILL' as const;
  protected override examineModuleCode = 'TZGL' as const;
  protected override examineName = t('business:document_list.tiao_zhang_dan.examine');
  protected override form = tiaoZhangForm;
  protected override operations = tiaoZhangOperations;

  protected override async getDefaultValues(): Promise<AdjustmentFormValues> {
    return {
      adjustDate: DateUtils.getNowDate(),
      ...RequestParamsUtils.getDefaultDepartmentParams(),
      ...RequestParamsUtils.getDefaultManagerParams(),
    };
  }
}

export const CreateTiaoZhangDanScreen = creationWizard(() => {
  const creater = new CreateTiaoZhangDan();

  const pickBills = <Bill extends {tallySetId?: number}>(
    getList: (queryKey: QueryKey, partyId?: number, partyName?: string) => DocumentList<Bill>,
    toLine: (bill: Bill) => AdjustmentLine,
  ) =>
    pickDocuments(
      (queryKey) => {
        const {customerId, customerName} = creater.initialFormValues;
        return getList(queryKey, customerId, customerName);
      },
      (bills) => creater.fill({items: bills.map(toLine), tallySetId: bills[0]?.tallySetId}),
    );

  const pickPurchases = (billType: 'BUY' | 'BACK') =>
    pickBills(
      (queryKey, providerId, providerName) =>
        new CaiGouTuiHuoListXZTZ(queryKey, billType, {providerId, providerName}),
      caiGouTuiHuoDanModelToTiaoZhangDanItemFormValuesModel,
    );

  /** Whose bills are adjusted, and where they are ticked. */
  const families = {
    COLLECT: {
      party: 'CLIENT',
      bills: pickBills(
        (queryKey, estId, estName) => new YeWuListXZTZD(queryKey, {estId, estName}),
        yeWuDanModelToTiaoZhangDanItemFormValuesModel,
      ),
    },
    PAY: {party: 'PROVIDER', bills: pickPurchases('BUY')},
    PUR_BACK: {party: 'PROVIDER', bills: pickPurchases('BACK')},
    COO: {
      party: 'COOPERATOR',
      bills: pickBills(
        (queryKey, cooperatorId, cooperatorName) =>
          new WaiXieListXZTZ(queryKey, {cooperatorId, cooperatorName}),
        waiXieDanModelToTiaoZhangDanItemFormValuesModel,
      ),
    },
  } satisfies Record<AdjustSubject, {party: CustomerType; bills: StepView}>;

  return {
    title: t('screens:create_tiaozhangdan.title'),
    creater,
    labels: textsBelow('screens:create_tiaozhangdan.steps'),
    steps: (form) => {
      const {party, bills} = families[getAdjustSubject(creater.initialFormValues.adjustType) ?? 'COLLECT'];
      return {
        select_type: pickValue(
          () => new AdjustTypePickerXZTZD(),
          ({value, label}) => creater.fill({adjustType: String(value), adjustTypeName: label}),
        ),
        select_unit: pickParty(party, ({id, customerName}) => creater.fill({customerId: id, customerName})),
        select_document: bills,
        confirm_info: form,
      };
    },
  };
});
