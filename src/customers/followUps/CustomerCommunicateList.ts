import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {t} from '@/i18n/translate';
import {createPlainCard} from '@/documents/cards/createCard';
import {DocumentList, type LoadedPages, type RequestParams} from '@/documents/lists/DocumentList';
import type {CustomerType} from '../Customer';
import {getNameWithCustomerType} from '../customerNames';

/** What was talked about with a customer or supplier, as lists show it. */
export type CustomerCommunication = {
  id: number;
  title?: string;
  content?: string;
  estType?: CustomerType;
  estName?: string;
  /** Null where nothing is planned. */
  nextTime?: string | null;
  /** The path of a picture. */
  attachFile?: string;
  createTime?: string;
  createrName?: string;
};

const CustomerCommunicateListItem = createPlainCard<CustomerCommunication>((entry) => {
  const {estType, estName, nextTime} = entry;
  const uri = LoginDataServiceUtils.getFileUri(entry.attachFile);
  const infos = [
    {title: t('components:customer_communicate_item.date'), desc: entry.createTime},
    {title: t('components:customer_communicate_item.content'), desc: entry.content?.trim()},
    estType && estName && {title: `${getNameWithCustomerType(estType)}：`, desc: estName},
    nextTime && {title: t('components:customer_communicate_item.next_follow_up'), desc: nextTime},
    {title: t('components:customer_communicate_item.executor'), desc: entry.createrName},
  ].filter((info) => !!info);
  return {
    title: entry.title?.trim(),
    image: uri ? {uri, previewUri: uri} : undefined,
    infos,
  };
});

/** The talks with one customer or supplier (联系记录). */
export class CustomerCommunicateList extends DocumentList<CustomerCommunication> {
  override documentName = t('business:customer_communicate.schedule');
  override card = CustomerCommunicateListItem;

  constructor(
    code: string,
    private readonly estId: number,
  ) {
    super(code);
  }

  override getListRequestParams(): RequestParams {
    const {customerCommunicateList: endPoint} = ServerEndpoints;
    return {endPoint, params: {estId: this.estId}, method: 'get'};
  }

  /** They are kept for all tally sets together. */
  override getListDefaultParams() {
    return {};
  }

  /** Unlike documents they come by the number of the page. */
  override getListDataPageParams(loaded?: LoadedPages<CustomerCommunication>) {
    return {pageNum: (loaded?.allPages.length ?? 0) + 1, pageSize: 10};
  }
}
