/*
 * Offers one stake and makes it the chosen level when clicked. A click stores the level in
 * MatchFishData and then announces it; the button hears its own announcement as well as its
 * siblings', so its highlight depends on whether the announced level is its own. The amount and
 * icon follow the kind of bet held in MatchFishData.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { BetKind } from '@game/common/data/fishRace';
import { bind, bindAll, Button, Component, events, Label, Node, Sprite, SpriteFrame } from '@game/engine';
import { RaceEvent } from '../events';
import { MatchFishData } from '../MatchFishData';

/** The button of one of the three stakes. */
export class MatchFishBetIconItemView extends Component {
  p_seBtn = bind(Button);
  p_seAnim = bind(Node);
  p_score = bind(Label);
  p_icon = bind(Sprite);
  /** By the kind of bet. */
  p_iconFrame = bindAll(SpriteFrame);
  /** The button's level. */
  betType = 0;

  override onLoad(): void {
    events.on(RaceEvent.NOTIFY_SELECT_BET_LEVET, ({ type }) => (this.p_seAnim.active = type === this.betType), this);
    events.on(RaceEvent.NOTIFY_CHANGESHOW_SCORE_DIAMOD, this.showStake, this);
    events.on(RaceEvent.NOTIFY_BANBET, this.setOpen, this);
    events.on(RaceEvent.NOTIFY_EXISTBETINFO, this.takeState, this);
    this.showStake();
    // The listeners are set first, so this default choice also lights the button itself.
    if (this.betType === 0) this.onClick();
  }

  onClick(): void {
    MatchFishData.betSelectLevel = this.betType;
    events.emit(RaceEvent.NOTIFY_SELECT_BET_LEVET, { type: this.betType });
  }

  private takeState(): void {
    this.showStake();
    this.setOpen(false);
  }

  private showStake(): void {
    const { betType: kind, BETTYPE_SCORE_NUMBER: stakes } = MatchFishData;
    this.p_score.string = GameUtil.privateHouseCheckNumMultiple(
      stakes[kind][this.betType] ?? 0,
      kind === BetKind.SCORE,
    );
    this.p_icon.spriteFrame = this.p_iconFrame[kind];
  }

  /**
   * True opens the button, though the event that carries it is called NOTIFY_BANBET. Closing drops
   * the highlight but keeps the stored level.
   */
  private setOpen(isOpen: boolean): void {
    this.p_seBtn.interactable = isOpen;
    this.p_seAnim.active = isOpen && MatchFishData.betSelectLevel === this.betType;
  }
}
