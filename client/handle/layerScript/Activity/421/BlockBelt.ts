import { BELT_SLOTS, type BeltTurn, dropOnBelt } from '@game/common/data/dungeon';
import { act, Animation, type Node, type Point, type Prefab, Sprite, type SpriteFrame } from '@game/engine';

const _blockInterval = 62;
const _blockIntervalY = 60;
/** Every way that a block goes takes its length, in one direction, divided by this. */
const _moveSpeed = 850;
const _unKnowMaxNum = 6;
const FACE_DOWN = '-1';

const _posList = { startPos: { x: -332.7, y: -86 }, endPos0: { x: -333.7, y: -148.9 } };
const _towLength = (BELT_SLOTS - 1) * _blockInterval;

const queuePlace = (place: number): Point => ({
  x: _posList.startPos.x,
  y: _posList.startPos.y + place * _blockIntervalY,
});
/** Slot 0 is at the far end. */
const slotPlace = (slot: number): Point => ({ x: _posList.endPos0.x + wayTo(slot), y: _posList.endPos0.y });
const wayTo = (slot: number) => _towLength - slot * _blockInterval;

interface Parts {
  /** The parent of all blocks. */
  holder: Node;
  block: Prefab;
  /** By bead kind, from 1. */
  faces: readonly (SpriteFrame | null)[];
}

/** The beads on the conveyor, and the face-down ones that wait above its entry. */
export class BlockBelt {
  /** In the order of their slots, closed up between turns. */
  private _blockNodeAry: { kind: number; node: Node }[] = [];
  /** The lowest first. */
  private readonly _unKnowNodeAry: Node[] = [];
  private turn?: BeltTurn;

  constructor(private readonly parts: Parts) {
    parts.holder.destroyAllChildren();
    for (let place = 0; place < _unKnowMaxNum; place++) this.enqueue(place);
  }

  /** Lays beads out face up, at once. */
  lay(kinds: readonly number[]): void {
    for (const [slot, kind] of kinds.entries()) {
      const node = this.make(slotPlace(slot));
      this.turnUp(node, kind);
      this._blockNodeAry.push({ kind, node });
    }
  }

  /** Ends when the last bead that finds a slot has come to it. */
  async playDownAnim(kinds: readonly number[]): Promise<void> {
    const { placed } = (this.turn = dropOnBelt(
      this._blockNodeAry.map(({ kind }) => kind),
      kinds,
    ));
    const arrivals = placed.map((kind, index) => {
      this.enqueue(_unKnowMaxNum + 2 * index);
      return this.ride(this._unKnowNodeAry[index], kind);
    });
    this._unKnowNodeAry.splice(0, placed.length);
    for (const [place, node] of this._unKnowNodeAry.entries())
      node.run(act.moveTo((node.y - _posList.startPos.y) / _moveSpeed, queuePlace(place)));
    await Promise.all(arrivals);
  }

  /** The matches burst. */
  playRemoveBlock(): void {
    const isMatched = ({ kind }: { kind: number }) => this.turn?.matched.has(kind);
    for (const { node } of this._blockNodeAry.filter(isMatched)) void this.remove(node);
    this._blockNodeAry = this._blockNodeAry.filter(block => !isMatched(block));
  }

  /** The rest closes up, or is cleared away when nothing would fit any more. */
  settle(): void {
    const isCleared = this.turn?.left.length === 0;
    this._blockNodeAry.forEach(({ node }, slot) => {
      if (isCleared) return node.destroy();
      node.stopAllActions();
      node.run(act.moveTo(wayTo(slot) / _moveSpeed, slotPlace(slot)));
    });
    if (isCleared) this._blockNodeAry = [];
  }

  private ride(node: Node, kind: number): Promise<void> {
    const slot = this._blockNodeAry.length;
    this._blockNodeAry.push({ kind, node });
    const fall = act.moveTo((node.y - _posList.endPos0.y) / _moveSpeed, _posList.endPos0);
    const way = act.moveTo(wayTo(slot) / _moveSpeed, slotPlace(slot));
    return node.perform(act.sequence(fall, way)).then(() => this.turnUp(node, kind));
  }

  private async remove(node: Node): Promise<void> {
    await node.component(Animation).perform();
    node.destroy();
  }

  private turnUp(node: Node, kind: number): void {
    node.name = `${kind - 1}`;
    node.component(Sprite).spriteFrame = this.parts.faces[kind - 1] ?? null;
  }

  private enqueue(place: number): void {
    this._unKnowNodeAry.push(this.make(queuePlace(place)));
  }

  private make(position: Point): Node {
    const node = this.parts.block.instantiate();
    node.name = FACE_DOWN;
    node.position = position;
    return this.parts.holder.addChild(node);
  }
}
