import { DESIGN } from '../core/geometry';

/** The part of a picture that isn't empty, from the picture's top left. */
export type Kept = [left: number, top: number, width: number, height: number];

/** A picture's place in its sheet, in design units, and its nine-slice borders or the part that lies there, if need be. */
export type PictureEntry =
  | [x: number, y: number, width: number, height: number]
  | [x: number, y: number, width: number, height: number, kept: Kept]
  | [x: number, y: number, width: number, height: number, left: number, top: number, right: number, bottom: number];

/** Whether the picture is a backdrop. One as large as the window has no holes, unless it is trimmed. */
export const isBackdrop = ({ length, 2: width, 3: height }: PictureEntry) =>
  length === 4 && width >= DESIGN.width && height >= DESIGN.height;

export interface SheetEntry {
  file: string;
  /** Pixels per design unit. */
  resolution: number;
  /** The pictures by resource path, without a leading "/" or a file ending. */
  pictures: Record<string, PictureEntry>;
  /** False saves a quarter of the sheet's memory, but its pictures shimmer when they are shown much smaller. */
  hasMipmaps?: boolean;
}

/** Pixels per design unit on a phone: about twice its points, and two fifths of the memory. */
const LIGHT_RESOLUTION = 1.25;
/** In units. A sheet with a picture this large holds a backdrop or a figure, which a phone stretches and hardly shrinks. */
const LARGE_SIDE = 300;

/** Every sheet is baked a second time, for small screens. Its pictures keep their places, which are in units. */
export const lightSheetOf = (sheet: SheetEntry): SheetEntry => ({
  ...sheet,
  file: sheet.file.replace(/\.\w+$/, '.light$&'),
  resolution: Math.min(sheet.resolution, LIGHT_RESOLUTION),
  hasMipmaps: Object.values(sheet.pictures).every(([, , width, height]) => Math.min(width, height) < LARGE_SIDE),
});

export interface FontEntry {
  family: string;
  file: string;
  /** The first screen needs it; the others may come later. */
  early: boolean;
}

/** What was baked: the content of `art.json`, and of `entrance.json`, which lists only the first screen's. */
export interface ArtManifest {
  sheets: SheetEntry[];
  fonts: FontEntry[];
}
