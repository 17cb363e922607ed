/**
 * The only door to the date library: a default import would be evaluated at start-up, this name at its first use.
 * No language is ever set on it, for that would let weeks begin on Monday in Chinese.
 */
export {default as dayjs} from 'dayjs';
