import type {DocumentRecord} from '../DocumentRecord';

type Numbered = DocumentRecord<{billCode?: string; cooperBillCode?: string}>;

/** In milliseconds. Only photos take longer: on a dead line they may be on their way for ever. */
const PATIENCE = 180_000;

/** What is being made from a document, by its number: its key is another one in each list, and unknown after a scan. */
const underWay = new Map<string, Promise<void>>();
const nameOf = ({billCode, cooperBillCode, documentKey}: Numbered) =>
  billCode || cooperBillCode || documentKey;

/** `work` ends when the new document is there, examined and all. The user may leave it meanwhile. */
export function beginFrom(document: Numbered, work: Promise<unknown>) {
  const end = new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, PATIENCE);
    const finish = () => {
      clearTimeout(timer);
      resolve();
    };
    work.then(finish, finish);
  });
  underWay.set(nameOf(document), end);
}

/** Before that, the document doesn't tell what is left of it: whoever begins again would take the same once more. */
export const whenMadeFrom = async (document: Numbered) => underWay.get(nameOf(document));
