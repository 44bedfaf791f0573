/*
 * Shows a named flash at a point and keeps its node for later use. The node's name carries its
 * state: show marks it "b1false", and getBomFishEffect takes only a node named "b1true", or else
 * has make add another. This class never writes the "true" name itself.
 */
import { FishBomEffectView } from '@game/client/handle/Game/fishKinds/effects/FishBomEffectView';
import { GameUtil } from '@game/client/util/GameUtil';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { log, type Node, type Point, type Prefab } from '@game/engine';
import { _effectChildZindex } from './effectLists';

const SOUNDS: Partial<Record<string, Effect>> = { b1: Effect.BOMB1, b2: Effect.BOMB2, b3: Effect.BOMB3 };

/** The flashes "b1" to "b6". Each is made once and used again when its name says that it is free. */
export class BombFlashes {
  private readonly _showScoreViewCatch: Node[] = [];

  constructor(
    private readonly parent: Node,
    private readonly prefabs: readonly Prefab[],
  ) {}

  show(bomName: string, position: Point, chairId: number): void {
    const flash = this.getBomFishEffect(bomName)?.getComponent(FishBomEffectView);
    if (!flash) return log.warn('getShowScoreViewCatch err', bomName);
    flash.bomName = bomName;
    // Marked as taken before it plays, so that another show of the same name gets a different
    // node.
    flash.node.name = `${bomName}false`;
    flash.node.position = position;
    flash.playAnim();
    const sound = SOUNDS[bomName];
    if (sound !== undefined && GameUtil.isMyChair(chairId)) MusicManger.playEffectById(sound);
  }

  private getBomFishEffect(bomName: string): Node | undefined {
    const freeName = `${bomName}true`;
    return this._showScoreViewCatch.find(node => node.name === freeName && node.isValid) ?? this.make(bomName);
  }

  private make(bomName: string): Node | undefined {
    // The digit picks the prefab, so "b3" takes index 2. A name without a matching prefab gives
    // undefined, which show logs.
    const node = this.prefabs[Number(bomName[1]) - 1]?.instantiate();
    if (node) this._showScoreViewCatch.push(this.parent.addChild(node, _effectChildZindex.bomb));
    return node;
  }
}
