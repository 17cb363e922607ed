/**
 * What an edit has made of a document's lines: those it kept, then new ones, then deleted ones. A line without an id, or
 * with 0, is new; a line that was kept is sent as "EDIT" whether or not it has changed.
 */
export function getSaveOrUpdateItems<Line extends {id?: number}>(current: Line[], edited: Line[]) {
  const idsOf = (lines: Line[]) => new Set(lines.map(({id}) => id));
  const [currentIds, editedIds] = [idsOf(current), idsOf(edited)];
  const kept = edited.filter(({id}) => id && currentIds.has(id));
  const added = edited.filter(({id}) => !id);
  const deleted = current.filter(({id}) => id && !editedIds.has(id));
  const mark = <Type extends string>(operType: Type, lines: Line[]) =>
    lines.map((line) => ({...line, operType}));
  return [...mark('EDIT', kept), ...mark('NEW', added), ...mark('DELETE', deleted)];
}
