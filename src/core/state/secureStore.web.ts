import type {KeyValueStore} from './KeyValueStore';

/**
 * A browser has no key chain. Values live as long as the tab: enciphered in its session storage, with a key that
 * no script can read out. Where the browser offers no ciphers (a page over plain http from another machine),
 * they live in memory only and a reload asks for the login again.
 */
const memory = new Map<string, string>();
const subtle = globalThis.crypto?.subtle;
let cipherKey: Promise<CryptoKey> | undefined;

function settled<T>(request: IDBRequest<T>) {
  return new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error ?? new Error('The browser keeps no key'));
  });
}

async function openCipherKey() {
  const opening = indexedDB.open('secure-store', 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore('keys');
  const database = await settled(opening);
  const keys = () => database.transaction('keys', 'readwrite').objectStore('keys');
  const held = await settled<CryptoKey | undefined>(keys().get('key'));
  if (held) return held;
  const made = await subtle.generateKey({name: 'AES-GCM', length: 256}, false, ['encrypt', 'decrypt']);
  await settled(keys().put(made, 'key'));
  return made;
}

const toText = (bytes: Uint8Array) => btoa(String.fromCharCode(...bytes));
const toBytes = (text: string) => Uint8Array.from(atob(text), (char) => char.charCodeAt(0));

export const secureStore: KeyValueStore = {
  async get(key) {
    if (!subtle) return memory.get(key) ?? null;
    const stored = sessionStorage.getItem(key);
    if (!stored) return null;
    const bytes = toBytes(stored);
    try {
      cipherKey ??= openCipherKey();
      const algorithm = {name: 'AES-GCM', iv: bytes.slice(0, 12)};
      return new TextDecoder().decode(await subtle.decrypt(algorithm, await cipherKey, bytes.slice(12)));
    } catch {
      return null; // enciphered with a key that the browser has since dropped
    }
  },
  async set(key, text) {
    if (!subtle) return void memory.set(key, text);
    cipherKey ??= openCipherKey();
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const secret = await subtle.encrypt(
      {name: 'AES-GCM', iv},
      await cipherKey,
      new TextEncoder().encode(text),
    );
    sessionStorage.setItem(key, toText(new Uint8Array([...iv, ...new Uint8Array(secret)])));
  },
  async remove(key) {
    memory.delete(key);
    sessionStorage.removeItem(key);
  },
};
