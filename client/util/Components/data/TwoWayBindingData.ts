type Owner = { readonly isValid: boolean } | null;

interface Watcher {
  notify(value: unknown): void;
  owner?: Owner;
}

/** A record whose values can be watched. A watcher ends with its owner, a component or a node. */
export class TwoWayBindingData<Store extends object> {
  /** Every write to it notifies, also of the same value: that is how a list changed in place is announced. */
  data!: Store;

  private store!: Store;
  private readonly watchMap = new Map<keyof Store, Watcher[]>();

  constructor(record: Store) {
    this.wrap(record);
  }

  /** The keys that the record has now are the ones that can be watched. */
  wrap(record: Store): void {
    this.store = record;
    this.data = {} as Store;
    for (const key of keysOf(record)) {
      const set = (value: Store[keyof Store]) => {
        record[key] = value;
        this.notify(key, value);
      };
      Object.defineProperty(this.data, key, { enumerable: true, get: () => record[key], set });
    }
  }

  unwrap(): Store {
    return this.store;
  }

  watch<Key extends keyof Store>(key: Key, func: (value: Store[Key]) => void, owner?: Owner, runNow = false): void {
    this.add(key, { notify: func, owner });
    if (runNow) func(this.store[key]);
  }

  watchGroup(keys: readonly (keyof Store)[], func: (store: Store) => void, owner?: Owner, runNow = false): void {
    for (const key of keys) this.add(key, { notify: () => func(this.store), owner });
    if (runNow) func(this.store);
  }

  /** Writes all values, then notifies the watchers of the first key once. Those that watch a single key get null. */
  setGroupData(values: Partial<Store>): void {
    Object.assign(this.store, values);
    this.notify(keysOf(values)[0], null);
  }

  private add(key: keyof Store, watcher: Watcher): void {
    this.watchMap.set(key, [...this.livingWatchers(key), watcher]);
  }

  private notify(key: keyof Store, value: unknown): void {
    const watchers = this.livingWatchers(key);
    this.watchMap.set(key, watchers);
    for (const watcher of watchers) if (isAlive(watcher)) watcher.notify(value);
  }

  private livingWatchers(key: keyof Store): Watcher[] {
    return this.watchMap.get(key)?.filter(isAlive) ?? [];
  }
}

const isAlive = ({ owner }: Watcher) => owner?.isValid ?? true;
const keysOf = <T extends object>(record: T) => Object.keys(record) as (keyof T)[];
