/** In milliseconds, between two looks. A server may still be at work on a request whose connection has broken. */
export const PAUSES = [1000, 3000];
