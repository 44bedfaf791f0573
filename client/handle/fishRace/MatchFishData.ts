/*
 * Keeps the race's state in static fields, so that the scene and the views share it without
 * passing it on. `MatchFishScene` fills in the stakes, costs and path from the server's messages,
 * and the helpers turn a stored path or a refused request into something to show.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { GameUtil } from '@game/client/util/GameUtil';
import { BetKind, RACE_LENGTH, RaceResult, RaceSkill, RaceStage, SPRINT_LENGTH } from '@game/common/data/fishRace';
import { shortageInWords } from '@game/common/data/relief';
import type { PushSaiYuResult } from '@game/common/proto';
import { scenes } from '@game/engine';

/** What the views of the race share. */
export class MatchFishData {
  static readonly instance = new MatchFishData();

  static readonly RACE_LENGTH = RACE_LENGTH;
  static readonly SPRINT_LENGTH = SPRINT_LENGTH;
  static readonly MATCHFISHSTAGE_BET = RaceStage.BET;
  static readonly MATCHFISHSTAGE_COUNTDOWN = RaceStage.COUNTDOWN;
  static readonly MATCHFISHSTAGE_RUN = RaceStage.RUN;
  static readonly MATCHFISHSTAGE_AWARD = RaceStage.AWARD;
  static readonly MATCHFISHSTAGE_STOPRUNING = RaceStage.STOPPED;
  static readonly BETTYPE_SCORE = BetKind.SCORE;
  static readonly BETTYPE_DIAMOND = BetKind.DIAMOND;
  static readonly SKILL_HAMMER = RaceSkill.HAMMER;
  static readonly SKILL_FORZEN = RaceSkill.FREEZE;

  /** The stakes by kind and level, and the costs by skill. The server replaces both. */
  static BETTYPE_SCORE_NUMBER = [
    [1000, 10_000, 100_000],
    [5, 50, 500],
  ];
  static SKILL_COST_LIST = [0, 2, 5];

  static betType: number = BetKind.SCORE;
  static betSelectLevel = 0;
  static selectSkillType: number = RaceSkill.NONE;
  /**
   * Null from the start of betting until the server pushes the race's path.
   */
  static MATCHFISH_PATHES: PushSaiYuResult | null = null;

  isAwardPollRace = false;

  /** The index of the fish that wins the stored race. */
  static get winner(): number | null {
    // Ids count from 1, so a first id of 3 gives index 2. Without a path or ids the result is
    // null.
    const number = MatchFishData.MATCHFISH_PATHES?.ids[0];
    return number ? number - 1 : null;
  }

  /** `beans` is the price, unless it is in diamonds. */
  static tellIfTooPoor(result: number, beans = 0): void {
    // Any other result is passed over, so callers may hand in every answer.
    if (result !== RaceResult.TOO_POOR) return;
    const { serverScore, lUserInsure, newUserMemberOrder } = GameUtil.userInfo;
    const shortage = shortageInWords(serverScore + lUserInsure, newUserMemberOrder);
    // The shortage is told only through the callback of the offer.
    if (beans) GameUtil.offerBeans(beans, () => MatchFishData.MATCHFISH_OPENTIPS(shortage));
    else MatchFishData.MATCHFISH_OPENTIPS('消耗道具不足，请购买!');
  }

  static MATCHFISH_OPENTIPS(text: string): void {
    const addNode = scenes.canvas?.child('TipsLayer');
    void ResourceLoadUtil.openTipsSml(text, { time: 4, isShielding: false, isCenter: false, addNode });
  }
}
