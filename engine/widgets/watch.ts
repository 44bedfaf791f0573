/**
 * Gives a class its `declare`d fields: each starts at its default, and a write that changes it calls `changed`.
 * It saves a widget a getter and a setter for every field that it shows.
 */
export function watch<T extends object>(
  type: { prototype: T },
  defaults: NoInfer<Partial<T>>,
  changed: (self: T) => void,
): void {
  for (const [field, initial] of Object.entries(defaults)) {
    const slot = Symbol(field);
    Object.defineProperty(type.prototype, slot, { value: initial, writable: true });
    Object.defineProperty(type.prototype, field, {
      get() {
        return this[slot];
      },
      set(value) {
        if (value === this[slot]) return;
        this[slot] = value;
        changed(this);
      },
    });
  }
}
