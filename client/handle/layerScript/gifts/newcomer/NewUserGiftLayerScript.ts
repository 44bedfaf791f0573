/*
 * Greets a newcomer with the gift that he got today and the one that awaits him tomorrow. All it
 * shows comes with the data of the popup, so it asks the server for nothing. `start` fills both
 * lists and shows the button after a pause. The click then goes into the room or hands over to the
 * guide or the sign-in, by the same test that chose the button's label, and closes the view in
 * both cases.
 */
import { awardCountText } from '@game/client/util/amountText';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { banBackKey } from '@game/client/util/gameutil/banBackKey';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { type Award, PropId } from '@game/common/data/props';
import { bind, Button, Component, Label, Node, Prefab, Sprite } from '@game/engine';
import { shownCount } from '../../Activity/awardText';

/**
 * How long the button stays away, so that the gift isn't tapped away unread.
 */
const READING_SECONDS = 2;

/**
 * Holds the bindings of one row, which `addRow` fills.
 */
export class NewUserGiftTodayAwardScript extends Component {
  iconSp = bind(Sprite);
  iconLab = bind(Label);
}

/** A newcomer's gift, which the server has paid already, with a look at tomorrow's and the way into a room. */
export class NewUserGiftLayerScript extends ResourceKeepComponent {
  propLay = bind(Node);
  propItem = bind(Prefab);
  tomorrowPropLay = bind(Node);
  tomorrowGetAwardTipNode = bind(Node);
  tomorrowTipLab = bind(Label);
  goGameBtn = bind(Button);
  goGameLab = bind(Label);

  private _gameRoom = '';

  override start(): void {
    const { todayAward, tomorrowAward, gameRoom } = PopDataLayer.of(this, ViewConstantVals.NEWUSERGIFT).data;
    // Has to be set before `leadsToRoom` is read for the label below.
    this._gameRoom = gameRoom;
    for (const award of todayAward) this.addRow(award);
    this.showTomorrow(tomorrowAward);
    banBackKey(this);
    if (this.leadsToRoom) this.goGameLab.string = '开始捕鱼';
    this.scheduleOnce(() => (this.goGameBtn.node.active = true), READING_SECONDS);
  }

  /** The newcomer's guide leads into a room by itself, after its greeting. */
  private get leadsToRoom(): boolean {
    // Read anew at each call, so a guide that has come in since `start` still turns the click away
    // from the room.
    const { _newPlayerGuideResp, _newPlayerGuide3Resp } = GameUtil.globalDataInfo;
    return this._gameRoom !== '' && !_newPlayerGuideResp && !_newPlayerGuide3Resp;
  }

  onClickOpen(): void {
    if (this.leadsToRoom) {
      GameUtil.globalDataInfo.backLoginShowAdList.NEWUSERGIFT = true;
      GameUtil.goToGameRoomByName(this._gameRoom);
    } else {
      LoginManger.startPlayerGuideOrPopSign();
    }
    closeViews(ViewConstantVals.NEWUSERGIFT);
  }

  private addRow(award: Award): void {
    const row = this.propLay.addChild(this.propItem.instantiate()).component(NewUserGiftTodayAwardScript);
    // Name and count share the one label, as in `幸运豆×10000`.
    const text = `${BackpackManager.getPropNameForId(award.id)}×${shownCount(award)}`;
    GameUtil.setPropSpAndCount(this, row.iconSp, row.iconLab, award.id, text);
  }

  private showTomorrow(awards: readonly Award[]): void {
    const slots = this.tomorrowPropLay.children;
    awards.forEach(({ id, count }, index) => {
      // The design decides how many awards fit. Those beyond its slots are left out.
      const slot = slots.at(index)?.component(AwardIconComponent);
      // Beans go in as a bare number, which the icon words itself. The others bring their finished
      // text, with the `x` in front.
      if (id === PropId.SCORE) slot?.setIcon(id, count);
      else slot?.setIconCustomCount(id, `x${awardCountText(id, count)}`);
    });
    // The number of slots decides, not that of the awards: a design without slots shows the line
    // of text, one with slots the tip, and never both.
    this.tomorrowTipLab.node.active = slots.length === 0;
    this.tomorrowGetAwardTipNode.active = slots.length > 0;
  }
}
