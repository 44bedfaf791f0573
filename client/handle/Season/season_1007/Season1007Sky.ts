/*
 * Runs the climb's main view: it asks for the page, draws hero, guardian, skills and prices from
 * it, and plays fights back. The server decides everything; a training or a challenge is sent, and
 * its result leads to a new request for the page, which initView draws. A challenge goes through
 * playTurn, whose answer holds the whole fight as rounds of steps, played one after another on the
 * arena. While maskNode is active, initView drops pages, so that a redraw can't disturb the
 * playback. The choice to skip fights is kept in local data between visits.
 */
import { countTextOf } from '@game/client/handle/layerScript/Activity/awardText';
import { RoomPlayEvent } from '@game/client/handle/Game/roomPlay/RoomPlayConfig';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { ContBtn } from '@game/client/util/Components/buttons/ContBtn';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { LocalDataManager } from '@game/client/util/LocalDataManager';
import { PureUtils } from '@game/client/util/PureUtils';
import { open, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ClimbOption, FighterId, Side, Training } from '@game/common/data/skyClimb';
import {
  type Award,
  buildProto,
  CmdCode,
  type SeasonJsjctChallengeRes,
  type SeasonJsjctCost,
  type SeasonJsjctMainPageResp,
  type SeasonJsjctOptRes,
  type SeasonJsjctSkill,
  type SeasonJsjctStep,
} from '@game/common/proto';
import { act, Animation, bind, type ClickEvent, events, Label, List, Node } from '@game/engine';
import { Season1007Arena } from './Season1007Arena';
import { countOf, Season1007Attributes } from './Season1007Attributes';
import { Season1007Config } from './Season1007Config';
import { getSkillInfoByID, Season1007PropertyEnum as Property, Season1007SkillEnum as Skill } from './Season1007Data';
import { Season1007Ladder } from './Season1007Ladder';
import { Season1007Skill } from './Season1007Skill';
import { checkRule } from './seasonRules';

/**
 * Serves as the key in LocalDataManager under which the choice to skip fights is stored.
 */
const { CancelFight } = Season1007Config.Event;
const HOLD_SECONDS = 0.3;
/** How long the club's own skill lasts: until its hit, and from there to its end. */
const CLUB_SECONDS = [0.75, 1];
const BUFF_SECONDS = 1;
/**
 * Stands in for the image of a side that playerInfo doesn't list.
 */
const NOBODY = -2;
const TIPS_FADE = act.sequence(act.delay(2), act.fadeOut(1));
/** The buttons' custom data. */
export const SkyButton = { back: '1', skip: '2', challenge: '3', rule: '4' } as const;
/** The plus signs' custom data. */
export const Plus = { tokens: '1', pills: '2', attack: '3', hp: '4', speed: '5', defence: '6' } as const;
/**
 * Tokens and pills have no entry here, and that is how clickAddCb tells the shop's buttons from
 * the trainings.
 */
const TRAININGS: Partial<Record<string, number>> = {
  [Plus.attack]: Training.ATTACK,
  [Plus.hp]: Training.HP,
  [Plus.speed]: Training.SPEED,
  [Plus.defence]: Training.DEFENCE,
};

/** The climb through the floors of heaven: a hero to train, a guardian to beat, and above the last floor the ladder. */
export class Season1007Sky extends WebsocketComponent {
  skillLayout = bind(Node);
  dhIcon = bind(Node);
  curSkyFloor = bind(Label);
  attributes = bind(Season1007Attributes);
  upCostLab = bind(Label);
  assetsA = bind(AwardIconComponent);
  assetsB = bind(AwardIconComponent);
  fightCost = bind(AwardIconComponent);
  skyView = bind(Node);
  rankView = bind(Season1007Ladder);
  challengeStateNode = bind(Node);
  roleLayer = bind(Season1007Arena);
  /** Takes all touches from a challenge to its result. */
  maskNode = bind(Node);
  curAwardList = bind(List);
  /** Holds the list. */
  awardPanel = bind(Node);
  curRound = bind(Node);
  cancelFightNode = bind(Node);
  tips = bind(Node);
  /** Has the clips "win" and "lose". */
  result = bind(Animation);

  /**
   * While true, playbackChallenge leaves out the rounds and goes straight to the result.
   */
  private _cancelState = false;
  private _data?: SeasonJsjctMainPageResp;
  private _checkAwardState = false;

