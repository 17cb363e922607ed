import {useState} from 'react';
import {View} from 'react-native';
import type {Params} from '@/core/net/SimpleHTTPService';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {TLChartSummaryItem} from '@/charts/boards/TLChartSummaryItem';
import {TLSaleInfoCard} from '@/charts/indicators/TLSaleInfoCard';
import {TileGrid} from '@/charts/TileGrid';
import {TLSectionHeaderTimeInterval} from '@/charts/TLSectionHeaderTimeInterval';
import {useAppTheme} from '@/ui/theme/useAppTheme';

const nothing = () => {};

/** What the charts of the home screen are made of. */
export function ChartsSection() {
  const {colors} = useAppTheme();
  const [params, setParams] = useState<Params>({});
  return (
    <View
      style={{
        marginHorizontal: -DEFAULT_MARGIN,
        backgroundColor: colors.SecondaryGroupedBackgroundColor,
      }}
    >
      <TLSectionHeaderTimeInterval title="Days of a chart" params={params} onParamsChange={setParams} />
      <TileGrid>
        <TLChartSummaryItem label="Ready" value="12" icon="check" isLoading={false} onPress={nothing} />
        <TLChartSummaryItem label="Loading" value="12" icon="gear" colorScheme="success" isLoading />
        <TLChartSummaryItem
          label="Text that is much too long"
          value="12345678901234"
          icon="coins"
          colorScheme="warning"
          isLoading={false}
        />
        <TLSaleInfoCard
          title="Rise"
          value="¥1200"
          comparison={{text: '15%', isRise: true}}
          onPress={nothing}
        />
        <TLSaleInfoCard title="Fall" value="¥1200" comparison={{text: '15%', isRise: false}} />
        <TLSaleInfoCard />
      </TileGrid>
    </View>
  );
}
