import { SpriteFrame } from '../assets/SpriteFrame';
import { Component } from '../core/Component';
import type { Point, Size } from '../core/geometry';
import { Node } from '../core/Node';
import { bindAll } from '../prefab/bind';
import { Sprite } from './Sprite';

const EMPTY = 0;

/** A grid of pictures, whose children are its layers. Its origin is its bottom-left corner, and row 0 is at the top. */
export class TiledMap extends Component {
  /** In tiles. */
  mapSize: Size = { width: 0, height: 0 };
  tileSize: Size = { width: 64, height: 64 };
  /** The pictures of the ids 1, 2 … */
  tiles = bindAll(SpriteFrame);

  getLayer(name: string): TiledLayer {
    return this.node.get(name, TiledLayer);
  }
}

/** One tile id for each place of its map. Every tile is a node, which suits a board of some hundred places. */
export class TiledLayer extends Component {
  /** The ids that it loads with, row by row. */
  ids: readonly (readonly number[])[] = [];

  private readonly placed = new Map<string, { id: number; node: Node }>();

  private get map(): TiledMap {
    const map = this.node.getComponentInParents(TiledMap);
    if (!map) throw new Error(`The layer "${this.node.name}" lies in no map`);
    return map;
  }

  override onLoad(): void {
    this.ids.forEach((ids, row) => ids.forEach((id, column) => this.setTileGIDAt(id, column, row)));
  }

  /** 0 where there is no tile, also outside the map. */
  getTileGIDAt(column: number, row: number): number {
    return this.placed.get(`${column},${row}`)?.id ?? EMPTY;
  }

  setTileGIDAt(id: number, column: number, row: number): void {
    const { mapSize, tiles } = this.map;
    const place = `${column},${row}`;
    this.placed.get(place)?.node.destroy();
    this.placed.delete(place);
    if (id === EMPTY || column < 0 || row < 0 || column >= mapSize.width || row >= mapSize.height) return;
    // A picture may be taller than its place, and then lies behind the rows below it.
    const node = this.node.addChild(new Node(place), row);
    node.addComponent(Sprite, { spriteFrame: tiles[id - 1] });
    node.position = this.getPositionAt(column, row);
    this.placed.set(place, { id, node });
  }

  /** The middle of a tile. */
  getPositionAt(column: number, row: number): Point {
    const { mapSize, tileSize } = this.map;
    return { x: (column + 0.5) * tileSize.width, y: (mapSize.height - row - 0.5) * tileSize.height };
  }

  clear(): void {
    for (const { node } of this.placed.values()) node.destroy();
    this.placed.clear();
  }
}
