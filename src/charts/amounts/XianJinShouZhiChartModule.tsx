import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import {HomeChartModule, type HomeChartViewProps} from '@/modules/HomeChartModule';
import {TLButton} from '@/ui/buttons/TLButton';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {getDatedParams} from '../chartParams';
import {BarChartView, type Sums} from './BarChartView';
import {XianJinShouZhiFilterForm, XianJinShouZhiList} from './XianJinShouZhiList';

/** Money that came in and went out (现金收支). */
export class XianJinShouZhiChartModule extends HomeChartModule {
  protected override endPoint = ServerEndpoints.XianJinShouZhiChart;

  get View() {
    return XianJinShouZhiChartView;
  }

  getInitialParams() {
    return getDatedParams();
  }

  getFilterForm() {
    return new XianJinShouZhiFilterForm();
  }
}

const getBars = ({incomeAmountSum, expenditureAmountSum, addAmountSum}: Sums) => [
  {
    category: t('components:charts.xian_jin_shou_zhi.income'),
    parts: [{amount: incomeAmountSum ?? 0, color: '#22c55e'}],
  },
  {
    category: t('components:charts.xian_jin_shou_zhi.expenditure'),
    parts: [{amount: expenditureAmountSum ?? 0, color: '#ef4444'}],
  },
  {
    category: t('components:charts.xian_jin_shou_zhi.increase'),
    parts: [{amount: addAmountSum ?? 0, color: '#3b82f6'}],
  },
];

function XianJinShouZhiChartView(chart: HomeChartViewProps) {
  const {colors, fontSizes} = useAppTheme();
  const openScreen = useOpenScreen();
  const openDetails = () =>
    openScreen('DocumentList', {
      documentList: new XianJinShouZhiList(),
      initialParams: {...chart.params, originType: 'HOME'},
    });
  const footer = (
    <TLButton
      title={t('components:charts.xian_jin_shou_zhi.view_details')}
      containerStyle={{backgroundColor: 'transparent'}}
      titleStyle={{fontSize: fontSizes.md, color: colors.SecondaryLabelColor}}
      onPress={openDetails}
    />
  );
  return <BarChartView chart={chart} ratio={0.7} getBars={getBars} footer={footer} />;
}
