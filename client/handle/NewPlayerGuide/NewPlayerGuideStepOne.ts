/*
 * Runs the greeting pop-up, whose two buttons both reach `onClickBtn` with a word for the choice:
 * "jump" ends the guide, anything else goes on. Going on takes the item list straight into a room
 * and the main list to the step after its first. The text comes with the pop-up's data; without it
 * nothing is spoken and the label stays as it is.
 */
import { dropAdverts } from '@game/client/handle/hall/startUp/popUps';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { endNewPlayerGuide, FIRST_MAIN_STEP } from '@game/client/handle/login/manager/guideDispatch';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { GuideKind } from '@game/common/data/guides';
import { bind, Button, events, host, Label } from '@game/engine';
import { reportStep } from './reports';
import { speak } from './voice';

const NEWBIE_ROOM = 1;
/** If the pop-up is still there after this long, going on has led nowhere. */
const RETRY_SECONDS = 3;

/** Greets a newcomer, who may take the guide or skip it. */
export class NewPlayerGuideStepOne extends ResourceKeepComponent {
  jumpBtn1 = bind(Button);
  goOnBtn = bind(Button);
  tipsLab = bind(Label);

  override start(): void {
    const desc = PopDataLayer.of(this, ViewConstantVals.NEWPLAYERGUIDESTIPONE).data?.desc;
    if (desc) {
      speak(FIRST_MAIN_STEP);
      this.tipsLab.string = desc;
    }
    closeViews(ViewConstantVals.NEWUSERGIFT);
  }

  onClickBtn(_event: unknown, choice: string): void {
    // Written before the choice is looked at, so skipping counts as much as going on.
    if (GameUtil.getKlBindPhone()) host.storage.setItem(ConstantVals.NEWUSERFIRSTLOGIN, '1');
    GameUtil.globalDataInfo.nRealNameOpenCode = 0;
    if (choice === 'jump') this.skip();
    else this.goOn();
  }

  private skip(): void {
    endNewPlayerGuide();
    closeViews(ViewConstantVals.NEWPLAYERGUIDESTIPONE);
    dropAdverts();
    events.emit(ConstantVals.POPSIGNORAD);
    LoginManger.sendRecoderLog(ConstantVals.RECODERPOINT_TYPE.SKIPNEWUSERGUIDE);
  }

  private goOn(): void {
    // Both buttons are disabled, not just the pressed one, so neither a double press nor a late
    // skip can interfere while the room or the next step is on its way.
    this.setPressable(false);
    this.scheduleOnce(() => this.setPressable(true), RETRY_SECONDS);
    // The greeting is itself the first step of either list, so it is reported before anything else
    // starts.
    if (GameUtil.getCurGuideType() === GuideKind.itemList) {
      reportStep(1);
      GameUtil.gotoRoom(NEWBIE_ROOM);
    } else {
      reportStep(FIRST_MAIN_STEP);
      LoginManger.onDealNewPlayerGuide(FIRST_MAIN_STEP + 1);
    }
  }

  private setPressable(isPressable: boolean): void {
    this.jumpBtn1.interactable = this.goOnBtn.interactable = isPressable;
  }
}
