export type Size = readonly [width: number, height: number];
export type Point = readonly [x: number, y: number];
export type Insets = readonly [left: number, top: number, right: number, bottom: number];

/** A drawing and the room it takes. Every function of the kit gives one, and any of them can be declared as it is. */
export interface Picture {
  readonly size: Size;
  /** SVG markup around the origin, which is the picture's centre. */
  readonly svg: string;
  /** The borders that keep their size when the picture is stretched. */
  readonly insets?: Insets;
  /** Which of its file's sheets it lies on: see `ownSheet`. */
  readonly sheet?: string;
  /** Its empty borders take no room on the sheet: see `trimmed`. */
  readonly isTrimmed?: boolean;
}

/** What an `art.ts` exports by default: pictures by resource path. */
export type Art = Record<string, Picture>;

/** A layer, or nothing, so that layers can be written `condition && picture`. */
export type Layer = Picture | false | null | undefined;

export const toSize = (size: number | Size): Size => (typeof size === 'number' ? [size, size] : size);

/** Pictures on top of each other, the first lowest, as large as the largest. */
export function layers(...stack: Layer[]): Picture {
  const sizes = stack.map(layer => (layer ? layer.size : [0, 0]));
  return canvas([Math.max(...sizes.map(size => size[0])), Math.max(...sizes.map(size => size[1]))], ...stack);
}

/** Layers in a picture of a given size; what sticks out of a declared picture is cut off. */
export function canvas(size: number | Size, ...stack: Layer[]): Picture {
  return { size: toSize(size), svg: stack.map(layer => (layer ? layer.svg : '')).join('') };
}

/** Hand-written SVG in the usual way: the origin at the top left, y downwards. */
export function svg(size: number | Size, markup: string): Picture {
  const [width, height] = toSize(size);
  return { size: [width, height], svg: `<g transform="translate(${-width / 2} ${-height / 2})">${markup}</g>` };
}

/** Makes a picture stretch in nine slices. */
export function sliced(picture: Picture, insets: number | Insets): Picture {
  return { ...picture, insets: typeof insets === 'number' ? [insets, insets, insets, insets] : insets };
}

/** Saves the memory of a layer that is mostly empty. For plain sprites: meshes, fills and nine slices need it whole. */
export const trimmed = (picture: Picture): Picture => ({ ...picture, isTrimmed: true });

/** Puts a common beginning, such as "/fish/bag/icon/", before every name. */
export function under(prefix: string, art: Art): Art {
  return Object.fromEntries(Object.entries(art).map(([name, picture]) => [prefix + name, picture]));
}

/** Keeps pictures off the sheet that their file shares, so that they load without the others. */
export function ownSheet(sheet: string, art: Art): Art {
  return Object.fromEntries(Object.entries(art).map(([name, picture]) => [name, { ...picture, sheet }]));
}

/** For a stock of which any screen shows but a few, such as icons or heads: each picture loads by itself. */
export function oneByOne(art: Art): Art {
  return Object.fromEntries(Object.entries(art).map(([name, picture]) => [name, { ...picture, sheet: name }]));
}

/** One picture for each number from `first` to `last`, named by its number. */
export function numbered(first: number, last: number, draw: (number: number) => Picture): Art {
  const numbers = Array.from({ length: last - first + 1 }, (_, index) => first + index);
  return Object.fromEntries(numbers.map(number => [number, draw(number)]));
}

/** One picture for each row of a table, named by its key. */
export function fromTable<Row>(table: Record<string, Row>, draw: (row: Row, key: string) => Picture): Art {
  return Object.fromEntries(Object.entries(table).map(([key, row]) => [key, draw(row, key)]));
}
