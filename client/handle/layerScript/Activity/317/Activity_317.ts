/*
 * Runs a page of goals that are met with points, beside a list of the fish that bring them. The
 * page data is asked for on load and again after a claim, and showPage spreads it over the rules,
 * the fish list and the goal rows. The way to a room takes two steps: goOn asks for a
 * recommendation, and the listener set in onLoad enters the room.
 */
import { enterRecommendedRoom } from '@game/client/handle/Game/miniGames/enterRecommendedRoom';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { closeViews, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { type BossFightingFish, type BossFightingPageInfoResp, buildProto, CmdCode } from '@game/common/proto';
import { bind, Label, List, type Node, RichText, Sprite } from '@game/engine';
import { taskStateOf } from '@game/common/data/claims';
import { GoalPage } from '../centre/GoalPage';
import { ViewConstantVals_317 } from './Activity317_Constant';
import { floorPoints } from './floorPoints';

/** The boss fights: which fish count, and awards for the points that they brought. */
export class Activity_317 extends GoalPage {
  fishList = bind(List);
  ruleLabel = bind(RichText);

  private fishData: readonly BossFightingFish[] = [];

  override onLoad(): void {
    super.onLoad();
    this.listen(CmdCode.BOSS_FIGHTING_PAGE_INFO, buildProto.BossFightingPageInfoResp, this.showPage);
    // The answer to goOn arrives here. The centre closes only if enterRecommendedRoom reports
    // success; otherwise the page stays open.
    this.listen(
      CmdCode.GAMEROOM_RECOMMEND,
      buildProto.RecommendRoomResp,
      room => enterRecommendedRoom(room) && closeViews(ViewConstantVals.ACTIVITY),
    );
    this.askPage();
  }

  renderEvent_fish(row: Node, index: number): void {
    const { fishName, fishType } = this.fishData[index];
    row.get('name', Label).string = fishName;
    GameUtil.setSmallFishIcon(this, row.get('icon', Sprite), fishType);
  }

  async onClickRank(): Promise<void> {
    const ranks = await this.askLoginData(CmdCode.BOSS_FIGHTING_RANKING_LIST, buildProto.BossFightingRankListResp);
    // Without an answer nothing opens.
    if (ranks) open(ViewConstantVals_317.RankLayer, ranks);
  }

  /**
   * Caps the points at the goal, so 80 points towards 50 read as 50 of 50.
   */
  protected showProgress(row: Node, { has, need }: { has: number; need: number }): void {
    row.get('score', Label).string = [Math.min(has, need), need].map(points => getNumStrKeepPointTwo(points)).join('/');
  }

  protected claim(stepVal: number): Promise<unknown> {
    const claim = request(
      CmdCode.BOSS_FIGHTING_RECEIVE_AWARD,
      buildProto.BossFightingRewardResp,
      buildProto.BossFightingRewardReq,
      { stepVal },
    );
    return playTurn(this, claim, { present: GameUtil.GetReward, refresh: () => this.askPage() });
  }

  /** The server says which room suits the player. */
  protected goOn(): void {
    // Set before the query goes out, so that it already holds when the answer comes.
    GameUtil.globalDataInfo.richManGameRoomReCommend = true;
    GameUtil.queryGameRoomReCommend();
  }

  private askPage(): void {
    this.sendLoginMsg(CmdCode.BOSS_FIGHTING_PAGE_INFO);
  }

  private showPage({ currentPoints, rules, timeStr, bosses, items }: BossFightingPageInfoResp): void {
    // One total serves all goals. Cutting it instead of rounding keeps a goal from looking reached
    // too early: 49.999 becomes 49.99, not 50.
    const has = floorPoints(currentPoints);
    this.ruleLabel.string = GameUtil.onGetRichText(rules);
    // The rows read this array by index, so it must be in place before the list gets its count.
    this.fishData = bosses;
    this.fishList.numItems = bosses.length;
    this.showGoals(
      timeStr,
      items.map(({ stepVal, rewards, status }) => ({
        has,
        need: stepVal,
        awards: rewards,
        state: taskStateOf(status),
      })),
    );
  }
}
