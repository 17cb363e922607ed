import {startTransition, useEffect, useState, type ReactNode} from 'react';
import {View} from 'react-native';

type ManyRowsProps<Row> = {
  rows: readonly Row[];
  renderRow: (row: Row, place: number) => ReactNode;
  /** Kept free for each row that is still to come, so that what stands below hardly moves. */
  usualHeight: number;
};

const ROWS_AT_ONCE = 10;

/**
 * Rows in the column of a form, which draws all it has. A large order has hundreds: the first ones show at once, and the
 * others are drawn while the user looks at them.
 */
export function ManyRows<Row>({rows, renderRow, usualHeight}: ManyRowsProps<Row>) {
  const [drawn, setDrawn] = useState(ROWS_AT_ONCE);
  // One step past the end, so that a row that is added later shows at once.
  const isMoreToDraw = drawn <= rows.length;
  useEffect(() => {
    // A few at a time: whatever the user does meanwhile lets only the last few be drawn anew.
    if (isMoreToDraw) startTransition(() => setDrawn(drawn + ROWS_AT_ONCE));
  }, [isMoreToDraw, drawn]);
  return (
    <>
      {rows.slice(0, drawn).map(renderRow)}
      {rows.length > drawn && <View style={{height: (rows.length - drawn) * usualHeight}} />}
    </>
  );
}
