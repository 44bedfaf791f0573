/*
 * Draws the tower's page and runs its challenges and sword attacks. Each showing asks for the
 * page, and initView keeps it in _data, from which later turns take their prices and stocks. Both
 * kinds of turn go through playTurn: a challenge asks for the page afterwards, while an attack
 * plays the strike and then applies the reply, which may carry a whole new page.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { open } from '@game/client/util/shorthands';
import type { ViewDescriptor } from '@game/client/util/views/viewsIn';
import { props } from '@game/common/props/roomPlays';
import { buildProto, CmdCode, type YaoKu2PageResp, type YaoKu2UserFireResp } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, Label, Node, Skeleton } from '@game/engine';
import { hurtBoss, reloadBoss, strike } from './caveBoss';
import { FireType, QianPaoViewConstantVals } from './QianPaoConfig';

export const TowerButton = { challenge: '1', once: '2', all: '3' } as const;
export const ADD_STAMINA = '1';

const { GIFT_JIAN, GIFT_TILI } = QianPaoViewConstantVals;
const [SWORD, STAMINA] = [props.DEMON_SWORD.id, props.FINE_FIRE.id];
const CHALLENGED = 1;
const ON_GAME_CHANNEL = { onGameChannel: true };
/** The scale of each boss from the first; a negative one mirrors it. */
const _overturnBossIDConfig = [-1, 1, -1, -0.9, -1, -0.9, -0.9, -0.8, -0.85, 0.9];
/** From the strike's start to its hit, and the time to see the boss flinch. */
const SHOW = { [FireType.one]: 0.4, [FireType.all]: 1.2, flinch: 0.3 };

/**
 * Builds the callback for a turn that cannot be paid: it shows a tip, and the packs open only when
 * that is confirmed.
 */
const offerPacks = (str: string, packs: ViewDescriptor) => () =>
  ResourceLoadUtil.openTips({ str, okCall: () => open(packs) });

/** The tower: each floor is challenged for stamina, then attacked with swords until it is passed. */
export class QianPaoNewCoveWar extends WebsocketComponent {
  /** Three floors from the top, each with "ta/ta1", "ta/ta2", "state/pass/lv" and "state/nopass/lv". */
  floorNode = bindAll(Node);
  passAward = bindAll(AwardIconComponent);
  /** The swords and the stamina that are held. */
  assets1 = bind(AwardIconComponent);
  assets2 = bind(AwardIconComponent);
  /** Holds the groups "challengeBtn" and "attack". */
  btnsNode = bind(Node);
  challengeCost = bind(AwardIconComponent);
  bossNode = bind(Node);
  swords = bind(Skeleton);

  private _data?: YaoKu2PageResp;

  override onLoad(): void {
    this.listen(CmdCode.YAO_KU_DUO_BAO2_PAGE, buildProto.YaoKu2PageResp, this.initView);
  }

  override onEnable(): void {
    this.askPage();
  }

  initView(page: YaoKu2PageResp): void {
    this._data = page;
    // The first cell always shows the beans, with a text for their amount, so the awards are
    // shifted by one: page.awards[0] goes to passAward[1].
    const [beans, ...others] = this.passAward;
    beans.setIconCustomCount(ConstantVals.PROPDATA_LUCKYSCORE, '大量幸运豆');
    others.forEach((cell, index) => {
      const award = page.awards.at(index);
      cell.setIcon(award?.id, award?.count);
    });
    this.assets1.setIcon(SWORD, page.leftBomb);
    this.assets2.setIcon(STAMINA, page.points);
    this.challengeCost.setIconCustomCount(STAMINA, `x${page.needPoint}`);
    showOnly(this.btnsNode, page.levelState === CHALLENGED ? 'attack' : 'challengeBtn');
    this.initFloorInfo(this.getShowLevelInfo(page.currLevel), page.currLevel);
    void this.loadBoss(page.currLevel);
  }

