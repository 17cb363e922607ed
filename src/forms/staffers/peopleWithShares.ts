/** A staffer with a share of the work: an installer, a designer or an order's follower. */
export type SetupPerson = {stafferId: number; stafferName: string; ratio: string};

const entriesOf = (text: unknown) => (typeof text === 'string' ? text.split(';').filter(Boolean) : []);

/**
 * The server keeps such people in two texts: ";12:0.6;15:0.4;" and "Ann Li 0.6;Wang 0.4". Who is left out here is
 * gone after the next save, so everybody with an id counts, whatever blanks a name has and even without a share. But
 * where the texts name different numbers of people nobody knows who is who.
 */
export function getSetupPersons(idText: unknown, nameText: unknown): SetupPerson[] {
  const ids = entriesOf(idText);
  const names = entriesOf(nameText);
  if (ids.length !== names.length) return [];
  return names
    .map((entry, i) => {
      const [id = '', ratio = ''] = ids[i]?.split(':') ?? [];
      return {stafferId: Number.parseInt(id, 10), stafferName: entry.replace(/ [^ ]*$/, ''), ratio};
    })
    .filter(({stafferId}) => !Number.isNaN(stafferId));
}

export function getSetupPersonParams(people?: SetupPerson[] | null) {
  if (!people?.length) return {setupIdStr: '', setupNameStr: ''};
  return {
    setupIdStr: `;${people.map(({stafferId, ratio}) => `${stafferId}:${ratio};`).join('')}`,
    setupNameStr: people.map(({stafferName, ratio}) => `${stafferName} ${ratio}`).join(';'),
  };
}
