/*
 * Handles presses on a cannon's number and on the two buttons that can fan out from it. Opening
 * the skin list depends on a ban, which an event can switch on and off. The fan has its own state:
 * a second press slides the buttons home, choosing one hides both at once, and while they slide
 * neither the fan nor its buttons respond.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { act, bind, Component, events, Label, Node, Sprite } from '@game/engine';
import { openChat } from '../chat/openChat';

const SLIDE_HOME = act.moveTo(0.3, { x: 0, y: 0 });
const SKIN_GUIDE = 11001;

/** The number of a stacked cannon. A press on it opens the skins; it can also fan out a skin and a chat button. */
export class CannonMultipleNumber extends Component {
  bg = bind(Sprite);
  number = bind(Label);
  cannonButton = bind(Node);
  chatButton = bind(Node);
  charId = -1;

  /**
   * True from before the first move until the buttons are back in their places, so no press can
   * start from half-way positions.
   */
  private isSliding = false;
  private isSkinBanned = false;
  private isSkinFixed = false;

  private get popUps(): Node[] {
    return [this.cannonButton, this.chatButton];
  }

  override onLoad(): void {
    events.on(ConstantVals.CALL_SET_CANNON_SKIN_BAN, this.notifyCannonSkinBan, this);
    events.on(ConstantVals.CANNONSELECTEVENT, this.cannonButtonClick, this);
  }

  click(): void {
    if (GameUtil.isMyChair(this.charId) && !this.isSkinBanned)
      void PopLayerManger.popView(ViewConstantVals.CANNONSELECT);
  }

  popUpButton(): void {
    if (this.isSliding) return;
    // One visible button counts as open, because the chat button may be kept hidden by its feature
    // switch.
    if (this.popUps.some(button => button.active)) return void this.slideHome();
    this.cannonButton.active = true;
    this.chatButton.active = GameUtil.getFeatureShow('feature_game_liaotianyincang');
    LoginManger.onDealModuleGuide(SKIN_GUIDE);
  }

  cannonButtonClick(): void {
    if (this.isSkinBanned || this.isSliding) return;
    void PopLayerManger.popView(ViewConstantVals.CANNONSELECT);
    this.hidePopUps();
  }

  chatButtonClick(): void {
    if (this.isSliding) return;
    openChat();
    this.hidePopUps();
  }

  /** Forbids changing the skin. The ban is never lifted. */
  banChangeSkin(): void {
    this.isSkinBanned = this.isSkinFixed = true;
  }

  notifyCannonSkinBan(isBanned: boolean): void {
    // An event with false ends a ban set by an earlier event, but not one from banChangeSkin,
    // since isSkinFixed stays true.
    this.isSkinBanned = isBanned || this.isSkinFixed;
  }

  private async slideHome(): Promise<void> {
    const shown = this.popUps.filter(button => button.active);
    const places = shown.map(button => button.position);
    this.isSliding = true;
    await Promise.all(shown.map(button => button.perform(SLIDE_HOME)));
    this.hidePopUps();
    // They are moved back only once hidden, so the jump is not seen and the next opening finds
    // them fanned out.
    shown.forEach((button, index) => (button.position = places[index]));
    this.isSliding = false;
  }

  private hidePopUps(): void {
    for (const button of this.popUps) button.active = false;
  }
}
