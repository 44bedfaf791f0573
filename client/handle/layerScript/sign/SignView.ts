/*
 * Draws the seven-day page from the server's reply and turns clicks into claims. onLoad registers
 * setData for that reply and then asks for the page. The day button, the one-key button and the
 * boxes all go through collect and differ in receiveType; the draw for a multiple has its own
 * request. Both kinds hand playTurn a refresh that asks for the page again, so marks and buttons
 * change through setData and not in the click handlers.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { amountText } from '@game/client/util/amountText';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { TaskState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Collect } from '@game/common/data/signIn';
import {
  type Award,
  buildProto,
  CmdCode,
  type SevenDaySignInNoviceMultiRewardResp,
  type SevenDaySignInPageResp,
  type SevenDaySignInReceiveAwardResp,
} from '@game/common/proto';
import { bind, type ClickEvent, Label, Node, ProgressBar, RichText } from '@game/engine';
import { takeAwards } from '../award/credit';
import { markSigned, SignBase } from './SignBase';
import { SignDayItem } from './SignDayItem';
import { SignRewardItem } from './SignRewardItem';

/** The length of the bar's fill, by the days that are signed. */
export const totalLenArray = [0, 25, 70, 180, 230, 270, 335, 416];
/**
 * Shown in the maxGetMoney label; it limits nothing in this class.
 */
const MaxGetMoney = 100_000;

/**
 * The reply's receiveType tells what was claimed. The day and the one-key claim count as today's
 * sign-in, while a box's claim just takes its awards.
 */
function present(awards: readonly Award[], { receiveType }: SevenDaySignInReceiveAwardResp): void {
  if (receiveType === Collect.DAY || receiveType === Collect.ALL) markSigned();
  takeAwards(awards);
}

/** The reply has the whole award of the day, which was paid once before the lot. */
function addedBy({ multi, multiRewards: award }: SevenDaySignInNoviceMultiRewardResp): Award[] {
  // An award of 1500 at a multiple of 3 yields 1500 - 1500 / 3 = 1000, as 500 was credited before.
  // A multiple of 1, or a reply without an award, adds nothing.
  return award && multi > 1 ? [{ id: award.id, count: award.count - award.count / multi }] : [];
}

/** The other design of the sign-in: a newcomer's seven days, each of whose awards he may multiply by lot. */
export class SignView extends SignBase {
  daysContainerNode = bind(Node);
  leijiContainerNode = bind(Node);
  leijiCount = bind(Label);
  leijiProgress = bind(ProgressBar);
  vipTodayCollectedMark = bind(Node);
  vipAnimationNode = bind(Node);
  vipTipsNode = bind(Node);
  vipTipsLabel = bind(RichText);
  oneKeyGetNode = bind(Node);
  oneKeyGetSignedNode = bind(Node);
  maxGetMoney = bind(Label);

  override onLoad(): void {
    this.listen(CmdCode.SEVEN_DAY_SIGN_IN_PAGE_INFO, buildProto.SevenDaySignInPageResp, this.setData);
    this.refresh();
    this.maxGetMoney.string = amountText(MaxGetMoney);
    PlatformAPI.instance.fixUIOnStart(ViewConstantVals.SIGN.name, this);
  }

  clickCollect(): void {
    this.collect(Collect.DAY);
  }

  clickOneKeySign(): void {
    this.collect(Collect.ALL);
  }

  clickCollectOrDetails({ target }: ClickEvent): void {
    const { stage, rewardTipsNode } = target.component(SignRewardItem);
    // Read before the tips are hidden, since a second click on the same box would otherwise find
    // them closed and open them again.
    const wasShown = rewardTipsNode.active;
    this.clickHideAllTips();
    rewardTipsNode.active = stage?.status === TaskState.Unfinished && !wasShown;
    if (stage?.status === TaskState.Collectable) this.collect(stage.stageVal);
  }

  clickNewPlayerDouble({ target }: ClickEvent): void {
    // The card to reveal is found upwards from the clicked node. The request itself carries no
    // day, and without a card the draw still goes ahead.
    const doubleDayItem = target.getComponentInParents(SignDayItem);
    const draw = request(
      CmdCode.SEVEN_DAY_SIGN_IN_NOVICE_MULTI_REWARD,
      buildProto.SevenDaySignInNoviceMultiRewardResp,
      null,
      undefined,
      { awardsOf: addedBy },
    );
    void playTurn(this, draw, {
      show: reply => doubleDayItem?.reveal(reply),
      // The card tells what was won.
      credit: () => {},
      refresh: () => this.refresh(),
    });
  }

  clickShowVipTips(): void {
    this.vipTipsNode.active = true;
  }

  clickHideVipTips(): void {
    this.vipTipsNode.active = false;
  }

  clickClose(): void {
    PopDataLayer.of(this).close();
  }

  private clickHideAllTips(): void {
    for (const box of this.leijiContainerNode.children) box.component(SignRewardItem).rewardTipsNode.active = false;
  }

  private refresh(): void {
    this.sendLoginMsg(CmdCode.SEVEN_DAY_SIGN_IN_PAGE_INFO);
  }

  /**
   * receiveType is either a Collect value or a box's stageVal; present reads the field of the same
   * name from the reply.
   */
  private collect(receiveType: number): void {
    const claim = request(
      CmdCode.SEVEN_DAY_SIGN_IN_RECEIVE_AWARD,
      buildProto.SevenDaySignInReceiveAwardResp,
      buildProto.SevenDaySignInReceiveAwardReq,
      { receiveType },
    );
    void playTurn(this, claim, { present, refresh: () => this.refresh() });
  }

  private setData(page: SevenDaySignInPageResp): void {
    // Looks at the days alone, so a collectable box does not bring up the one-key button.
    const canOneKeyGet = page.signInRewards.some(({ status }) => status === TaskState.Collectable);
    const fullLength = this.leijiProgress.node.width;
    this.leijiCount.string = `${page.continueSignInDays}`;
    // With 3 signed days and a bar 416 wide this is 180 / 416, about 0.43. A count beyond the
    // table falls back to the full width and gives 1.
    this.leijiProgress.progress = (totalLenArray[page.continueSignInDays] ?? fullLength) / fullLength;
    this.vipTodayCollectedMark.active = page.vipRewardStatus === TaskState.Collected;
    this.vipAnimationNode.active = !this.vipTodayCollectedMark.active;
    this.vipTipsLabel.string = GameUtil.onGetRichText(page.vipRewardRules);
    // Days and nodes are paired by position, and entries without a node are skipped. The item gets
    // a day number that starts at 1.
    page.signInRewards.forEach((day, k) =>
      this.daysContainerNode.children[k]?.component(SignDayItem).setData(k + 1, day),
    );
    page.cumulativeSignInRewards.forEach((stage, k) =>
      this.leijiContainerNode.children[k]?.component(SignRewardItem).setData(stage),
    );
    this.oneKeyGetNode.active = canOneKeyGet;
    this.oneKeyGetSignedNode.active = !canOneKeyGet;
  }
}
