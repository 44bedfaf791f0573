/*
 * Shows the current level of the king road with both formations, and swaps this normal view for
 * the fight while one is played. A page comes in through setData, which stores it, draws it and
 * passes the price on to the result view through Season4Config.NeedProp. A challenge, from the
 * button or from CHALLENGE_AGAIN, runs as one turn: request, fight view, then a request for a
 * fresh page. CHALLENGE_OVER both restores the normal view and ends the turn's wait for the fight.
 */
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import {
  buildProto,
  CmdCode,
  type KingRoadHero,
  type SeasonKingRoadChallengePageRes,
  type SeasonKingRoadFightResp,
} from '@game/common/proto';
import { bind, type ClickEvent, events, Label, List, Node, Sprite } from '@game/engine';
import { roomRequest } from '../plays/roomRequest';
import { placeOf } from './chapters';
import { PLACES_IN_ROW, Season4Config, Season4WzzlSubContentIndex } from './Season4Data';
import { Season4Challenge } from './Season4Challenge';
import { Season4HeroItem } from './Season4HeroItem';

const CHAPTERS = 6;
const { CHALLENGE_OVER, CHALLENGE_AGAIN } = Season4Config.Event;

/**
 * The -1 values make Season4HeroItem hide the hero and show the invitation, while pos lets a click
 * on it tell which place was meant.
 */
const emptyPlace = (pos: number): KingRoadHero => ({ id: -1, lv: -1, pos, hp: -1 });

/** The level that the player stands before, and the fight for it. */
export class Season4KingRoad extends ActivitySubContentBaseComponent<SeasonKingRoadChallengePageRes> {
  /** The chapters. */
  lvTagList = bind(TagList);
  enemyLayout = bind(List);
  selfLayout = bind(List);
  tjPower = bind(Label);
  selfPower = bind(Label);
  firstPassPlayerName = bind(Label);
  passAward = bind(Node);
  firstPassAward = bind(Node);
  /** What the player holds of what a challenge costs. */
  selfProp = bind(AwardIconComponent);
  costProp = bind(AwardIconComponent);
  fightView = bind(Season4Challenge);
  normalView = bind(Node);
  /** Holds "challenge", the button, and what stands in its place: "no" without provisions, "done" after the last level. */
  fightState = bind(Node);
  fightBg = bind(Sprite);
  /**
   * The key of this tab's entry in Season4WzzlSubMsgMap, whose reply is the page type that setData
   * takes.
   */
  override subIndex: number = Season4WzzlSubContentIndex.King_ROAD;

  private _data: SeasonKingRoadChallengePageRes | null = null;

  set FightBg(chapter: number) {
    if (chapter >= 1 && chapter <= CHAPTERS)
      void this.loadSpriteFrame(`fish/Season/season_4/map/${chapter}`, this.fightBg);
  }

  override onLoad(): void {
    events.on(CHALLENGE_OVER, this.challengeOverCb, this);
    events.on(CHALLENGE_AGAIN, this.challenge, this);
  }

  override onDisable(): void {
    // Called directly instead of emitting the event, so leaving the tab during a fight puts the
    // normal view back for the next time.
    this.challengeOverCb();
    events.emit(ConstantVals.GAMEFIRECUTDOWNOPEN);
  }

  setData(page: SeasonKingRoadChallengePageRes): void {
    // Stored before drawing, because the list callbacks read the formations from _data and not
    // from an argument.
    this._data = page;
    this.initView(page);
    events.emit(ConstantVals.SEASON_ACT_SCOREUPDATE, page.chapter);
  }

  enemyListCall(cell: Node, index: number): void {
    // Cells run from left to right, while the server numbers places in its own way: cell 0 is
    // place 4, and cell 2 is place 1.
    const enemy = this._data?.levelInfo?.enemy.find(({ pos }) => pos === PLACES_IN_ROW[index]);
    // Set both ways, so a cell that was blank for one level is visible again when the next level
    // has an enemy there.
    cell.opacity = enemy ? 255 : 0;
    if (enemy) cell.component(Season4HeroItem).initInfo(enemy, false);
  }

