import type {UseQueryResult} from '@tanstack/react-query';
import {useState} from 'react';
import {toggleItem} from '@/core/util/toggleItem';
import {TLOptionItem, TLOptionItemSelectedIcon, TLOptionItemUnselectedIcon} from '@/ui/rows/TLOptionItem';
import {ChooseStep} from '../ChooseStep';
import {StepBar} from './StepBar';

type Named = {id?: number};

type TickStepProps<Row> = {
  rows: UseQueryResult<Row[]>;
  emptyText: string;
  choosesAlone: boolean;
  /** What a row shows. */
  describe: (row: Row) => {title: string; desc?: string};
  /** Whether the ticks go when the rows are loaded anew. */
  forgetsTicks?: boolean;
  back?: {title: string; onPress: () => void};
  confirmTitle: string;
  /** The rows in the order in which they were ticked. */
  onChoose: (rows: Row[]) => void;
};

/** A step in which the user can choose several rows. */
export function TickStep<Row extends Named>({
  rows,
  emptyText,
  choosesAlone,
  describe,
  forgetsTicks,
  back,
  confirmTitle,
  onChoose,
}: TickStepProps<Row>) {
  const [ticked, setTicked] = useState<Row[]>([]);
  const isSame = (one: Row, other: Row) => one.id === other.id;
  return (
    <ChooseStep
      rows={rows}
      emptyText={emptyText}
      onOnlyRow={choosesAlone ? (row) => onChoose([row]) : undefined}
      onRefresh={forgetsTicks ? () => setTicked([]) : undefined}
      renderRow={(row) => (
        <TLOptionItem
          {...describe(row)}
          rightIcon={
            ticked.some((one) => isSame(one, row)) ? TLOptionItemSelectedIcon : TLOptionItemUnselectedIcon
          }
          onPress={() => setTicked((before) => toggleItem(before, row, isSame))}
        />
      )}
    >
      <StepBar
        back={back}
        actions={[{title: confirmTitle, disabled: !ticked.length, onPress: () => onChoose(ticked)}]}
      />
    </ChooseStep>
  );
}
