import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { holdStage } from '@game/client/util/views/stage';
import { BLUE_AND_GREEN_FISH, FISHNAMETYPE, ONE_ALL_FISH } from '@game/common/fish/kinds';
import { range } from '@game/common/range';
import { events, type Node, type Point, Prefab } from '@game/engine';
import { TurntableLayerWingBomTips } from './wheel/TurntableLayerWingBomTips';
import { type CatchRecord, isCritical, TurntableUtil } from './wheel/TurntableUtil';
import { ZhuanPanS3 } from './wheel/ZhuanPanS3';
import { ZhuanPanScript } from './wheel/ZhuanPanScript';

type Slot = 'my' | 'other';

const { BONUS, CRYSTALFISH, JINGSHIFISH } = FISHNAMETYPE;
const TIPS = '/Neweff/res/zhuanpan/wz/tip_';

/** The wheel numbers of catches whose way, not whose fish, chooses the wheel. */
const _noFishTypeTurnTable = { p50: 8, wingSkllOneShotKill: 10, GetBean: 11 };
/** Kinds that show results of their own, so their death brings no wheel. */
const _otherPlayerTurntable = new Set(
  [89, range(95, 98), 114, 115, 156, 157, 158, 168, 169, 170, 173, range(181, 197), 200, range(208, 222)].flat(),
);
/** The death of these brings a wheel for the player's own seat only. */
const _otherPlayerDelayTurnTable = new Set([23, ...range(186, 192)]);

/** Decides whether a catch earns a wheel, and shows one at a time beside each seat. */
export class TurntableLayerScript extends ResourceKeepComponent {
  /** Groups of fish types; see `onLoad` for their wheel numbers. Groups 8 and 50 have none. */
  p_1: number[] = [];
  p_2: number[] = [];
  p_3: number[] = [];
  p_4: number[] = [];
  p_5: number[] = [];
  p_6: number[] = [];
  p_7: number[] = [];
  p_8: number[] = [];
  p_9: number[] = [];
  p_50: number[] = [];

  private readonly zhuanPanName = 'zhuanPanName';
  private _zhuanpanAray: [wheelNumber: number, kinds: readonly number[]][] = [];
  private readonly _newZhuanPanCache = new Map<string, Node[]>();
  private readonly _zhuanpanSingleNode = new Map<Slot, ZhuanPanScript>();

  override onLoad(): void {
    const { LONGZHU, QIXIANNV, SUNWUKONG, RABBIT, BANNAN, LUCKYCARP, SNOWMONSTER } = FISHNAMETYPE;
    const composites = [...ONE_ALL_FISH.keys(), ...BLUE_AND_GREEN_FISH.keys()];
    const loners = [LONGZHU, QIXIANNV, SUNWUKONG, RABBIT, BANNAN, LUCKYCARP, SNOWMONSTER];
    this._zhuanpanAray = [
      ...[this.p_1, this.p_2, [...this.p_3, ...composites], this.p_4, this.p_5, this.p_6, this.p_7].entries(),
      [9, this.p_9],
      ...loners.map((kind, index): [number, number[]] => [12 + index, [kind]]),
    ];
    events.on(ConstantVals.NOTIFY_SHOW_TURNTABLE, this.notifyShowTurntable, this);
  }

  /** The wheel number of a catch. Callers take 0, like none, as "no wheel to wait for". */
  checkShowZp(fishType: number, record?: CatchRecord | null): number | undefined {
    if (isCritical(record)) return _noFishTypeTurnTable.p50;
    if ((record?.wingSkllOneShotKill ?? 0) > 0) return _noFishTypeTurnTable.wingSkllOneShotKill;
    if ((record?.GetBean ?? 0) > 0) return _noFishTypeTurnTable.GetBean;
    return this._zhuanpanAray.findLast(([, kinds]) => kinds.includes(fishType))?.[0];
  }

  checkFishDieShowTurnTable(fishType: number, chairId: number): boolean {
    if (_otherPlayerTurntable.has(fishType)) return false;
    return GameUtil.isMyChair(chairId) || !_otherPlayerDelayTurnTable.has(fishType);
  }

  /** The score is in the server's units; the spar fish's is shown as it is and may be a text. */
  async createZhuanPan(
    score: number | string,
    fishType: number,
    position: Point,
    crystalCount: string | null = '',
    chairId?: number,
    force: boolean | null = false,
    record?: CatchRecord | null,
  ): Promise<void> {
    const { MultRate } = PropmultManager;
    const shown = fishType === JINGSHIFISH ? score : Number(score) * MultRate;
    const isEmpty = typeof shown === 'number' && !(shown > 0) && fishType !== CRYSTALFISH;
    const path = TurntableUtil.getTurntableUrlByExtEvent(fishType, record);
    if (!path || isEmpty || (fishType === BONUS && !force)) return;

    // What an event asks for comes without a chair, and has sounds of its own.
    const isMine = chairId === undefined ? position.y !== ConstantVals.TURNTABLE_TOPPOS.y : GameUtil.isMyChair(chairId);
    const slot = isMine ? 'my' : 'other';
    const loading = this.load(path, Prefab);
    if (isMine) holdStage(this, loading);
    const prefab = await loading;
    if (!prefab || !this.isValid) return;
    const wheel = this.takeWheel(path, prefab, slot);
    Object.assign(wheel, {
      score: shown,
      fishType,
      zhuanpanType: path,
      falgName: slot,
      crystalCount: crystalCount ?? '',
    });
    if (wheel instanceof TurntableLayerWingBomTips) {
      wheel.orginScore = (record?.fishScoreBeforeCrit ?? 0) * MultRate;
      wheel.critMulti = record?.critMulti ?? 0;
    }
    if (isMine && chairId !== undefined) MusicManger.playEffectById(Effect.ZHUANPAN);
    await this.runWheel(wheel, position);
  }

  private notifyShowTurntable(score: number | string, fishType: number | string, chairId: number): void {
    const position = GameUtil.isMyChair(chairId) ? ConstantVals.TURNTABLE_BOTTOMPOS : ConstantVals.TURNTABLE_TOPPOS;
    void this.createZhuanPan(score, Number(fishType), position);
  }

  /** Stops the slot's wheel and puts a free or new one in its place. */
  private takeWheel(path: string, prefab: Prefab, slot: Slot): ZhuanPanScript {
    this._zhuanpanSingleNode.get(slot)?.stop();
    const made = this._newZhuanPanCache.get(path) ?? [];
    let node = made.find(wheel => wheel.name === `${slot}true`);
    if (!node) {
      node = this.node.addChild(prefab.instantiate());
      this._newZhuanPanCache.set(path, [...made, node]);
    }
    const wheel = node.component(ZhuanPanScript);
    this._zhuanpanSingleNode.set(slot, wheel);
    return wheel;
  }

  private async runWheel(wheel: ZhuanPanScript, position: Point): Promise<void> {
    const { node, fishType, falgName } = wheel;
    node.name = this.zhuanPanName;
    node.position = position;
    wheel.dress(falgName === 'my');
    const holder = node.getComponent(ZhuanPanS3);
    if (holder) holder.Icon = fishType;
    wheel.run();
    if (!wheel.tipsSprite) return;
    const tip = await this.loadSpriteFrame(TIPS + fishType + (falgName === 'my' && fishType === BONUS ? '_1' : ''));
    if (wheel.fishType === fishType) wheel.setTipsSprite(tip);
  }
}
