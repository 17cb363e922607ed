import {dayjs} from '@/core/dates/dayjs';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {t} from '@/i18n/translate';
import {creationFromDocument} from '@/documents/creation/creationFromDocument';
import {CreateNumberedDocument} from '@/documents/creation/CreateNumberedDocument';
import {YeWuDetail} from '@/orders/yeWu/YeWuDetail';
import type {InstallationRoutes} from '../routes';
import {newAnZhuangOperations} from './anZhuangOperations';
import {yeWuDanModelToAnZhuangDanFormValuesModel, type InstallationFormValues} from './anZhuangDanValues';
import {anZhuangForm} from './editAnZhuangDan';
import {YeWuListXZAZD} from './YeWuListXZAZD';

/** New installations: dispatched now, for an hour of tomorrow. */
export class CreateAnZhuangDan extends CreateNumberedDocument<InstallationFormValues> {
  override documentName = t('business:document_titles.installation_order');
  protected override codeRuleKey = 'SETU_BILL' as const;
  protected override examineModuleCode = 'AZGL' as const;
  protected override form = anZhuangForm;
  protected override operations = newAnZhuangOperations;

  protected override async getDefaultValues(): Promise<InstallationFormValues> {
    const now = dayjs();
    const hour = now.add(1, 'day').startOf('hour');
    return {
      operType: 'NEW',
      billDate: now.format(TIME),
      planStar: hour.format(TIME),
      planDate: hour.endOf('hour').format(TIME),
      ...RequestParamsUtils.getDefaultDepartmentParams(),
    };
  }
}

const TIME = 'YYYY-MM-DD HH:mm';

export const CreateAnZhuangDanScreen = creationFromDocument(
  ({bindedBusinessBill}: InstallationRoutes['CreateAnZhuangDan']) => ({
    title: t('screens:create_an_zhuang_dan.title'),
    labels: {
      source: t('screens:create_an_zhuang_dan.steps.select_business'),
      form: t('screens:create_an_zhuang_dan.steps.confirm_info'),
    },
    creater: new CreateAnZhuangDan(),
    source: bindedBusinessBill,
    getList: () => new YeWuListXZAZD(),
    detail: new YeWuDetail(),
    toValues: yeWuDanModelToAnZhuangDanFormValuesModel,
    nothingLeft: ({billCode}) => t('screens:create_an_zhuang_dan.errors.no_installation_items', {billCode}),
  }),
);
