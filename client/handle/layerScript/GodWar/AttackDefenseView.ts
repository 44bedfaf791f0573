/*
 * Shows a camp's waiting attacks and defences as two rows of cells, with the stock of each weapon
 * above the player's own use. Page data comes in through the inherited `setData`, while queue
 * changes and fights are pushed by the server; both routes end in `setAttackOrDefenseList`, which
 * stores the queue sizes that the cell callbacks compare with. A pushed fight first plays a clash
 * effect, and then a result tip slides over the page. Listeners start in `onEnable` and are
 * dropped by the base class when the page hides.
 */
import { awardCountText } from '@game/client/util/amountText';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { GameUtil } from '@game/client/util/GameUtil';
import { Role } from '@game/common/data/godWar';
import {
  buildProto,
  CmdCode,
  type GodFightGameFightPageResponse,
  type GodFightQueue,
  type GodFightStartFightResponse,
} from '@game/common/proto';
import { bind, type ClickEvent, Label, List, type Node, Prefab, Skeleton, Sprite } from '@game/engine';
import { GodWarCampEnum, GodWarDataConfig, GodWarViewEnum } from './GodWarData';
import { GodWarPage } from './GodWarPage';
import { GodWarResultTips } from './GodWarResultTips';
import { option } from './option';
import { slideAcross } from './slideAcross';

/**
 * A short queue is padded with empty cells: two waiting attacks still give five cells, while eight
 * give eight.
 */
const LEAST_CELLS = 5;
const TIP_Y = 100;

/** What waits in the camp's two queues, and the arms that the player can add to them. Fights are shown as they happen. */
export class AttackDefenseView extends GodWarPage<GodFightGameFightPageResponse> {
  attackTip = bind(Prefab);
  defenseTip = bind(Prefab);
  override subIndex = GodWarViewEnum.ATTACK_DEFENSE;

  private _realyAttackCount = 0;
  private _realyDefenseCount = 0;
  /** The fight whose clash is shown. */
  private shownFight?: GodFightStartFightResponse;

  override onEnable(): void {
    this.listen(CmdCode.GOD_FIGHT_OPT, null, this.askPage);
    this.listen(CmdCode.GOD_FIGHT_QUEUE_CHANGE, buildProto.GodFightQueue, this.setAttackOrDefenseList);
    this.listen(CmdCode.GOD_FIGHT_START_ATTACK, buildProto.GodFightStartFightResponse, this.showFightResult);
  }

  override onDisable(): void {
    super.onDisable();
    this.shownFight = undefined;
    // Hiding the page can cut a clash short, and `showFightResult` then returns before it switches
    // the effect off, so that has to happen here.
    if (this._view) this._view.get('eff').active = false;
  }

  initView({ godFightQueue, attackItemId, defendItemId, item }: GodFightGameFightPageResponse): void {
    if (godFightQueue) this.setAttackOrDefenseList(godFightQueue);
    // An arm that the answer's item list leaves out counts as zero.
    const countOf = (wanted: number) => item.find(({ id }) => id === wanted)?.count ?? 0;
    this.showArms('attackWeapon', attackItemId, countOf(attackItemId));
    this.showArms('defenseProp', defendItemId, countOf(defendItemId));
  }

  setAttackOrDefenseList({ attackQueueSize, defendQueueSize }: GodFightQueue): void {
    // The cell callbacks read these sizes, so they are stored before the lists are resized; the
    // other way round, cells could be filled by the old queue.
    this._realyAttackCount = attackQueueSize;
    this._realyDefenseCount = defendQueueSize;
    if (!this._view) return;
    this._view.get('attackList', List).numItems = Math.max(LEAST_CELLS, attackQueueSize);
    this._view.get('defenseList', List).numItems = Math.max(LEAST_CELLS, defendQueueSize);
  }

  listCallAttack(cell: Node, index: number): void {
    // With two attacks waiting, indexes 0 and 1 get the attack item, and index 2 yields `false`,
    // which `fillCell` turns into an empty cell.
    fillCell(cell, index < this._realyAttackCount && this._data?.attackItemId);
  }

  listCallDefense(cell: Node, index: number): void {
    fillCell(cell, index < this._realyDefenseCount && this._data?.defendItemId);
  }

  /** The answer brings the page by itself. */
  clickBtnCb(_event: ClickEvent, opt: string): void {
    void playTurn(this, option(Number(opt)), { refresh: wasAnswered => wasAnswered || this.askPage() });
  }

  async showFightResult(fight: GodFightStartFightResponse): Promise<void> {
    if (fight.godFightQueue) this.setAttackOrDefenseList(fight.godFightQueue);
    const effect = this._view?.get('eff');
    if (!effect) return;
    // The fight object itself serves as the token of the latest clash. A newer fight replaces it
    // during the wait below, and the older one then ends without a tip and leaves the effect to
    // its successor.
    this.shownFight = fight;
    effect.active = true;
    const isOdins = GameUtil.userInfo.Camp === GodWarCampEnum.AODING;
    // The comparison picks the animation by which camp attacks, not by who watches: an AODING
    // player who attacks (true, true) and a ZHOUSHI player who defends (false, false) both see
    // `animation1`.
    await effect.get('eff', Skeleton).perform(isOdins === (fight.type === Role.ATTACKER) ? 'animation1' : 'animation2');
    // The page was hidden, or the next fight has begun.
    if (this.shownFight !== fight) return;
    effect.active = false;
    this.creatAttackOrDefenseTips(fight);
  }

  creatAttackOrDefenseTips(fight: GodFightStartFightResponse): void {
    const tip = (fight.type === Role.ATTACKER ? this.attackTip : this.defenseTip).instantiate();
    tip.component(GodWarResultTips).initView(fight);
    this.node.addChild(tip);
    slideAcross(tip, this.node.toWorld({ x: 0, y: TIP_Y }).y);
  }

  private askPage(): void {
    this.sendGameMsg(CmdCode.GOD_FIGHT_FIGHT_PAGE);
  }

  private showArms(name: 'attackWeapon' | 'defenseProp', id: number, count: number): void {
    const arms = this._view?.get(name);
    if (!arms) return;
    const urls = GodWarDataConfig.getWeaponUrlByID(id);
    // An id without pictures gives empty paths, which are skipped, so the sprites keep what they
    // showed; the count below is written all the same.
    for (const part of ['icon', 'name'] as const)
      if (urls[part]) void this.loadSpriteFrame(urls[part], arms.get(part, Sprite));
    arms.get('layout/count', Label).string = awardCountText(id, count);
  }
}

function fillCell(cell: Node, propId?: number | false): void {
  cell.get('award', AwardIconComponent).setIconCustomCount(propId || undefined, '');
}
