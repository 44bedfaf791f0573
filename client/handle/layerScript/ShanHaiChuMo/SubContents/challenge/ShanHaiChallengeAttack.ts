/*
 * Plays back a battle whose course is already in the reply. The view's data brings the levels,
 * names and full hit points, and the first entry of the battle list brings the blows and the
 * winner. The entrance animation starts the loop over the blows, which shares the damage totals
 * with strike, and endAttack then marks the loser and closes the view. The outcome is read from
 * the reply alone, so closing early cuts only the playback.
 */
import { hurtBoss } from '@game/client/handle/Game/roomPlay/qianpao/caveBoss';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Struck } from '@game/client/util/Components/animation/Struck';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { Effect, MusicManger } from '@game/client/util/sound/MusicManger';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto } from '@game/common/proto';
import { Animation, bind, bindAll, Label, log, Node, Prefab, ProgressBar, Sprite } from '@game/engine';
import { showTip } from '../../notices';
import { type Duel, ShanHaiRichLabelTips, ShanHaiViewConstantVals as Views } from '../../ShanHaiConstanVals';
import { showBeast } from './beasts';

const [HUNTER, BOSS] = [0, 1];
const _headPath = 'fish/activity/313/res/challenge/head/';

/** From a blow's start to its hit, from there to the next blow, and before and after the defeat mark. */
export const _dtList = { reduceDt: 0.8, nextRoundDt: 0.8, lostDt: 0.5 };

/** Replays one fight blow by blow. Each list has the hunter first. However it is closed, its result follows. */
export class ShanHaiChallengeAttack extends ResourceKeepComponent {
  p_headAry = bindAll(Sprite);
  p_hpAry = bindAll(ProgressBar);
  p_nameList = bindAll(Label);
  p_loseNode = bindAll(Node);
  p_atkLbNode = bindAll(Node);
  p_reduceHpPre = bind(Prefab);
  p_anim = bind(Animation);
  p_bossNode = bind(Node);
  p_struck = bindAll(Struck);

  private duel!: Duel;
  /**
   * Damage taken so far by each side, indexed by the defender and not by the one who strikes.
   */
  private _allDamage = [0, 0];

  private get _atkData() {
    // With an empty battle list this is a message created from no fields, so the readers needn't
    // handle undefined.
    return this.duel.resp.battleList.at(0) ?? buildProto.ShanHaiBattle.create({});
  }

  private get _hp(): number[] {
    // The full hit points, in the same order as the damage totals, so that one index serves both.
    return [this.duel.mHp, this.duel.oHp];
  }

  override onLoad(): void {
    this.duel = PopDataLayer.of(this, Views.ChallengeAttackLayer).data;
    const { mLv, oLv, oName } = this.duel;
    const { bossImage } = this._atkData;
    this.p_nameList[HUNTER].string = `Lv.${mLv} 我`;
    this.p_nameList[BOSS].string = `Lv.${oLv} ${oName}`;
    // A bar shows the share of hit points left, from 0 to 1, so both sides start full.
    for (const bar of this.p_hpAry) bar.progress = 1;
    GameUtil.newLoadHead(this, this.p_headAry[HUNTER]);
    void this.loadSpriteFrame(_headPath + bossImage, this.p_headAry[BOSS]);
    void showBeast(this, this.p_bossNode, bossImage);
  }

  override onDestroy(): void {
    // Runs for a click partway through as well as for the normal end, so the tip or the win view
    // is opened from one place. A win of 0 means that the hunter lost.
    if (this._atkData.win === 0) void showTip(ShanHaiRichLabelTips.challengAttackError);
    else open(Views.ChallengeWin, this.duel.resp);
  }

  /** Called by the entrance animation when it has played. */
  async initAnimCallBack(): Promise<void> {
    for (const [round, damage] of this._atkData.damageList.entries()) {
      // The first blow falls at once. Each later one starts 0.8 + 0.8 = 1.6 seconds after the one
      // before it, so the third starts at 3.2 seconds.
      if (round > 0) await this.wait(_dtList.reduceDt + _dtList.nextRoundDt);
      // The sides take turns and the hunter begins: round 0 hits the boss, round 1 the hunter,
      // round 2 the boss again.
      void this.strike(round % 2 ? HUNTER : BOSS, damage);
    }
    await this.endAttack();
  }

  onClickEnd(): void {
    this.onClickClose();
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  private async strike(defender: number, damage: number): Promise<void> {
    this.p_anim.play(defender === BOSS ? 'attack_1' : 'attack_2');
    const taken = (this._allDamage[defender] += damage);
    await this.wait(_dtList.reduceDt);

    this.p_struck[defender].take(this.node);
    if (defender === BOSS) hurtBoss(this.p_bossNode);
    MusicManger.playEffectById(Effect.SHANHAI_CHALLENGATK);
    // With 1000 hit points and blows of 300 and 900, the bar goes to 0.7 and then to 0, since 1 -
    // 1.2 would be negative.
    this.p_hpAry[defender].progress = Math.max(0, 1 - taken / this._hp[defender]);
    const number = this.p_atkLbNode[defender].addChild(this.p_reduceHpPre.instantiate());
    number.get('layout/lb', Label).string = `-${damage}`;
    // The number is destroyed only after its animation has played. Without that, spent numbers
    // would pile up under the node.
    await number.component(Animation).perform(0);
    number.destroy();
  }

  private async endAttack(): Promise<void> {
    log.info('总计伤害：', this._allDamage, ' ,初始化总血量:', this._hp);
    await this.wait(_dtList.lostDt);
    this.p_loseNode[this._atkData.win === 0 ? HUNTER : BOSS].active = true;
    await this.wait(_dtList.lostDt);
    this.onClickClose();
  }
}
