import {useQuery} from '@tanstack/react-query';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {untilAborted} from '@/core/query/untilAborted';
import {t} from '@/i18n/translate';

/** A code with which a customer pays for a sales order, and what it asks of them. */
type PaymentQRCodeData = {
  /** Where its picture lies. */
  payCode?: string;
  /** "Y": the code works with this service. */
  wxPay?: string;
  aliPay?: string;
  cost?: number | string;
  payer?: string;
};

/** A new code each time: an old one may ask for money that has been paid. */
export function usePaymentQRCodeData(businessBillId: number) {
  return useQuery({
    queryKey: ['PaymentQRCode', businessBillId],
    queryFn: async ({signal}) => {
      const task = createHTTPTask<PaymentQRCodeData | null>(ServerEndpoints.createPaymentQRCode, {
        businessBillId,
      });
      const data = await untilAborted(task, signal);
      if (!data?.payCode) throw new Error(t('business:payment.error.no_pay_code'));
      return data;
    },
  });
}
