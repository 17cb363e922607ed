/** Whether anything is still owed on a bill: only then can it be paid. */
export const hasDebt = ({debtCost = 0}: {debtCost?: number}) => debtCost > 0;
