/** The failures of a login that screens tell apart; any other shows its own message. */

export type VersionCompareResult = 'appIsHigher' | 'serverIsHigher' | 'unknown';

/** The server expects another version of the app. */
export class TLAppServerVersionError extends Error {
  constructor(
    message: string,
    readonly compareResult: VersionCompareResult,
    readonly appVersion: string,
    /** The server's own, until a published version that fits is found. */
    public compatibleVersion: string,
    /** Where the Android package of that version lies. */
    public apkUrl: string,
  ) {
    super(message);
  }
}

/** No server of ours answers at the address. */
export class TLInvalidServerError extends Error {
  override name = 'TLInvalidServerError';
}

/** The same login can't be had again: the phone doesn't know its password, or the account is another user's now. */
export class NoSameLoginError extends Error {}

/** The login answer lacks what the app needs. */
export class TLInvalidLoginResponseDataError extends Error {}
