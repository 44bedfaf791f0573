const DATABASE = 'credentials';
const STORE = 'vault';
const KEY_ROW = 'key';
const IV_BYTES = 12;

/** Rows that outlast the page. Values are cloned whole, so a key stays a key that can't be exported. */
export interface Shelf {
  get(name: string): Promise<unknown>;
  /** Fails when the row exists. */
  add(name: string, value: unknown): Promise<unknown>;
  put(name: string, value: unknown): Promise<unknown>;
  delete(name: string): Promise<unknown>;
}

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const utf8 = (text: string) => new TextEncoder().encode(text);
const rowOf = (name: string) => `secret:${name}`;

/** Keeps texts encrypted (AES-GCM) under a key that scripts can use and never read. */
export class Vault {
  private _key: Promise<CryptoKey> | undefined;

  constructor(private readonly _shelf: Shelf) {}

  /** None outside a secure context, and where there is no IndexedDB. */
  static ofThisDevice(): Vault | null {
    return globalThis.indexedDB && globalThis.crypto?.subtle ? new Vault(indexedShelf()) : null;
  }

  /** Null if there is none that the key opens. It fails only if the shelf doesn't answer. */
  async read(name: string): Promise<string | null> {
    const sealed = (await this._shelf.get(rowOf(name))) as Sealed | undefined;
    if (!sealed) return null;
    const key = await this.key();
    const opened = await crypto.subtle.decrypt(cipher(name, sealed.iv), key, sealed.data).catch(() => null);
    return opened && new TextDecoder().decode(opened);
  }

  async write(name: string, text: string): Promise<void> {
    await this._shelf.put(rowOf(name), await this.seal(name, text));
  }

  /** Writes the text unless there is one, and gives that which is there. */
  async offer(name: string, text: string): Promise<string> {
    const sealed = await this.seal(name, text);
    await this._shelf.add(rowOf(name), sealed).catch(() => {});
    const kept = await this.read(name);
    if (kept === null) throw new Error('The device keeps nothing');
    return kept;
  }

  async remove(name: string): Promise<void> {
    await this._shelf.delete(rowOf(name));
  }

  private async seal(name: string, text: string): Promise<Sealed> {
    const iv = crypto.getRandomValues(new Uint8Array(IV_BYTES));
    return { iv, data: await crypto.subtle.encrypt(cipher(name, iv), await this.key(), utf8(text)) };
  }

  private key(): Promise<CryptoKey> {
    return (this._key ??= this.loadKey().catch((error: unknown) => {
      this._key = undefined;
      throw error;
    }));
  }

  /** Offers a new key and takes whichever is on the shelf, so that two tabs that start together end with the same. */
  private async loadKey(): Promise<CryptoKey> {
    const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
    await this._shelf.add(KEY_ROW, fresh).catch(() => {});
    return (await this._shelf.get(KEY_ROW)) as CryptoKey;
  }
}

/** The name is sealed in, so a secret copied to another row doesn't open. */
function cipher(name: string, iv: Sealed['iv']): AesGcmParams {
  return { name: 'AES-GCM', iv, additionalData: utf8(name) };
}

function indexedShelf(): Shelf {
  let database: Promise<IDBDatabase> | undefined;
  const ask = async (mode: IDBTransactionMode, request: (store: IDBObjectStore) => IDBRequest) => {
    const begin = async () =>
      request((await (database ??= openDatabase())).transaction(STORE, mode).objectStore(STORE));
    // A phone closes the database of a page in the background.
    const begun = await begin().catch(() => {
      database = undefined;
      return begin();
    });
    return outcomeOf(begun);
  };
  return {
    get: name => ask('readonly', store => store.get(name)),
    add: (name, value) => ask('readwrite', store => store.add(value, name)),
    put: (name, value) => ask('readwrite', store => store.put(value, name)),
    delete: name => ask('readwrite', store => store.delete(name)),
  };
}

function openDatabase(): Promise<IDBDatabase> {
  const request = indexedDB.open(DATABASE);
  request.onupgradeneeded = () => request.result.createObjectStore(STORE);
  return resultOf(request);
}

/** Only when the transaction has ended, since it is then that a full disk refuses a change. */
function outcomeOf<T>(request: IDBRequest<T>): Promise<T> {
  const transaction = request.transaction!;
  return new Promise((resolve, reject) => {
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () => reject(transaction.error ?? request.error);
  });
}

function resultOf<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}
