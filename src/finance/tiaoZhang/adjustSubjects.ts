/** What adjustments are about, as their types begin, and what the server calls those bills. */
const relTypes = {
  COLLECT: 'BUSINESS_BILL',
  PAY: 'PURCHASE_BILL',
  PUR_BACK: 'PURCHASE_BILL',
  COO: 'COOPER_BILL',
};
export type AdjustSubject = keyof typeof relTypes;

/** None for the groups of types that lists filter by, such as "BUSI_". */
export function getAdjustSubject(adjustType = '') {
  const [, subject = ''] = /^(.+)_(?:ADD|ABATE)$/.exec(adjustType) ?? [];
  return Object.hasOwn(relTypes, subject) ? (subject as AdjustSubject) : undefined;
}

export function getRelType(adjustType?: string) {
  const subject = getAdjustSubject(adjustType);
  return subject ? relTypes[subject] : '';
}
