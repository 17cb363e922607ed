/** What both of the phone's stores offer: texts by key. A missing key reads as nothing. */
export interface KeyValueStore {
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
}
