import {DateUtils} from '@/core/dates/DateUtils';
import type {TallySet} from '@/core/state/LoginData';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {t} from '@/i18n/translate';
import {creationScreen} from '@/documents/creation/CreateDocumentScreen';
import {CreateNumberedDocument} from '@/documents/creation/CreateNumberedDocument';
import {ChanZhiDanForm} from './ChanZhiDanForm';
import type {ChanZhiDanFormValues} from './chanZhiDanValues';
import {chanZhiForm, chanZhiOperations} from './chanZhiOperations';
import {getChanZhiDanFormParams} from './getChanZhiDanFormParams';

/** New output records: today, in the user's department. */
export class CreateChanZhiDan extends CreateNumberedDocument<ChanZhiDanFormValues> {
  override documentName = t('business:documents.production_value_sheet');
  override title =
    t('screens:create_document.title_prefix') + t('screens:create_document.chan_zhi_dan.title');
  protected override codeRuleKey = 'OV_BILL' as const;
  protected override examineModuleCode = 'CZGL' as const;
  protected override examineName = t('business:operations.review');
  protected override form = chanZhiForm;
  protected override operations = chanZhiOperations;

  private allTallySets?: TallySet[];

  protected override async getDefaultValues(): Promise<ChanZhiDanFormValues> {
    const [tallySet, allTallySets] = await Promise.all([
      RequestParamsUtils.getBillTallyParams(),
      // Also those that the user may not query: the work may have been for an order of any.
      SystemConfigService.data?.ovBusi === 'ALL' ? RequestParamsUtils.getAllValidQueryTallySet() : undefined,
    ]);
    this.allTallySets = allTallySets;
    return {...tallySet, outDate: DateUtils.getNowDate(), ...RequestParamsUtils.getDefaultDepartmentParams()};
  }

  override getDocumentForm(values: Partial<ChanZhiDanFormValues>) {
    return new ChanZhiDanForm(values, {...getChanZhiDanFormParams(), allTallySets: this.allTallySets});
  }
}

export const CreateChanZhiDanScreen = creationScreen(() => new CreateChanZhiDan());
