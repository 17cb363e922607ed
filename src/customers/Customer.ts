/** The server keeps customers, suppliers and outsourcing suppliers in one table and tells them apart by this. */
export type CustomerType = 'CLIENT' | 'PROVIDER' | 'COOPERATOR';

/** A customer as forms and other documents hold it. */
export type CustomerRef = {id: number; customerName: string; documentKey: string};
