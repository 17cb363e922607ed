import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {toText} from '@/core/util/recordValues';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {cardSection} from '@/documents/details/cardSection';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import type {BaseInfoItem} from '@/documents/details/GenericDetail';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import {linkManText} from '@/documents/details/rows/TLGenericDetailBaseInfo';
import type {Badge} from '@/documents/display/badges';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {Customer, CustomerContact} from './Customer';
import {getGenderName} from './customerNames';

const {Amount, BaseInfo, Date, Tags, TitleDesc} = GenericDetailItemUtils;
const text = textsBelow('business:customer');

/** All that is known of a customer, a supplier or an outsourcing supplier. */
export class CustomerDetail extends DocumentDetail<Customer> {
  protected override readonly endPoint = ServerEndpoints.KeHuDetail;

  protected override getQuery() {
    return {tallySetIds: RequestParamsUtils.getCurrentQueryTallySetParams().tallySetIds};
  }

  protected override getSections(customer: Customer) {
    const isClient = customer.estType === 'CLIENT';
    const advance = text(isClient ? 'advance_payment' : 'advance_to_supplier');
    // The record itself keeps this order: whoever gets it from here finds the main contact first.
    customer.contacts?.sort((one, other) => Number(isMain(other)) - Number(isMain(one)));
    return [
      cardSection([getHeader(customer)]),
      cardSection([Tags(customer.labelNameStr)]),
      cardSection([
        Date('edit', text('last_contact'), customer.lastCommunicateTime),
        Date('check', text('last_transaction'), customer.lastTransactionTime),
        Date('clock', text('first_transaction'), customer.firsBusiTime),
      ]),
      cardSection([Amount([{title: advance, amount: customer.imprestCost}])]),
      cardSection((customer.contacts ?? []).map(getContactRow)),
      cardSection([
        TitleDesc(text('phone'), customer.phone, {capability: 'call'}),
        TitleDesc('Email', customer.email, {capability: 'mailto'}),
        TitleDesc(text('website'), customer.webSite, {capability: 'browse'}),
        TitleDesc(text('area'), customer.areaName, {capability: 'copy'}),
        TitleDesc(text('postal_code'), customer.postcode, {capability: 'copy'}),
        TitleDesc(text('address'), customer.address, {capability: 'openInMapApp'}),
        TitleDesc(text('delivery_area'), customer.deliAreaName),
      ]),
      cardSection([
        TitleDesc(text('invoice_type'), customer.noteTypeName),
        TitleDesc(text('invoice_name'), customer.invoName, {capability: 'copy'}),
        TitleDesc(text('tax_id'), customer.invoCode, {capability: 'copy'}),
        TitleDesc(text('invoice_address_phone'), customer.invoAddr, {capability: 'copy'}),
        TitleDesc(text('bank_account'), customer.invoBankCode),
        TitleDesc(text('bank_name'), customer.invoBankName),
        TitleDesc(
          text('bank_account_1'),
          StringUtils.join(' ', customer.bankName1, customer.bankAccCode1, customer.bankAccName1),
        ),
        TitleDesc(
          text('bank_account_2'),
          StringUtils.join(' ', customer.bankName2, customer.bankAccCode2, customer.bankAccName2),
        ),
      ]),
      cardSection([
        TitleDesc(text('design_type'), customer.designType, {format: 'designType'}),
        TitleDesc(text('payment_method'), customer.payModeName),
        TitleDesc(text('settlement_account'), isClient ? getAccount(customer) : undefined),
        TitleDesc(text('business_source'), customer.intrName),
        TitleDesc(text('delivery_method'), customer.ladiType, {format: 'ladiType'}),
      ]),
      cardSection([TitleDesc(text('remarks'), customer.remark)]),
      cardSection([
        TitleDesc(text(isClient ? 'client_owner' : 'owner'), customer.managerName),
        TitleDesc(text('shared_with'), customer.shareStr),
        TitleDesc(text('superior_unit'), customer.superiorName),
        TitleDesc(text('account_set'), customer.tallySetName),
        TitleDesc(
          text('create_time'),
          DocumentContentUtils.nameWithDate(customer.createrName, customer.createTime),
        ),
      ]),
    ];
  }
}

/** Suppliers have the account over which they are paid here, customers theirs among the terms. */
function getHeader(customer: Customer): BaseInfoItem {
  const {estType, estTypeName, estLevelName, linkman, linkmanPhone, creditCost} = customer;
  return BaseInfo(
    customer.customerCode,
    customer.customerName,
    [{value: StringUtils.join('  ', estTypeName, estLevelName)}, linkManText(linkman, linkmanPhone)],
    [getStatusBadge(customer)],
    [
      {
        title: `${text('settlement_account')}：`,
        desc: estType === 'CLIENT' ? undefined : getAccount(customer),
      },
      {
        title: text('credit_limit'),
        desc: creditCost ? StringUtils.amountToString(creditCost) : undefined,
        descColorScheme: 'primary',
      },
    ],
  );
}

const getStatusBadge = ({status}: Customer): Badge =>
  status === 'Y'
    ? {value: t('business:status.enabled'), colorScheme: 'success'}
    : {value: t('business:status.disabled'), colorScheme: 'muted'};

const getAccount = ({bankName, accountName}: Customer) =>
  DocumentContentUtils.bankNameWithAccountName(bankName, accountName);

const isMain = (contact: CustomerContact) => contact.isMain === 'Y';

function getContactRow(contact: CustomerContact) {
  const {contactName, sex, possie, mobile, phone} = contact;
  const facts = StringUtils.join(',', isMain(contact) && text('main_contact'), getGenderName(sex), possie);
  return TitleDesc(toText(contactName) + (facts && `(${facts})`), mobile || phone, {capability: 'call'});
}
