import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type { Award } from '@game/common/proto';
import { type NamedComponents, type Label, type Node, Sprite, type SpriteFrame } from '@game/engine';
import { BackpackManager } from '../BackpackManager';

export interface CountOptions {
  prefix?: string;
  /** Write the units as letters. */
  bw?: boolean;
  /** Whether a tap on the icon describes the prop, as it does by default. */
  showTips?: boolean;
  showPropName?: boolean;
}

export interface AwardCellOptions extends CountOptions {
  /** For each cell, the index of its frame in `qualitySpf`. */
  quality?: readonly number[];
  qualitySpf?: readonly (SpriteFrame | null)[];
}

function fillCells<Result>(
  nodes: readonly Node[],
  awards: readonly Award[],
  fill: (cell: NamedComponents['AwardIconComponent'], award: Partial<Award>) => Result,
): Result[] {
  return nodes.flatMap((node, index) => {
    const cell = node.getComponent('AwardIconComponent');
    return cell ? [fill(cell, awards[index] ?? {})] : [];
  });
}

export function setAwardIconComponent(nodes: readonly Node[], awards: readonly Award[], letters?: boolean): void {
  fillCells(nodes, awards, (cell, { id, count }) => cell.setIcon(id, count, letters));
}

/** Each cell shows only once its icon is there. */
export async function setAwardAwaitIconComponent(
  nodes: readonly Node[],
  awards: readonly Award[],
  letters?: boolean,
  beforeCount?: () => void,
): Promise<void> {
  await Promise.all(
    fillCells(nodes, awards, (cell, { id, count }) => cell.awatiSetIcon(id, count, letters, beforeCount)),
  );
}

export function setAwardIconPrefixComponent(
  nodes: readonly Node[],
  awards: readonly Award[],
  options: AwardCellOptions = {},
): void {
  fillCells(nodes, awards, (cell, { id, count }) => cell.setIconCustomCountPrefix(id, count, options));
  options.quality?.forEach((quality, index) => {
    const frame = options.qualitySpf?.[quality];
    const sprite = nodes[index]?.getComponent(Sprite);
    if (frame && sprite) sprite.spriteFrame = frame;
  });
}

/** Fills the row "topLy" and gives the rest to "bottomLy". */
export function setAwardDoubleColumn(node: Node, awards: readonly Award[], letters?: boolean): void {
  setAwardIconComponent([...node.get('topLy').children, ...node.get('bottomLy').children], awards, letters);
}

export function setPropSpAndCount(
  keeper: ResourceKeepComponent,
  sprite: Sprite,
  label: Label,
  propId: number,
  text: string,
): void {
  void BackpackManager.setSpriteFrameForItemId(keeper, propId, sprite);
  label.string = text;
}
