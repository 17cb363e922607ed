import {Text, useWindowDimensions, View} from 'react-native';
import type {ScreenProps} from '@/core/navigation/routes';
import {useCloseScreen} from '@/core/navigation/useCloseScreen';
import {announceDocument} from '@/core/notifications/announceDocument';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {StringUtils} from '@/core/util/StringUtils';
import {useTranslation} from '@/i18n/useTranslation';
import aliPayMark from '@/assets/images/ali_pay.png';
import weChatPayMark from '@/assets/images/wechat_pay.png';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {TLBottomToolBar} from '@/ui/bars/TLBottomToolBar';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {TLImage} from '@/ui/images/TLImage';
import {ScreenLoadingView} from '@/ui/lists/ScreenLoadingView';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {TLScreen} from '@/ui/TLScreen';
import type {FinanceRoutes} from '../routes';
import {usePaymentQRCodeData} from './usePaymentQRCodeData';

const MAX_CODE_SIDE = 216;

class UnpaidError extends Error {}

/** Shows a customer the code to pay with, until the server knows of the money. */
export function PaymentQRCodeScreen({route}: ScreenProps<FinanceRoutes, 'PaymentQRCode'>) {
  const {businessBillId, target, targetDetail} = route.params;
  const {t} = useTranslation('screens');
  const {colors, fontSizes} = useAppTheme();
  const {width, height} = useWindowDimensions();
  const overlay = useLoadingModal();
  const close = useCloseScreen();
  const {data, error, isFetching, refetch} = usePaymentQRCodeData(businessBillId);
  const side = Math.min(MAX_CODE_SIDE, width, height);
  const textStyle = {fontSize: fontSizes.md, color: colors.LabelColor};

  const confirm = () =>
    runWithOverlay(overlay, {
      run: async () => {
        const document = await targetDetail.getDocumentDetail(target);
        announceDocument('update', document); // also if a colleague has collected only a part
        const {debtCost} = document as {debtCost?: number};
        // Where the server tells no debt, nobody knows whether the money has come.
        if (typeof debtCost !== 'number' || debtCost > 0) {
          const amount = StringUtils.amountToString(debtCost);
          throw new UnpaidError(amount && t('payment_qr_code.payment_debt', {amount}));
        }
      },
      fail: (failure) =>
        overlay.showFail(
          failure instanceof UnpaidError ? t('payment_qr_code.payment_incomplete') : undefined,
          failure,
        ),
      then: close,
    });

  return (
    <TLScreen title={t('payment_qr_code.title')} overlay={overlay}>
      {data && !isFetching ? (
        <>
          <View style={{flex: 1, alignItems: 'center', justifyContent: 'center', gap: DEFAULT_MARGIN}}>
            <Text
              role="heading"
              style={{fontSize: fontSizes.xl, fontWeight: 'bold', color: colors.LabelColor}}
            >
              {t('payment_qr_code.online_payment_qr')}
            </Text>
            <TLImage
              accessibilityLabel={t('payment_qr_code.online_payment_qr')}
              source={{uri: LoginDataServiceUtils.getFileUri(data.payCode)}}
              style={{width: side, height: side}}
            />
            <View style={{flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12}}>
              {data.wxPay === 'Y' && <PaymentMark name="WeChat Pay" source={weChatPayMark} width={150} />}
              {data.aliPay === 'Y' && <PaymentMark name="Alipay" source={aliPayMark} width={90} />}
            </View>
            <Text style={textStyle}>
              {t(
                'payment_qr_code.payment_amount',
                DocumentContentUtils.amountOf(StringUtils.toFloat(data.cost)),
              )}
            </Text>
            <Text style={textStyle}>{t('payment_qr_code.verify_payer', {name: data.payer ?? ''})}</Text>
          </View>
          <TLBottomToolBar>
            <TLButtonSubtle
              title={t('payment_qr_code.confirm_payment')}
              colorScheme="primary"
              onPress={confirm}
              containerStyle={{flex: 1}}
            />
          </TLBottomToolBar>
        </>
      ) : (
        <ScreenLoadingView isLoading={isFetching} error={error} onRefresh={() => void refetch()} />
      )}
    </TLScreen>
  );
}

type PaymentMarkProps = {name: string; source: number; width: number};

function PaymentMark({name, source, width}: PaymentMarkProps) {
  return <TLImage accessibilityLabel={name} source={source} style={{width, height: 32}} />;
}
