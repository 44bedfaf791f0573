import type { Texture } from 'pixi.js';
import type { PictureEntry } from './ArtManifest';
import type { AssetSource } from './Asset';
import { Sheet } from './Sheet';
import type { SheetList } from './sheetLists';
import { SpriteFrame } from './SpriteFrame';

export const TILE_SIZE = 72;

/** Where the pixels come from. Headless there is none, and pictures have only their sizes. */
export interface Textures {
  /** A baked file or a web address, with so many pixels per design unit. */
  load(file: string, resolution: number, hasMipmaps?: boolean): Promise<Texture>;
  /** A tile of `TILE_SIZE` that shows the path. */
  tile(path: string): Texture;
}

/** The baked pictures, pictures from the web, and the labelled tile for what nobody declared. */
export function pictureSource(sheets: SheetList, textures?: Textures): AssetSource<SpriteFrame> {
  const places = new Map<string, [Sheet, PictureEntry] | undefined>();
  function placeOf(path: string): [Sheet, PictureEntry] | undefined {
    if (!places.has(path)) open(path);
    return places.get(path);
  }
  function open(path: string): void {
    const found = sheets.find(path);
    if (!found) return void places.set(path, undefined);
    const { file, resolution, pictures, hasMipmaps } = found;
    const sheet = new Sheet(textures && (() => textures.load(file, resolution, hasMipmaps)));
    for (const [path, entry] of Object.entries(pictures)) places.set(path, [sheet, entry]);
  }
  const tiles = new Map<string, SpriteFrame>();

  return {
    kind: SpriteFrame,
    has: path => placeOf(path) !== undefined,
    paths: () => sheets.paths(),
    load(path) {
      const [sheet, entry] = placeOf(path)!;
      return sheet.cut(entry);
    },
    async loadUrl(url) {
      if (!textures) throw new Error('This host shows no pictures from the web');
      const texture = await textures.load(url, 1);
      return new SpriteFrame(texture.width, texture.height, texture);
    },
    standIn(path) {
      const tile =
        tiles.get(path) ?? Object.assign(new SpriteFrame(TILE_SIZE, TILE_SIZE, textures?.tile(path)), { path });
      tiles.set(path, tile);
      return tile;
    },
  };
}