  selfListCall(cell: Node, index: number): void {
    const place = PLACES_IN_ROW[index];
    const hero = this._data?.upHero.find(({ pos }) => pos === place) ?? emptyPlace(place);
    cell.component(Season4HeroItem).initInfo(hero, false, true);
    // The flags are ordered by the server's place number, which starts at 1, and not by the cell:
    // cell 0 is place 4 and reads rp[3].
    cell.get('rp').active = Boolean(this._data?.rp[place - 1]);
  }

  challengeOverCb(): void {
    this.showFight(false);
  }

  initView({ chapter, levelInfo, power, cost }: SeasonKingRoadChallengePageRes): void {
    this.showCurrentLv(chapter);
    this.tjPower.string = `推荐战力:${levelInfo?.recommendPower ?? 0}`;
    this.selfPower.string = `当前战力:${power}`;
    this.firstPassPlayerName.string = levelInfo?.firstPassName ?? '';
    GameUtil.setAwardIconComponent(this.passAward.children, levelInfo?.passAward ?? []);
    GameUtil.setAwardIconComponent(this.firstPassAward.children, levelInfo?.firstAward ?? []);
    // A page without a cost counts as a price of 0, which leads to "done" below.
    const { id = 0, count = 0, myCount = 0 } = cost ?? {};
    this.selfProp.setIcon(id, myCount);
    this.costProp.setIcon(id, count);
    // After the last level there is no price, since there is no further fight.
    this.costProp.node.active = count > 0;
    // With a price of 3, holding 5 shows "challenge" and holding 2 shows "no". The price of 0 is
    // tested first, as any holding would cover it.
    showOnly(this.fightState, count === 0 ? 'done' : myCount >= count ? 'challenge' : 'no');
    // Changes the shared object in place, since Season4ChallengeResult reads that same object;
    // replacing it would leave the result view with the old price.
    Object.assign(Season4Config.NeedProp, { id, count });
    this.enemyLayout.numItems = this.selfLayout.numItems = PLACES_IN_ROW.length;
  }

  showCurrentLv(chapterText: string): void {
    const current = placeOf(chapterText);
    const [normal] = this.lvTagList.iconNormalSpriteFrame;
    const [chosen] = this.lvTagList.iconDisabledSpriteFrame;
    // A player who has won the last chapter stays in it.
    this.FightBg = Math.min(current.chapter, CHAPTERS);
    // At chapter 3, level 2, tags 1 and 2 read as cleared, tag 3 reads "3-2", and the later ones
    // hide their state. A chapter beyond the last tag makes none current, so they all read as
    // cleared.
    this.lvTagList.getTagNodes().forEach((tag, index) => {
      const chapter = index + 1;
      const isCurrent = chapter === current.chapter;
      tag.get('icon', Sprite).spriteFrame = isCurrent ? chosen : normal;
      showOnly(tag.get('layout/name'), isCurrent ? 'select' : 'normal');
      const state = tag.get('layout/state', Label);
      state.node.active = chapter <= current.chapter;
      state.string = isCurrent ? `${chapter}-${current.level}` : '已通关';
    });
  }

  clickStartChallenge({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    this.challenge();
  }

  /** Resolves when the fight is over. */
  showFightView(fight: SeasonKingRoadFightResp): Promise<void> {
    // The report is handed over before the view is shown, so the previous fight doesn't appear
    // first.
    this.fightView.initFightReport(fight);
    this.showFight(true);
    events.emit(ConstantVals.GAMEFIRECUTDOWNCLOSE);
    // The promise keeps playTurn waiting until CHALLENGE_OVER. Listening once keeps a later fight
    // from resolving this one again.
    return new Promise(resolve => events.once(CHALLENGE_OVER, () => resolve(), this));
  }

  private challenge(): void {
    void playTurn(this, roomRequest(CmdCode.SEASON_KING_ROAD_CHALLENGE, buildProto.SeasonKingRoadFightResp), {
      show: fight => this.showFightView(fight),
      // The result view shows what was won.
      credit: () => {},
      // The fight changes the level, the price and what the player holds, so the page is asked for
      // anew instead of being adjusted here.
      refresh: () => this.sendGameMsg(CmdCode.SEASON_KING_ROAD_CHALLENGE_PAGE),
    });
  }

  private showFight(isShown: boolean): void {
    this.fightView.node.active = isShown;
    this.normalView.active = !isShown;
  }
}