  set CurRound(round: number) {
    this.curRound.get('value', Label).string = `当前回合数: ${round}`;
  }

  set CurSkyFloor(floor: number) {
    this.curSkyFloor.string = `第${PureUtils.convertNumberToChPlus(floor)}重天`;
  }

  set DhIcon(isShown: boolean) {
    this.dhIcon.active = isShown;
  }

  override onLoad(): void {
    // The comparison with true turns a value that was never stored into false, so fights are shown
    // by default.
    this.switchSkipping(LocalDataManager.getValueByKey(CancelFight) === true);
    this.listen(CmdCode.SEASON_JSJCT_MAIN_PAGE, buildProto.SeasonJsjctMainPageResp, this.initView);
    this.listen(CmdCode.SEASON_JSJCT_OPT, buildProto.SeasonJsjctOptRes, this.onTrained);
    // Errors of other commands are passed over, since a held button sends nothing but
    // SEASON_JSJCT_OPT.
    events.on(ConstantVals.SERVER_ERROR, ({ cmd }) => cmd === CmdCode.SEASON_JSJCT_OPT && this.endHolds(), this);
    events.emit(ConstantVals.GAMEFIRECUTDOWNCLOSE);
    this.requestPage();
  }

  override onDestroy(): void {
    // The answer moves the mark on the room's list of floors.
    this.sendLoginMsg(CmdCode.SEASON_JSJCT_GAME_LEVEL);
    // The training of a button that is held may still be on its way.
    GameUtil.sendQueryThinPackInfo();
    super.onDestroy();
    events.emit(ConstantVals.GAMEFIRECUTDOWNOPEN);
  }

  clickBtnCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target);
    this.buttons[button]?.();
  }

  /**
   * The slot is an index into the page's ranks, and an empty slot does nothing. On the ladder a
   * rival is named by rank, so player.rank goes out where a floor would send its armyId.
   */
  clickChallengePlayer(_event: ClickEvent, slot: string): void {
    const player = this._data?.ranks[Number(slot)];
    if (!player) return;
    if (player.userId === GameUtil.userInfo.dwUserID) tell('无法挑战自己');
    else void this.challenge(player.rank);
  }

  /**
   * The list is filled when the panel opens; showFloorAwards does nothing on closing, and initView
   * calls it too, so an open panel follows the climb to the next floor.
   */
  clickCheckCurFloorAward(): void {
    this._checkAwardState = !this._checkAwardState;
    this.awardPanel.active = this._checkAwardState;
    this.showFloorAwards();
  }

  listCallAward(cell: Node, index: number): void {
    const award = this._data?.challengeAward[index];
    if (award) cell.component(AwardIconComponent).setIcon(award.id, award.count);
  }

  /** The first two lead to the shop, the others raise an attribute. */
  clickAddCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target, 0.3);
    const training = TRAININGS[button];
    if (training) this.reqOpt(ClimbOption.ATTRIBUTE, training);
    else open(Season1007Config.SubViewConfig.GIFT);
  }

  /**
   * Looked up by the button's custom data in clickBtnCb, where an unknown value is ignored. The
   * challenge button does nothing until the first page has arrived, because the guardian's armyId
   * comes from it.
   */
  private readonly buttons: Record<string, () => void> = {
    [SkyButton.back]: () => PopDataLayer.of(this).close(),
    [SkyButton.skip]: () => this.switchSkipping(!this._cancelState),
    [SkyButton.challenge]: () => this._data && void this.challenge(this._data.armyId),
    [SkyButton.rule]: () => checkRule(this, 'JSJCT'),
  };

  private requestPage(): void {
    this.sendLoginMsg(CmdCode.SEASON_JSJCT_MAIN_PAGE);
  }

  private reqOpt(opt: number, param: number): void {
    this.sendLoginMsg(CmdCode.SEASON_JSJCT_OPT, buildProto.SeasonJsjctOptReq, { opt, param });
  }

  /**
   * Sets the state, its tick and the stored value together, so the three can't drift apart.
   */
  private switchSkipping(isOn: boolean): void {
    this._cancelState = this.DhIcon = isOn;
    LocalDataManager.setValueByKey(CancelFight, isOn);
  }

  private get skillRows(): Season1007Skill[] {
    return this.skillLayout.children.map(row => row.component(Season1007Skill));
  }

  /** A page that arrives during a fight waits for its end, which asks for another. */
  private initView(page: SeasonJsjctMainPageResp): void {
    if (this.maskNode.active) return;
    this._data = page;
    const { currentLevel, pillCost, challengeCost, property, ranks, skills, armyId, armyHp } = page;
    // The page carries ranks once the hero is on the ladder; an empty list means an ordinary
    // floor. This one test picks the view, the challenge buttons and whether the arena's two roles
    // are wanted.
    const onLadder = ranks.length > 0;
    this.CurSkyFloor = currentLevel;
    this.curRound.active = false;
    this.cancelFightNode.active = true;
    this.upCostLab.string = countTextOf(pillCost);
    this.fightCost.setIconCustomCountPrefix(challengeCost?.id, challengeCost?.count, { prefix: 'x' });
    showHeld(this.assetsA, challengeCost);
    showHeld(this.assetsB, pillCost);
    this.attributes.setPlayerProperty(property);
    this.rankView.node.active = onLadder;
    this.skyView.active = !onLadder;
    // On the ladder the child "unchallenge" is shown and its siblings are hidden; on a floor it is
    // the other way round, as false === false is true for each sibling.
    for (const state of this.challengeStateNode.children) state.active = (state.name === 'unchallenge') === onLadder;
    if (onLadder) this.rankView.initRankPlayer(ranks);
    this.initSkill(skills);
    void this.roleLayer.initRole(FighterId.HERO, countOf(property, Property.HP) ?? 1, !onLadder, Side.LEFT);
    // An armyId of 0 means that no guardian stands here, so the right side is switched off even on
    // a floor.
    void this.roleLayer.initRole(armyId, armyHp, !onLadder && armyId !== 0, Side.RIGHT);
    this.showFloorAwards();
    // Tells the room whether a challenge can be paid for: with a price of 5, holding 5 gives true
    // and holding 4 gives false.
    if (challengeCost) events.emit(RoomPlayEvent.RP, challengeCost.myCount >= challengeCost.count);
  }

  private showFloorAwards(): void {
    if (this._checkAwardState) this.curAwardList.numItems = this._data?.challengeAward.length ?? 0;
  }

  private initSkill(skills: readonly SeasonJsjctSkill[]): void {
    // Rows and skills are paired by position, and a row beyond the end of the list is hidden. The
    // cooldown goes back to 0 because the last fight may have left one on the row. The button's
    // param is the skill's id, which the callback sends on as the training to do.
    this.skillRows.forEach((row, index) => {
      const skill = skills[index];
      row.node.active = Boolean(skill);
      if (!skill) return;
      row.initSkillInfo(skill);
      row.CdTime = 0;
      row.UpLvNode.component(ContBtn).initContBtnConfig({
        updateTime: HOLD_SECONDS,
        callback: (_event, id: number) => this.reqOpt(ClimbOption.SKILL, id),
        param: skill.id,
      });
    });
  }

  /**
   * Each entry pairs a skill's id with its remaining rounds. A skill that the list doesn't mention
   * is ready, so its row is set to 0 and loses the mask of the round before.
   */
  private setSkillCd(coolDowns: readonly Award[]): void {
    for (const row of this.skillRows) row.CdTime = countOf(coolDowns, row.SkillID) ?? 0;
  }

  /** A refusal ends what a held button would go on asking for. */
  private endHolds(): void {
    for (const { UpLvNode } of this.skillRows) UpLvNode.component(ContBtn).release();
  }

  /**
   * Levels, prices and held props have changed, so the page and the player's props are fetched
   * again. The effect plays at once from the answer itself, where param is the attribute or the
   * skill's id, depending on opt.
   */
  private onTrained({ opt, param, value }: SeasonJsjctOptRes): void {
    this.requestPage();
    GameUtil.sendQueryThinPackInfo();
    if (opt === ClimbOption.ATTRIBUTE) this.attributes.playAddPropertyEff(param, value);
    else this.playSkillUpEff(param);
  }

  private playSkillUpEff(skill: number): void {
    for (const row of this.skillRows) if (row.SkillID === skill) void row.playUpgrade();
  }

  private async challenge(armyId: number): Promise<void> {
    // The cost is taken from the page drawn last. Without one, the spread below adds nothing and
    // the turn runs without a price; with one, myCount is passed as what the player holds, and
    // showTips answers a shortage.
    const cost = this._data?.challengeCost;
    await playTurn(
      this,
      request(CmdCode.SEASON_JSJCT_CHALLENGE, buildProto.SeasonJsjctChallengeRes, buildProto.SeasonJsjctChallengeReq, {
        armyId,
      }),
      {
        ...(cost && { cost: { ...cost, held: cost.myCount, onShort: () => this.showTips() } }),
        shield: this.maskNode,
        show: fight => this.playbackChallenge(fight),
        refresh: () => this.requestPage(),
      },
    );
    // playRounds hides this node and initView switches its children but not the node itself, so it
    // has to be shown again here.
    this.challengeStateNode.active = true;
  }

  private showTips(): void {
    // An earlier fade may still be running and would go on lowering the opacity, so it is stopped
    // before the note is made opaque again. The note then stays for 2 seconds and fades during the
    // third.
    this.tips.stopAllActions();
    this.tips.opacity = 255;
    this.tips.run(TIPS_FADE);
  }

  private async playbackChallenge(fight: SeasonJsjctChallengeRes): Promise<void> {
    // With skipping on, or with no rounds in the answer, the result clip plays straight away.
    if (!this._cancelState && fight.rounds.length > 0) await this.playRounds(fight);
    await this.result.perform(fight.win ? 'win' : 'lose');
  }

  private async playRounds({ rounds, playerInfo, skillInterval }: SeasonJsjctChallengeRes): Promise<void> {
    this.curRound.active = true;
    // Everything that could be pressed or would cover the arena is hidden. The next page brings
    // back the ladder and the skip switch, while challenge brings back its own buttons.
    this.rankView.node.active = this.cancelFightNode.active = this.challengeStateNode.active = false;
    for (const { pos, totalHp } of playerInfo) this.roleLayer.enter(pos, totalHp);
    // The opening cooldowns are shown before the first round, and then each round's skillCool
    // replaces them.
    this.setSkillCd(skillInterval);
    const imageAt = (side: number) => playerInfo.find(({ pos }) => pos === side)?.image ?? NOBODY;
    for (const { round, roundInfo, skillCool } of rounds) {
      this.setSkillCd(skillCool);
      this.CurRound = round;
      // Each step is awaited, so blows follow one another in the server's order instead of
      // overlapping.
      for (const step of roundInfo) await this.playStep(step, imageAt(step.attackPos));
    }
  }

  /**
   * Plays one step by its skillId: below 0 clears the hero's buff display, 0 is a plain strike,
   * RYBF is the club, and any other id raises a buff. A step is passed over without a pause when
   * either fighter is absent. The attribute panel belongs to the hero, so it follows steps of the
   * left side alone.
   */
  private async playStep(step: SeasonJsjctStep, image: number): Promise<void> {
    const { skillId, attackPos, targetPos, effect } = step;
    const attacker = this.roleLayer.fighterAt(attackPos);
    if (!attacker || !this.roleLayer.fighterAt(targetPos)) return;
    this.roleLayer.bringForward(attackPos);
    const isOwn = attackPos === Side.LEFT;
    if (skillId < 0) {
      if (isOwn) this.attributes.setPlayerPropertyByBuffState([], false);
    } else if (skillId === 0) {
      await this.roleLayer.strike(step, image);
    } else if (skillId === Skill.RYBF) {
      // The hit is drawn 0.75 seconds into the skill and the step lasts 1 second more, so it takes
      // 1.75 seconds in all.
      attacker.setSkillState(skillId, 0);
      await this.wait(CLUB_SECONDS[0]);
      this.roleLayer.hit(step);
      await this.wait(CLUB_SECONDS[1]);
    } else {
      if (isOwn) this.attributes.setPlayerPropertyByBuffState(effect, true);
      // The fighter is given the amount of the skill's first property, or 0 when the effect
      // doesn't list it.
      attacker.setSkillState(skillId, countOf(effect, getSkillInfoByID(skillId).propertyIds[0]) ?? 0);
      await this.wait(BUFF_SECONDS);
    }
  }
}

/**
 * Shows what the player holds, myCount, and not the price in count.
 */
function showHeld(cell: AwardIconComponent, cost: SeasonJsjctCost | null): void {
  cell.setIcon(cost?.id, cost?.myCount);
}
