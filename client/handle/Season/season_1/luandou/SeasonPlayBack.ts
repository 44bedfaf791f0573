/*
 * Replays a fight from a single server reply. initView lines up both sides, plays the opening
 * animation, then awaits the reports one after another before the result is shown. The maps filled
 * by deploy tie the server's positions to nodes and the nodes to cards, so the line-up must come
 * before the first strike. A strike is drawn with a copy of the attacker's card, while the damage
 * and the remaining health land on the target's own node.
 */
import { Strikes } from '@game/client/handle/Season/battle/Strikes';
import { Season5PreConfig } from '@game/client/handle/Season/season_5_pre/Season5PreData';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import {
  buildProto,
  CmdCode,
  type SeasonSgldCard,
  type SeasonSgldFightResp,
  type SeasonSgldReport,
} from '@game/common/proto';
import { act, bind, log, Node, type Point, Prefab, Skeleton } from '@game/engine';
import { HeroStateEnum, SeasonLuanDouConfig } from '../SeasonLuanDouConfig';
import { SeasonSanguoLuanDouHero } from './SeasonSanguoLuanDouHero';

const FLIGHT_SECONDS = 0.35;
const REACH = 30;
const DAMAGE_ASIDE = 70;

/** Plays the last war of the player's camp, blow by blow. */
export class SeasonPlayBack extends WebsocketComponent {
  mineCamp = bind(Node);
  enemyCamp = bind(Node);
  enemyName = bind(Node);
  cardLayer = bind(Strikes);
  /** The card that flies in the place of one that strikes. */
  cardPre = bind(Prefab);
  result = bind(Skeleton);
  vs = bind(Skeleton);

  private _data?: SeasonSgldFightResp;
  /** By the position that the server gives them. */
  private readonly _selfHero = new Map<number, Node>();
  private readonly _enemyHero = new Map<number, Node>();
  /**
   * Keyed by node, so both sides can share it; a position alone could stand for a hero on either
   * side.
   */
  private readonly cards = new Map<Node, SeasonSgldCard>();

  override onLoad(): void {
    this.listen(CmdCode.SEASON_SGLD_FIGHT, buildProto.SeasonSgldFightResp, fight => {
      // One fight is enough: a second reply would play over the first.
      if (!this._data) void this.initView(fight);
    });
    this.sendLoginMsg(CmdCode.SEASON_SGLD_FIGHT);
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  async initView(fight: SeasonSgldFightResp): Promise<void> {
    this._data = fight;
    const { camp } = SeasonLuanDouConfig.getHeroInfoByID(fight.enemy[0]?.id ?? 0);
    showOnly(this.enemyName, Season5PreConfig.getShowNameByCamp(camp).en);
    this.deploy(this.mineCamp, fight.self, this._selfHero);
    this.deploy(this.enemyCamp, fight.enemy, this._enemyHero);
    this.vs.node.active = true;
    await this.vs.perform('animation1');
    // The popup may have been closed during the animation, and its nodes must not be touched after
    // that.
    if (!this.isValid) return;
    this.vs.node.active = false;
    await this.playFightReport();
  }

  setHeroInfo(node: Node, card: SeasonSgldCard, state: HeroStateEnum): void {
    const hero = node.component(SeasonSanguoLuanDouHero);
    hero.initHeroInfo(card);
    hero.setHeroState(state);
    // Comes last because the setter also fills the current health and turns a card with 0 health
    // to DEATH, which a later setHeroState would cover up.
    hero.HeroTotalHp = card.hp;
  }

  playUnderAttactEff(node: Node, angle = 3): void {
    // One turn goes to the angle and back to 0 in 0.1 seconds. It runs twice, so the shake lasts
    // 0.2 seconds and leaves the node upright.
    const turn = act.sequence(act.rotateTo(0.05, angle), act.rotateTo(0.05, 0));
    node.run(act.sequence(turn, turn));
  }

  async playFightReport(): Promise<void> {
    for (const report of this._data?.reports ?? []) await this.playStrike(report);
    log.info('战斗播放结束');
    await this.showResult();
  }

  creatHpEff(damage: number, at: Point): void {
    this.cardLayer.showDamage(damage, at);
  }

  async showResult(): Promise<void> {
    const clip = this._data?.success ? 'animation1' : 'animation2';
    this.result.node.active = true;
    await this.result.perform(clip);
    if (this.isValid) this.result.setAnimation(0, `${clip}_1`, true);
  }

  private deploy(camp: Node, cards: readonly SeasonSgldCard[], places: Map<number, Node>): void {
    camp.children.forEach((node, index) => {
      // Nodes beyond the last card are hidden. With two cards, the third node gets undefined and
      // stays out of both maps.
      const card = cards[index];
      node.active = card !== undefined;
      if (!card) return;
      this.setHeroInfo(node, card, HeroStateEnum.FIGHT);
      places.set(card.type, node);
      this.cards.set(node, card);
    });
  }

  private async playStrike({ self, pos, targetPos, damage, targetRemainHp }: SeasonSgldReport): Promise<void> {
    const [attackers, targets] = self ? [this._selfHero, this._enemyHero] : [this._enemyHero, this._selfHero];
    const [attacker, target] = [attackers.get(pos), targets.get(targetPos)];
    const card = attacker && this.cards.get(attacker);
    if (!attacker || !target || !card) return;
    const copy = this.cardPre.instantiate();
    copy.component(SeasonSanguoLuanDouHero).initHeroInfo(card);
    copy.component(SeasonSanguoLuanDouHero).setHeroState(HeroStateEnum.NOTHING);
    const at = this.cardLayer.placeOf(target);
    const fly = (to: Point) => act.moveTo(FLIGHT_SECONDS, to);
    // The copy stops 30 beside the target, on the striker's side: with the target at x 400, the
    // own hero flies to 370 and an enemy to 430.
    await this.cardLayer.play({
      attacker,
      copy,
      to: { x: at.x + (self ? -REACH : REACH), y: at.y },
      lunge: to => act.sequence(fly(to), act.delay(0.15)),
      hit: () => {
        this.creatHpEff(damage, { x: at.x + DAMAGE_ASIDE, y: at.y });
        // The health comes from the server rather than from subtracting the damage. At 0 the
        // setter also marks the hero as dead.
        target.component(SeasonSanguoLuanDouHero).HeroCurHp = targetRemainHp;
        this.playUnderAttactEff(target, self ? -3 : 3);
      },
      withdraw: fly,
    });
  }
}
