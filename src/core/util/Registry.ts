/**
 * What the rooms of the app bring at start-up, by code. Entries are functions, so that what they stand for is evaluated
 * when it is first needed. Each code comes once: a second entry would hide the first.
 */
export class Registry<Entry> {
  private readonly entries = new Map<string, Entry>();

  constructor(private readonly what: string) {}

  add(entries: Record<string, Entry>) {
    for (const [code, entry] of Object.entries(entries)) {
      if (this.entries.has(code)) throw new Error(`${this.what} ${code} is registered twice`);
      this.entries.set(code, entry);
    }
  }

  get(code: string) {
    return this.entries.get(code);
  }
}
