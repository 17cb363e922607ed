import {Component} from 'react';
import type {HomeChartViewProps} from '@/modules/HomeChartModule';
import {OddAnswerContext} from './useHomeStatementData';

type Asked = Pick<HomeChartViewProps, 'params' | 'canLoadData'>;
type State = Partial<Asked> & {hasFailed: boolean};

/**
 * The chart of a module. An answer of an odd shape, which it can't draw, costs it its figures: it is drawn without them
 * until it may ask anew. All that stands around it remains.
 */
export class HomeChart extends Component<HomeChartViewProps, State> {
  override state: State = {hasFailed: false};

  static getDerivedStateFromError() {
    return {hasFailed: true};
  }

  static getDerivedStateFromProps({params, canLoadData}: Asked, asked: State): State | null {
    const isSame = params === asked.params && canLoadData === asked.canLoadData;
    return isSame ? null : {params, canLoadData, hasFailed: false};
  }

  override render() {
    const {hasFailed} = this.state;
    const {View} = this.props.module;
    return (
      <OddAnswerContext value={hasFailed}>
        <View key={String(hasFailed)} {...this.props} />
      </OddAnswerContext>
    );
  }
}