  /** The three floors around that one, the highest first. */
  getShowLevelInfo(level: number): number[] {
    // At least 2, so that the lowest floor shown is 1: level 1 gives 3, 2, 1 and level 7 gives 8,
    // 7, 6. The sign is dropped, so -4 gives 5, 4, 3.
    const middle = Math.max(2, Math.abs(level));
    return [middle + 1, middle, middle - 1];
  }

  initFloorInfo(levels: readonly number[], current: number): void {
    this.floorNode.forEach((floor, index) => {
      const level = levels[index];
      // This comparison keeps the sign, so a negative level marks none of the three floors as the
      // current one.
      showOnly(floor.get('ta'), level === current ? 'ta2' : 'ta1');
      showOnly(floor.get('state'), level === current ? 'pass' : 'nopass');
      for (const sign of floor.get('state').children) sign.get('lv', Label).string = `第${level}关`;
    });
  }

  async loadBoss(level: number): Promise<void> {
    const boss = await reloadBoss(this, this.bossNode, level);
    if (!boss) return;
    // The boss's node is named by its number, counted from 1. Boss 4 gets -0.9 across and 0.9
    // upwards, so it is mirrored but not upside down.
    boss.scaleX = _overturnBossIDConfig[Number(boss.name) - 1];
    boss.scaleY = Math.abs(boss.scaleX);
  }

  clickBtnCb(_event: ClickEvent, button: string): void {
    if (button === TowerButton.challenge) this.challenge();
    else this.reqAttack(button === TowerButton.once ? FireType.one : FireType.all);
  }

  clickAddPropCb(_event: ClickEvent, prop: string): void {
    open(prop === ADD_STAMINA ? GIFT_TILI : GIFT_JIAN);
  }

  /**
   * Either kind of attack needs just one sword in hand; what is left afterwards comes from the
   * reply's leftBomb.
   */
  reqAttack(fireCount: FireType): void {
    const attack = request(
      CmdCode.YAO_KU_DUO_BAO2_FIRE,
      buildProto.YaoKu2UserFireResp,
      buildProto.YaoKu2UserFireReq,
      { fireCount },
      ON_GAME_CHANNEL,
    );
    // Set last in show, so a turn that ends before its outcome was drawn asks for the page
    // instead.
    let isAnswered = false;
    void playTurn(this, attack, {
      cost: { id: SWORD, count: 1, held: this._data?.leftBomb ?? 0, onShort: offerPacks('诛邪剑不足', GIFT_JIAN) },
      show: async reply => {
        await this.playStrike(fireCount);
        this.showOutcome(reply);
        isAnswered = true;
      },
      refresh: () => isAnswered || this.askPage(),
    });
  }

  private challenge(): void {
    // Price and stock come from the page, so no challenge can start before it is there.
    if (!this._data) return;
    const { needPoint: count, points: held } = this._data;
    void playTurn(
      this,
      request(CmdCode.YAO_KU_DUO_BAO2_OPEN, buildProto.YaoKu2OpenResp, null, undefined, ON_GAME_CHANNEL),
      {
        cost: { id: STAMINA, count, held, onShort: offerPacks('体力不足', GIFT_TILI) },
        refresh: () => this.askPage(),
      },
    );
  }

  /**
   * One sword takes 0.4 + 0.3 = 0.7 s, all of them 1.2 + 0.3 = 1.5 s. The flinch is waited for
   * because the outcome may load another boss.
   */
  private async playStrike(kind: FireType): Promise<void> {
    strike(this.swords, kind);
    await this.wait(SHOW[kind]);
    hurtBoss(this.bossNode);
    await this.wait(SHOW.flinch);
  }

  private showOutcome({ refresh, leftBomb }: YaoKu2UserFireResp): void {
    if (refresh) return this.initView(refresh);
    // The next attack reads its stock from _data, so the count must change there as well as on the
    // icon.
    if (this._data) this._data.leftBomb = leftBomb;
    this.assets1.setIcon(SWORD, leftBomb);
  }

  private askPage(): void {
    this.sendGameMsg(CmdCode.YAO_KU_DUO_BAO2_PAGE);
  }
}
