import {useQuery} from '@tanstack/react-query';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import type {ScreenProps} from '@/core/navigation/routes';
import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {NotificationDocumentOperationSuccess} from '@/core/notifications/notifications';
import {useNotificationHandler} from '@/core/notifications/useNotificationHandler';
import {textsBelow} from '@/i18n/textsBelow';
import type {YesNo} from '@/documents/Bill';
import {createPlainCard} from '@/documents/cards/createCard';
import {createDocumentDetail} from '@/documents/details/documentDetails';
import {refreshDocument} from '@/documents/details/refreshDocument';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {CancelDocumentOperation} from '@/documents/operations/CancelDocumentOperation';
import type {DocumentOperation} from '@/documents/operations/DocumentOperation';
import {ExaminedOperation} from '@/documents/operations/ExaminedOperation';
import {
  ExamineFuKuanDanOperation,
  UnexamineFuKuanDanOperation,
} from '@/finance/examine/examineWithAccountOperations';
import {sayNotAvailable} from '@/modules/useNotAvailable';
import {SectionTitleRow} from '@/ui/headers/SectionTitleRow';
import {ScreenLoadingView} from '@/ui/lists/ScreenLoadingView';
import {TLNoData} from '@/ui/lists/TLNoData';
import {ScrollScreen} from '@/ui/ScrollScreen';
import type {PurchasingRoutes} from '../routes';
import {CaiGouTuiHuoDetail} from './CaiGouTuiHuoDetail';

type RelatedBill = {id: number; billCode: string; createrName?: string; examined?: YesNo};

/** The adjustments and payments that refer to a purchase or a return. */
type PurchaseRelations = {
  adjustBills?: (RelatedBill & {adjustDate?: string})[] | null;
  payBills?: (RelatedBill & {billDate?: string})[] | null;
};

const useCaiGouTuiHuoGuanLianDanData = (id: number) =>
  useQuery({
    queryKey: ['caiGouTuiHuoGuanLianDanData', id],
    queryFn: async () => {
      const endPoint = `${ServerEndpoints.caiGouTuiHuoGuanLian}/${id}`;
      return (await createHTTPTask<PurchaseRelations | null>(endPoint, undefined, 'get').promise) ?? {};
    },
  });

const text = textsBelow('screens:cai_gou_tui_huo_guan_lian_dan');

const AdjustmentCard = createPlainCard<RelatedBill & {adjustDate?: string}>((bill) => ({
  billCode: bill.billCode,
  infos: [
    {title: text('adjustment_date'), desc: bill.adjustDate},
    {title: text('creator'), desc: bill.createrName},
  ],
  badges: [DocumentContentUtils.createExaminedBadge(bill.examined)],
}));

const PaymentCard = createPlainCard<RelatedBill & {billDate?: string}>((bill) => ({
  billCode: bill.billCode,
  infos: [
    {title: text('payment_date'), desc: bill.billDate},
    {title: text('creator'), desc: bill.createrName},
  ],
  badges: [DocumentContentUtils.createExaminedBadge(bill.examined)],
}));

const adjustmentOperations = (): DocumentOperation[] => [
  new ExaminedOperation('TZGL', 'EXAM'),
  new ExaminedOperation('TZGL', 'UNEXAM'),
  new CancelDocumentOperation('TZGL'),
];

const paymentOperations = (): DocumentOperation[] => [
  new ExamineFuKuanDanOperation(),
  new UnexamineFuKuanDanOperation(),
  new CancelDocumentOperation('FKGL'),
];

export function CaiGouTuiHuoGuanLianDanScreen({
  route,
}: ScreenProps<PurchasingRoutes, 'CaiGouTuiHuoGuanLianDan'>) {
  const {target} = route.params;
  const open = useOpenScreen();
  const {data, error, isFetching, refetch} = useCaiGouTuiHuoGuanLianDanData(target.id);

  const withKeys = <Related extends RelatedBill>(type: string, bills?: Related[] | null) =>
    (bills ?? []).map((bill) => ({...bill, documentKey: `${type}_${bill.id}_of_${target.documentKey}`}));
  const adjustments = withKeys('ADJUST_BILL', data?.adjustBills);
  const payments = withKeys('PAY_BILL', data?.payBills);

  // What is owed on the purchase depends on them.
  useNotificationHandler((notification) => {
    if (!(notification instanceof NotificationDocumentOperationSuccess)) return;
    const {documentKey} = notification.updatedDocument;
    if (![...adjustments, ...payments].some((bill) => bill.documentKey === documentKey)) return;
    void refetch();
    void refreshDocument(new CaiGouTuiHuoDetail(), target);
  });

  const show = (
    type: 'ADJUST_BILL' | 'PAY_BILL',
    documentName: string,
    {id, documentKey}: DocumentRecord<RelatedBill>,
    operations: DocumentOperation[],
  ) => {
    const documentDetail = createDocumentDetail(type);
    if (!documentDetail) return sayNotAvailable(documentName);
    const document = {id, documentKey};
    open('DocumentDetail', {documentName, documentDetail, document, operations});
  };

  return (
    <ScrollScreen
      title={text('title')}
      waiting={
        (error || !data) && (
          <ScreenLoadingView isLoading={isFetching} error={error} onRefresh={() => void refetch()} />
        )
      }
    >
      {!adjustments.length && !payments.length && <TLNoData />}
      {adjustments.length > 0 && <SectionTitleRow title={text('adjustment_bill')} />}
      {adjustments.map((bill) => (
        <AdjustmentCard
          key={bill.id}
          item={bill}
          pressable
          onPress={() => show('ADJUST_BILL', text('adjustment_bill'), bill, adjustmentOperations())}
        />
      ))}
      {payments.length > 0 && <SectionTitleRow title={text('payment_bill')} />}
      {payments.map((bill) => (
        <PaymentCard
          key={bill.id}
          item={bill}
          pressable
          onPress={() => show('PAY_BILL', text('payment_bill'), bill, paymentOperations())}
        />
      ))}
    </ScrollScreen>
  );
}
