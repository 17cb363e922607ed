import type {Params} from '@/core/net/SimpleHTTPService';
import {TLRoleService} from '@/core/state/TLRoleService';
import {StringUtils} from '@/core/util/StringUtils';
import {lookUpText, t} from '@/i18n/translate';
import {createDocumentDetail, getDocumentDetialWithDocumentType} from '@/documents/details/documentDetails';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {DropDownMenuConfig, DropDownMenuItem} from '@/documents/filters/DropDownMenuConfig';
import type {DocumentList} from '@/documents/lists/DocumentList';
import {DocumentListClickHandler, type ClickContext} from '@/documents/lists/listConfigs';
import {FormFieldTallySet, FormFieldTimeIntervalLimited} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import type {FormField} from '@/forms/FormField';
import {ToastService} from '@/ui/toasts/ToastService';

/** What the reports share: how they are filtered, and what lies behind their rows. */

/** The filter of a report: its own rows, then the tally sets. */
export class ReportFilterForm extends Form {
  constructor(private readonly getOwnFields: () => FormField[]) {
    super();
  }

  getFields() {
    return [...this.getOwnFields(), new FormFieldTallySet()];
  }
}

/** How cards write money; nothing where the server leaves it out. */
export const toAmount = (amount?: number) => StringUtils.amountToString(amount);

/** The days that a report covers. */
export const period = (title: string) => new FormFieldTimeIntervalLimited({title});

/** Goes down from a row to a further list about it, with the days and tally sets of the report. */
export class ListBehind<Row extends object> extends DocumentListClickHandler<Row> {
  constructor(private readonly createList: (row: Row, params: Params) => DocumentList | undefined) {
    super();
  }

  override handleClick({target, listRequestParams, navigation}: ClickContext<Row>) {
    const documentList = this.createList(target, getScope(listRequestParams));
    if (documentList) navigation.push('DocumentList', {documentList});
  }
}

/** What lists behind a report take over from it, also where it covers all days. */
export const getScope = ({tallySet, tallySetIds, startDate, endDate}: Params): Params => ({
  tallySet,
  tallySetIds,
  startDate,
  endDate,
});

type Source = {
  /** What the server calls its kind. */
  type: string;
  documentName?: string;
  /** Its id, where the row's own is another one. */
  id?: number;
  /** Whoever sees the report may see the document too. */
  isForAll?: boolean;
};

/** Opens the document that a row comes from. There is nothing to do to it there. */
export class DocumentBehind<Row extends object> extends DocumentListClickHandler<Row> {
  constructor(private readonly getSource: (row: DocumentRecord<Row>) => Source) {
    super();
  }

  override handleClick({target, navigation}: ClickContext<Row>) {
    const {type, documentName = '', isForAll, ...id} = this.getSource(target);
    const documentDetail = isForAll ? createDocumentDetail(type) : getDocumentDetialWithDocumentType(type);
    if (!documentDetail) {
      return ToastService.showError(t('components:document_list.no_permission_to_view', {documentName}));
    }
    const document = {...target, ...id};
    navigation.push('DocumentDetail', {documentName, documentDetail, document, operations: []});
  }
}

const salesRoles = ['XSFZR', 'XSY'];

/** In which of their roles the user looks at sales. */
export const getOwnSalesRoles = () => TLRoleService.allRoles.filter(({code}) => salesRoles.includes(code));

export const getActiveSalesRole = () => {
  const code = TLRoleService.activeRole?.code ?? '';
  return salesRoles.includes(code) ? code : undefined;
};

/** None for users without a part in sales. */
export function salesRoleDropDown(title: string, noLimit?: string) {
  const roles = getOwnSalesRoles();
  if (!roles.length) return [];
  return [
    new DropDownMenuConfig(title, [
      ...(noLimit ? [new DropDownMenuItem(noLimit, {roleType: undefined}, true)] : []),
      ...roles.map(
        ({code}) => new DropDownMenuItem(lookUpText(`system:role_name.${code}`), {roleType: code}),
      ),
    ]),
  ];
}
