import type {HomeChartViewProps} from '@/modules/HomeChartModule';
import {moduleName} from '@/modules/moduleGroups';
import {useFigureHandler} from '@/modules/useFigureHandler';
import {TLSectionHeader} from '@/ui/headers/TLSectionHeader';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {ChartFrame} from '../ChartFrame';
import {TileGrid} from '../TileGrid';
import {useHomeStatementData} from '../useHomeStatementData';
import type {BoardCounts, BoardModule, BoardTile} from './BoardModule';
import {TLChartSummaryItem, useLabelSize} from './TLChartSummaryItem';

/** A board of counts, three to a row. */
export function BoardView(props: HomeChartViewProps<BoardModule>) {
  const board = props.module;
  const openFigure = useFigureHandler();
  const overlay = useLoadingModal();
  const {data, error, isFetching} = useHomeStatementData<BoardCounts | null>(props);
  const help = board.getHelp();
  const tiles = board.getTiles(props.params);
  const labelSize = useLabelSize(tiles.map(({label}) => label));

  const open = ({details, tag, label, title = label, initialParams = {}}: BoardTile) =>
    openFigure(details, {roleCode: board.roleCode, title, tag, initialParams});
  const unknown = error ? '--' : '0'; // after a failure a zero would be a lie
  return (
    <ChartFrame
      chart={props}
      header={
        <TLSectionHeader
          title={moduleName(board.code)}
          titleIconName={help && 'question'}
          onPress={help && (() => overlay.showMessage(help.title, help.message))}
        />
      }
      error={error}
    >
      <TileGrid>
        {tiles.map((tile) => (
          <TLChartSummaryItem
            key={tile.count}
            label={tile.label}
            labelSize={labelSize}
            icon={tile.icon}
            colorScheme={tile.colorScheme}
            value={data === undefined ? unknown : `${data?.[tile.count] || 0}`}
            isLoading={isFetching}
            onPress={() => open(tile)}
          />
        ))}
      </TileGrid>
      {help && <TLLoadingModal controller={overlay} />}
    </ChartFrame>
  );
}
