/** What a new payment or expense is examined with: the account of its form. Its photos are saved with it already. */
export const withAccount = ({accountId = 0}: {accountId?: number} = {}) => ({accountId, accessories: []});
