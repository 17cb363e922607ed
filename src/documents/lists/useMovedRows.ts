import {useCallback, useEffectEvent, useLayoutEffect, useRef} from 'react';
import {isSameDocument, type DocumentRecord} from '../DocumentRecord';

/** In milliseconds: so long a finger may still be on its way to what stood there before. */
const REACTION = 300;

/**
 * Rows move by themselves when others come or leave above them. `onMove` hears of it; the result tells whether they have
 * just moved, so that a press was meant for another one.
 */
export function useMovedRows(rows: DocumentRecord[], onMove: () => void) {
  const last = useRef({rows, movedAt: 0});
  const tell = useEffectEvent(onMove);
  useLayoutEffect(() => {
    const before = last.current.rows;
    last.current.rows = rows;
    const isInPlace = (row: DocumentRecord, place: number) => rows[place] && isSameDocument(row, rows[place]);
    if (before.every(isInPlace)) return;
    last.current.movedAt = performance.now();
    tell();
  }, [rows]);
  return useCallback(() => performance.now() - last.current.movedAt < REACTION, []);
}
