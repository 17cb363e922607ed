import {useState} from 'react';
import {View} from 'react-native';
import type {Params} from '@/core/net/SimpleHTTPService';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {TLChartSummaryItem} from '@/charts/boards/TLChartSummaryItem';
import {TLSaleInfoCard, useSaleInfoLook} from '@/charts/indicators/TLSaleInfoCard';
import {TileGrid} from '@/charts/TileGrid';
import {TLSectionHeaderTimeInterval} from '@/charts/TLSectionHeaderTimeInterval';
import {useAppTheme} from '@/ui/theme/useAppTheme';

const nothing = () => {};

const indicators = [
  {title: 'Rise', value: '¥1200', comparison: {text: '15%', isRise: true}},
  {title: 'Fall', value: '¥1200', comparison: {text: '15%', isRise: false}},
  {},
];

/** What the charts of the home screen are made of. */
export function ChartsSection() {
  const {colors, fontSizes} = useAppTheme();
  const tile = {labelSize: fontSizes.sm, isLoading: false};
  const look = useSaleInfoLook(indicators);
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
        <TLChartSummaryItem {...tile} label="Ready" value="12" icon="check" onPress={nothing} />
        <TLChartSummaryItem
          {...tile}
          label="Loading"
          value="12"
          icon="gear"
          colorScheme="success"
          isLoading
        />
        <TLChartSummaryItem
          {...tile}
          label="Text that is much too long"
          value="12345678901234"
          icon="coins"
          colorScheme="warning"
        />
        {indicators.map((indicator, index) => (
          <TLSaleInfoCard
            key={index}
            {...indicator}
            look={look}
            onPress={indicator.comparison?.isRise ? nothing : undefined}
          />
        ))}
      </TileGrid>
    </View>
  );
}
