/** For the compiler only: what a view's opener gives it, and what the view gives back. */
interface ViewTypes<Data, Result> {
  readonly types?: { data: Data; result: Result };
}

/** All that the view manager needs to open, find and close a view. */
export interface ViewDescriptor<Data = unknown, Result = unknown> extends ViewTypes<Data, Result> {
  /** The view's identity while it is open, and the global event that closes it. */
  readonly name: string;
  /** The resource path of its prefab. */
  readonly path: string;
  /**
   * Each tells something of its own, such as what was won, so several may lie on one another. Others are there once.
   */
  readonly stacks?: boolean;
  /** There is nothing to press on the view: it neither darkens what lies beneath nor takes its touches. */
  readonly isBanner?: boolean;
  /** The view only says something. Like a tip, it is left out while the view that would say it knows nothing yet. */
  readonly isNotice?: boolean;
  /** The view shows at full size at once. */
  readonly noPopAni?: boolean;
  /** The scripts on its root load only after the opening animation. */
  readonly lazyInit?: boolean;
  /** The back key leaves it alone; leaving the game server closes it. */
  readonly banEscKey?: boolean;
}

type FullRow = Omit<ViewDescriptor, 'name' | 'path' | 'types'> & { file: string; name?: string };

/** The prefab's file, alone or with flags. The name is the row's key unless one is given. */
export type ViewRow = string | FullRow;

type DescriptorOf<Row> = 'types' extends keyof Row
  ? Row extends ViewTypes<infer Data, infer Result>
    ? ViewDescriptor<Data, Result>
    : never
  : ViewDescriptor;

const fullRow = (row: ViewRow): FullRow => (typeof row === 'string' ? { file: row } : row);

/** The row of a view that takes data or gives a result. With `undefined` in `Data`, an opener may leave the data out. */
export function typed<Data, Result = void>(row: ViewRow): FullRow & ViewTypes<Data, Result> {
  return fullRow(row);
}

/** The descriptors of views whose prefabs lie in one folder. */
export function viewsIn<Rows extends Record<string, ViewRow>>(
  folder: string,
  rows: Rows,
): { readonly [Key in keyof Rows]: DescriptorOf<Rows[Key]> } {
  const descriptors = Object.entries(rows).map(([key, row]) => {
    const { file, name = key, ...flags } = fullRow(row);
    return [key, { name, path: `${folder}/${file}`, ...flags }];
  });
  return Object.fromEntries(descriptors);
}

/** A view's data and then `Rest`, as the arguments of a function. */
export type DataThen<Data, Rest extends unknown[] = []> = undefined extends Data
  ? [data?: Data, ...Rest]
  : [data: Data, ...Rest];
