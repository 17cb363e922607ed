import {stored} from '@/core/state/stored';

const MAXIMUM = 10;

/** What was searched for on this phone, latest first. */
export async function getSearchHistory() {
  try {
    return (await stored.homeSearchHistory.get()) ?? [];
  } catch {
    return [];
  }
}

/** Puts a text first. If that fails, the search goes on all the same. */
export async function updateSearchHistory(text: string) {
  try {
    const others = ((await stored.homeSearchHistory.get()) ?? []).filter((other) => other !== text);
    await stored.homeSearchHistory.set([text, ...others].slice(0, MAXIMUM));
  } catch {}
}

export const clearSearchHistory = () => stored.homeSearchHistory.remove();
