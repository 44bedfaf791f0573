/*
 * Shows the player's name, id and two balances, and sets which currency the next bet uses. The
 * choice lives in MatchFishData.betType, which the stake buttons read when the change is
 * announced; beans are chosen on load. The bet button is disabled while betting runs and works
 * again once betting stops or the server sends its whole state.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, bindAll, Button, type ClickEvent, Component, events, Label, Sprite, SpriteFrame } from '@game/engine';
import { RaceEvent } from '../events';
import { MatchFishData } from '../MatchFishData';

/** The player and his balances, which are also the switch between beans and diamonds. */
export class MatchFishUiBottomView extends Component {
  p_nickName = bind(Label);
  p_userId = bind(Label);
  /** The parents of these two are the switch's buttons. */
  p_score = bind(Label);
  p_diamond = bind(Label);
  p_betBtn = bind(Button);
  /** Plain and chosen. */
  p_selectFrame = bindAll(SpriteFrame);

  override onLoad(): void {
    events.on(ConstantVals.UPDATEUSERINFO, this.showPlayer, this);
    events.on(RaceEvent.NOTIFY_STARTBET, () => (this.p_betBtn.interactable = false), this);
    for (const closing of [RaceEvent.NOTIFY_STOPBET, RaceEvent.NOTIFY_EXISTBETINFO]) {
      events.on(closing, () => (this.p_betBtn.interactable = true), this);
    }
    this.showPlayer();
    this.choose(MatchFishData.BETTYPE_SCORE);
  }

  selectClick(_event: ClickEvent, kind: string): void {
    this.choose(Number(kind));
  }

  toggleBets(): void {
    events.emit(RaceEvent.NOTIFY_SHOWBETVIEW, true);
  }

  private choose(kind: number): void {
    // A label's place in the pair is its kind: for kind 1, the diamonds get frame 1 and the beans
    // frame 0.
    [this.p_score, this.p_diamond].forEach(({ node }, own) => {
      node.parent!.component(Sprite).spriteFrame = this.p_selectFrame[Number(own === kind)];
    });
    // Stored before the event, whose listeners read it straight away.
    MatchFishData.betType = kind;
    events.emit(RaceEvent.NOTIFY_CHANGESHOW_SCORE_DIAMOD);
  }

  private showPlayer(): void {
    const { szNickName, dwUserID, lUserScore, greenDiamond } = GameUtil.userInfo;
    this.p_nickName.string = szNickName;
    this.p_userId.string = `${dwUserID}`;
    this.p_score.string = `${lUserScore}`;
    this.p_diamond.string = `${greenDiamond}`;
  }
}
