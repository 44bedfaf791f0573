/*
 * Shows the boss page and starts battles from it. A page comes in through reloadData, which fills
 * the labels and restarts the recovery count-down. The buttons and the continue event both end in
 * challenge, which checks the strength, sends the request and leaves the replay and the refresh to
 * playTurn. Asking for a page only sends the question; the labels change when reloadData is called
 * with the answer.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { whenPagesAreThere } from '@game/client/util/Components/turn/pages';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { open } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { BattleType } from '@game/common/data/demonHunt';
import { buildProto, CmdCode, type ShanHaiBossBattleResp, type ShanHaiBossPageResp } from '@game/common/proto';
import { bind, type ClickEvent, events, Label, Node, Sprite } from '@game/engine';
import { describeProp, showRule } from '../../notices';
import { ShanHaiNotifyEvent, ShanHaiRichLabelTips, ShanHaiViewConstantVals as Views } from '../../ShanHaiConstanVals';
import { rangeText, showBeast } from './beasts';

/** The battle type of each button. */
const _btnName = { one: BattleType.ONE, all: BattleType.ALL };

/** The beast that is next, the hunter's strength, and the two ways to fight. */
export class ShanHaiChallengeBoss extends WebsocketComponent {
  p_rankLvLb = bind(Label);
  p_nameLb = bind(Label);
  p_lvLb = bind(Label);
  p_atkLb = bind(Label);
  p_defLb = bind(Label);
  p_hpLb = bind(Label);
  p_doneAward = bind(Sprite);
  p_doneAwardLb = bind(Label);
  p_myPsLb = bind(Label);
  p_needPsLb = bind(Label);
  p_oneTimeLb = bind(Label);
  p_allTimeLb = bind(Label);
  /** The parent of the two count-downs. */
  timeBox = bind(Node);
  p_bossInfoNode = bind(Node);
  p_bossNode = bind(Node);

  /**
   * The page shown last. It is undefined until the first reloadData, so the handlers check for it.
   */
  private _data?: ShanHaiBossPageResp;
  /** The player hasn't folded the count-downs away. */
  private wantsTimes = true;

  override onLoad(): void {
    // The win view raises this event when the player wants another fight, and sends the battle
    // type with it.
    events.on(ShanHaiNotifyEvent.ShanHaiChallengeContinueAtkNotify, this.continueAtkNotify, this);
  }

  reloadData(page: ShanHaiBossPageResp): void {
    this._data = page;
    this.p_rankLvLb.string = `${page.gameLevel}`;
    this.p_nameLb.string = page.bossName;
    this.p_lvLb.string = `${page.bossLevel}`;
    this.p_atkLb.string = `${page.bossAttack}`;
    this.p_defLb.string = `${page.bossDefense}`;
    this.p_hpLb.string = `${page.bossBlood}`;
    this.p_myPsLb.string = `${page.userStrength}`;
    this.p_needPsLb.string = `${page.battleCost}`;
    if (page.bossAward) {
      void BackpackManager.setSpriteFrameForItemId(this, page.bossAward.itemId, this.p_doneAward);
      this.p_doneAwardLb.string = rangeText(page.bossAward);
    }
    this.countRecovery(page);
    void showBeast(this, this.p_bossNode, page.bossImage);
  }

  /**
   * The key is the extra argument of the click and names the button, "one" or "all".
   */
  onBtnClick({ target }: ClickEvent, key: keyof typeof _btnName): void {
    GameUtil.unMadClick(target);
    this.challenge(_btnName[key]);
  }

  continueAtkNotify(battleType: number): void {
    // The win view emits the event before it closes itself, so the challenge is handed to
    // whenPagesAreThere and not begun directly.
    whenPagesAreThere(this, () => this.challenge(battleType));
  }

  onBuyClick(): void {
    if (this._data) open(Views.BuyStength, this._data);
  }

