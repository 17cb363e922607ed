import {SimpleHTTPError} from '@/core/net/SimpleHTTPService';
import {StringUtils} from '@/core/util/StringUtils';
import {t} from '@/i18n/translate';

/**
 * For the `catch` of a request that changes a document. A refusal speaks for itself; without an answer nobody knows
 * whether the server has done it, and a second try may do it twice, unless somebody has looked: `isDone` is false then.
 */
export function failWrite(error: unknown, isDone?: boolean): never {
  if (error instanceof SimpleHTTPError) throw error;
  const reason = StringUtils.errorToErrorMessage(error);
  const outcome = isDone === false ? 'not_done' : 'maybe_done';
  throw new Error(t(`components:document_operation.${outcome}`, {reason}), {cause: error});
}
