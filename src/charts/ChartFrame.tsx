import type {ReactNode} from 'react';
import {View} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN} from '@/core/util/layout';
import type {HomeChartViewProps} from '@/modules/HomeChartModule';
import {moduleName} from '@/modules/moduleGroups';
import {TLErrorMessage} from '@/ui/TLErrorMessage';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {TLSectionHeaderTimeInterval} from './TLSectionHeaderTimeInterval';

type ChartFrameProps = {
  chart: HomeChartViewProps;
  /** The title of a chart without days of its own. */
  header?: ReactNode;
  error: unknown;
  children: ReactNode;
};

/** What all charts have: a title with the days that the chart covers, the error of the last load, and the figures. */
export function ChartFrame({chart, header, error, children}: ChartFrameProps) {
  const {colors} = useAppTheme();
  const {module, params, onChangeParams} = chart;
  return (
    <View style={{backgroundColor: colors.SecondaryGroupedBackgroundColor}}>
      {header ?? (
        <TLSectionHeaderTimeInterval
          title={moduleName(module.code)}
          params={params}
          onParamsChange={(range) => onChangeParams({...params, ...range})}
        />
      )}
      <TLErrorMessage
        error={error}
        onRetry={() => onChangeParams({...params})} // equal ones in a new object load anew
        containerStyle={{
          marginHorizontal: DEFAULT_MARGIN,
          marginBottom: DEFAULT_MARGIN,
          borderRadius: BORDER_RADIUS_SM,
        }}
      />
      {children}
    </View>
  );
}
