import {View} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN} from '@/core/util/layout';
import type {HomeChartViewProps} from '@/modules/HomeChartModule';
import {useFigureHandler} from '@/modules/useFigureHandler';
import {GridsSckeleton} from '@/ui/skeletons/GridsSckeleton';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {ChartFrame} from '../ChartFrame';
import {TileGrid, useTileWidth} from '../TileGrid';
import {useHomeStatementData} from '../useHomeStatementData';
import {toSaleIndicators, type SaleFigures, type SaleIndicator} from './saleIndicators';
import {DEFAULT_SALE_INFO_CARD_HEIGHT, TLSaleInfoCard, useSaleInfoLook} from './TLSaleInfoCard';

const COLUMNS = 3;
const ROWS = 3;
const blank: Partial<SaleIndicator>[] = Array.from({length: COLUMNS * ROWS}, () => ({}));

/** The sales indicators of a period, each with what is behind it. */
export function XiaoShouZhiBiaoChartView(props: HomeChartViewProps) {
  const {module, params} = props;
  const {colors} = useAppTheme();
  const cardWidth = useTileWidth();
  const openFigure = useFigureHandler();
  const {data, error, isFetching} = useHomeStatementData<SaleFigures | null>(props);

  const open = ({details, title: figure = '', initialParams}: Partial<SaleIndicator>) =>
    details &&
    (() =>
      openFigure(details, {
        roleCode: module.roleCode,
        title: figure,
        initialParams: {...params, ...initialParams},
      }));
  const indicators = data ? toSaleIndicators(data, params) : data === null ? [] : blank;
  const look = useSaleInfoLook(indicators);
  return (
    <ChartFrame chart={props} error={error}>
      {isFetching ? (
        <View style={{marginHorizontal: DEFAULT_MARGIN, marginBottom: DEFAULT_MARGIN}}>
          <GridsSckeleton
            numberOfColumns={COLUMNS}
            numberOfRows={ROWS}
            gridWidth={cardWidth}
            gridHeight={DEFAULT_SALE_INFO_CARD_HEIGHT}
            gridSpacing={DEFAULT_MARGIN}
            gridBorderRadius={BORDER_RADIUS_SM}
            foregroundColor={colors.SecondaryGroupedBackgroundColor}
            backgroundColor={colors.GroupedBackgroundColor}
          />
        </View>
      ) : (
        <TileGrid>
          {indicators.map((indicator, index) => (
            <TLSaleInfoCard key={index} {...indicator} look={look} onPress={open(indicator)} />
          ))}
        </TileGrid>
      )}
    </ChartFrame>
  );
}