  onRuleClick({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    showRule(this._data?.playRule);
  }

  onLeveAwardClick({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    describeProp(this, this._data?.bossAward?.itemId);
  }

  onBossInfoClick(): void {
    this.p_bossInfoNode.active = !this.p_bossInfoNode.active;
  }

  onBossInfoBgClick(): void {
    this.p_bossInfoNode.active = false;
  }

  onTipsClick(): void {
    // The choice is kept in wantsTimes as well, because countRecovery sets the box's visibility
    // anew with each page and would otherwise undo it.
    this.timeBox.active = this.wantsTimes = !this.timeBox.active;
  }

  /** Counts down to the next point of strength and to the last, and asks again when either is due. */
  private countRecovery({ recoverSeconds1, recoverSeconds2 }: ShanHaiBossPageResp): void {
    // One timer component is reused for all pages, so repeated reloads don't add more of them.
    const timer = this.node.getOrAddComponent(TimerUtile);
    const show = (one: number, all: number) => {
      this.p_oneTimeLb.string = MathUtil.waitText(Math.max(0, one));
      this.p_allTimeLb.string = MathUtil.waitText(Math.max(0, all));
    };
    // Stopped before the early return too. Otherwise the count-down of an earlier page could go on
    // writing into the labels.
    timer.stopTimer();
    this.timeBox.active = recoverSeconds2 >= 1 && this.wantsTimes;
    // Less than a second to the last point means that nothing is left to recover. Both labels show
    // zero and no timer is started, so no further page is asked for on this account.
    if (recoverSeconds2 < 1) return show(0, 0);

    // The timer runs to the nearer of the two moments, and both labels are derived from its
    // remaining seconds.
    const first = Math.min(recoverSeconds1, recoverSeconds2);
    // With 60 seconds to the next point and 300 to the last, first is 60. When 45 seconds are
    // left, the labels show 60 - 60 + 45 = 45 and 300 - 60 + 45 = 285.
    timer.secondCallBack = left => show(recoverSeconds1 - first + left, recoverSeconds2 - first + left);
    timer.timeOverCallBack = () => this.askForPage();
    timer.startTimerAndRunCall(first);
  }

  private challenge(battleType: number): void {
    const page = this._data;
    // Without a page neither the cost nor the boss is known, so the click does nothing.
    if (!page) return;
    const offerStrength = () =>
      open(Views.TrailTaskPopUpLayer, {
        tips: ShanHaiRichLabelTips.challengStrengthErr,
        buyTips: true,
        // The box can outlive this component, so the purchase is opened only if the component is
        // still there.
        callBack: () => this.isValid && this.onBuyClick(),
      });
    // Both battle types need the strength for one battle at least. With a cost of 5, a strength of
    // 4 brings the offer and a strength of 5 goes on.
    if (page.userStrength < page.battleCost) return offerStrength();

    const battle = request(
      CmdCode.SHAN_HAI_SHI_LIAN_BATTLE,
      buildProto.ShanHaiBossBattleResp,
      buildProto.ShanHaiBossBattleReq,
      { battleType },
      { awardsOf: ({ allAwards }) => allAwards },
    );
    void playTurn(this, battle, {
      // The replay gets the page the fight was started from. The field could hold a newer page by
      // then, with another boss's name and hit points.
      show: resp => replay(resp, page),
      // The views show the spoils, and the turn's own questions count them.
      credit: () => {},
      refresh: () => this.askForPage(),
    });
  }

  private askForPage(): void {
    this.sendLoginMsg(CmdCode.SHAN_HAI_SHI_LIAN_PAGE);
  }
}

/** The next beast comes when the fight has been seen. */
function replay(resp: ShanHaiBossBattleResp, page: ShanHaiBossPageResp): Promise<unknown> {
  // The type in the reply chooses the view: a series is told line by line, any other fight is
  // replayed blow by blow.
  if (resp.battleType === _btnName.all) return PopLayerManger.popView(Views.ChallengeAttackQuickLayer, resp);
  // The full hit points of both sides come from the page, and the replay needs them to turn damage
  // into the length of a bar.
  const { userLevel: mLv, userBlood: mHp, bossName: oName, bossLevel: oLv, bossBlood: oHp } = page;
  return PopLayerManger.popView(Views.ChallengeAttackLayer, { resp, mLv, mHp, oName, oLv, oHp });
}
