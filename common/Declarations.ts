/** What features have declared under keys that must be unique, and who declared it. */
export class Declarations<Item, Key = string> {
  readonly entries = new Map<Key, { owner: string; item: Item }>();

  /** @param sort What the items are called in an error, such as "prop". */
  constructor(readonly sort: string) {}

  /** Gathers tables that are listed by their files, as `import.meta.glob` gives them. */
  static of<Item>(sort: string, tables: Record<string, Record<string, Item>>): Declarations<Item> {
    const all = new Declarations<Item>(sort);
    for (const [file, table] of Object.entries(tables)) {
      for (const [key, item] of Object.entries(table)) all.add(key, file, item);
    }
    return all;
  }

  /** Throws when the key is taken, naming both owners. */
  add(key: Key, owner: string, item: Item): void {
    const taken = this.entries.get(key);
    if (taken) throw new Error(`The ${this.sort} "${key}" is declared by both "${taken.owner}" and "${owner}"`);
    this.entries.set(key, { owner, item });
  }

  find(key: Key): Item | undefined {
    return this.entries.get(key)?.item;
  }

  get pairs(): [Key, Item][] {
    return [...this.entries].map(([key, { item }]) => [key, item]);
  }
}
