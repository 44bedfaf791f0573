/** A table in which each name stands for its own text. */
export function selfNamed<const Name extends string>(...names: Name[]): { readonly [K in Name]: K } {
  return Object.fromEntries(names.map(name => [name, name])) as { [K in Name]: K };
}
