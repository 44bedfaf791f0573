/** All that the view manager needs to open, find and close a view. */
export interface ViewDescriptor {
  /** Its identity while it is open, and the global event that closes it. */
  readonly name: string;
  /** The resource path of its prefab. */
  readonly path: string;
  /** A second request is refused while the view is loading or open. */
  readonly singleton?: boolean;
  /** It shows at full size at once. */
  readonly noPopAni?: boolean;
  /** The scripts on its root load only after the opening animation. */
  readonly lazyInit?: boolean;
  /** The back key leaves it alone; leaving the game server closes it. */
  readonly banEscKey?: boolean;
}

/** The prefab's file, alone or with flags. The name is the row's key unless one is given. */
export type ViewRow = string | (Omit<ViewDescriptor, 'name' | 'path'> & { file: string; name?: string });

/** The descriptors of views whose prefabs lie in one folder. */
export function viewsIn<Key extends string>(
  folder: string,
  rows: Record<Key, ViewRow>,
): { readonly [K in Key]: ViewDescriptor } {
  const descriptors = Object.entries<ViewRow>(rows).map(([key, row]) => {
    const { file, name = key, ...flags } = typeof row === 'string' ? { file: row } : row;
    return [key, { name, path: `${folder}/${file}`, ...flags }];
  });
  return Object.fromEntries(descriptors);
}
