import {createServiceHook} from '@/core/state/createServiceHook';
import {StatefulService} from '@/core/state/StatefulService';

/** The place of the row that is held, the place that it would take now, and how far it has been moved. */
export type HeldRow = {from: number; to: number; offset: number};

/** Points by which the list scrolls on in each frame while the row is held beyond its edge. */
const SCROLL_STEP = 8;

/** Follows the finger that moves a row of a list. All rows have one height. */
export class RowDrag extends StatefulService<HeldRow | undefined> {
  private viewHeight = 0;
  private rowsTop = 0;
  private finger = 0;
  private scrollTop = 0;
  private scrollTopAtStart = 0;

  constructor() {
    super(undefined);
  }

  useHeldRow = createServiceHook(this, 'changed', () => this.state);

  setViewHeight(height: number) {
    this.viewHeight = height;
  }

  /** Where the rows begin in what the list scrolls. */
  setRowsTop(top: number) {
    this.rowsTop = top;
  }

  lift(from: number) {
    this.finger = 0;
    this.scrollTopAtStart = this.scrollTop;
    this.state = {from, to: from, offset: 0};
  }

  moveFinger(distance: number, rowHeight: number, count: number) {
    this.finger = distance;
    this.follow(rowHeight, count);
  }

  scroll(top: number, rowHeight: number, count: number) {
    this.scrollTop = top;
    this.follow(rowHeight, count);
  }

  /** Ends the drag and tells where the row was and where it goes. */
  drop() {
    const held = this.state;
    if (held) this.state = undefined;
    return held;
  }

  /** Where the list has to scroll to bring the held row back into sight; nothing when it is there. */
  getNextScrollTop(rowHeight: number) {
    if (!this.state) return undefined;
    const {from, offset} = this.state;
    const top = this.rowsTop + from * rowHeight + offset - this.scrollTop;
    if (top < 0) return this.scrollTop - SCROLL_STEP;
    return top + rowHeight > this.viewHeight ? this.scrollTop + SCROLL_STEP : undefined;
  }

  private follow(rowHeight: number, count: number) {
    if (!this.state) return;
    const {from} = this.state;
    const distance = this.finger + this.scrollTop - this.scrollTopAtStart;
    // Beyond the last row there is nothing, or the list would scroll on for ever.
    const offset = Math.min(Math.max(distance, -from * rowHeight), (count - 1 - from) * rowHeight);
    this.state = {from, offset, to: from + Math.round(offset / rowHeight)};
  }
}
