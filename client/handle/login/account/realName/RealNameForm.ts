/*
 * Checks a name and an identity number, submits them and acts on the verdict. In the login scene
 * they go along with a login through LoginManger; elsewhere they go out as a request, and
 * onVerdict takes the answer. A refusal leaves the form open with its message, while an acceptance
 * shows the award, marks the user as verified and either goes on or refuses play. The enter type
 * read in onLoad decides what closing means, so a subclass with its own onLoad has to call this
 * one.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { isIdNumber } from '@game/common/idNumber';
import { buildProto, CmdCode, type RealNameAuthResp } from '@game/common/proto';
import { bind, Button, EditBox, events, Node, RichText } from '@game/engine';
import { LoginManger } from '../../LoginManger';
import { EnterType, goOnAsGuest } from './guestPlay';

export type InputFault = 'noName' | 'noNumber' | 'badNumber';

/**
 * Gives the first fault only, the name before the number. Just the empty string counts as missing:
 * a name of one space passes and is left to the server.
 */
function faultOf(name: string, idNumber: string): InputFault | null {
  if (name === '') return 'noName';
  if (idNumber === '') return 'noNumber';
  return isIdNumber(idNumber) ? null : 'badNumber';
}

/** What both layouts of the real-name view do. The name and the number go to the server and nowhere else. */
export abstract class RealNameForm extends WebsocketComponent {
  nameEdit = bind(EditBox);
  IDEdit = bind(EditBox);
  commitBtn = bind(Button);
  errTipNode = bind(Node);
  leftErrTipCnt = bind(RichText);

  private _enterType?: string;

  /** Called at every submit, with null when the input is fine. */
  protected abstract showFault(fault: InputFault | null): void;

  override onLoad(): void {
    this._enterType = PopDataLayer.of(this, ViewConstantVals.REALNAME).data?.enterType;
    // Listening starts with the view and not with a submit, so a verdict that the server sends
    // unasked is handled too.
    this.listen(CmdCode.REALNAME_AUTH, buildProto.RealNameAuthResp, this.onVerdict);
  }

  onClickCommitBtn(): void {
    // A phone's keyboard gives a small x.
    const [realName, idNumber] = [this.nameEdit.string, this.IDEdit.string.toUpperCase()];
    const fault = faultOf(realName, idNumber);
    this.showFault(fault);
    if (fault) return;
    if (GameUtil.getIsLoginScene()) return void LoginManger.realNameLogin(realName, idNumber);
    void this.askLoginData(CmdCode.REALNAME_AUTH, buildProto.RealNameAuthResp, buildProto.RealNameAuthReq, {
      realName,
      idNumber,
    });
  }

  /**
   * In the login scene, or without an enter type, this only closes. Advised players go on as
   * guests; required ones lose the connection and return to the login scene.
   */
  onClickClose(): void {
    PopDataLayer.of(this).close();
    if (GameUtil.getIsLoginScene()) return;
    if (this._enterType === EnterType.advised) goOnAsGuest();
    if (this._enterType !== EnterType.required) return;
    WebSocketUtil.getWebSocketUil().closeConnection();
    GameUtil.gotoScene(ConstantVals.LONGINSCENENAME);
  }

  private onVerdict({ flag, authAwards, canGame, msg }: RealNameAuthResp): void {
    this.errTipNode.active = !flag;
    if (!flag) return void (this.leftErrTipCnt.string = GameUtil.onGetRichText(msg));

    // Has to come before showAward, so that the award finds the pop-ups already held.
    this.holdPopUps();
    GameUtil.showAward(authAwards);
    GameUtil.userInfo.bRealNameAuth = true;
    GameUtil.globalDataInfo.sShowRealNameLayerEnterType = '';
    events.emit(ConstantVals.UPDATEUSERINFO);
    if (canGame === 0) this.refusePlay(msg);
    else void ResourceLoadUtil.openTips({ str: msg, okCall: () => this.goOn(), cannel: true });
    this.sendLoginMsg(CmdCode.LOGIN_FETCH_PLAYER_INFO);
  }

  /** The award waits until this view has gone, or it would count down under the verdict. */
  private holdPopUps(): void {
    // If somebody else holds the lock, this view must not take it, or its end would release a lock
    // that isn't its own.
    if (!GameUtil.getPopViewListUnlock()) return;
    GameUtil.setPopViewListLock();
    this.whenDestroyed(GameUtil.setPopViewListUnLock);
  }

  private refusePlay(msg: string): void {
    // Without this, closing the form would still act on the old enter type, as a guest or by
    // logging out, beside the notice opened here.
    this._enterType = undefined;
    void PopLayerManger.popView(ViewConstantVals.ANTIADDICTIONTIP, { code: 4, msg, countDown: 5, errCode: 2 });
  }

  private goOn(): void {
    // The form may already have gone when the player confirms the alert; the steps below are still
    // needed then.
    if (this.isValid) PopDataLayer.of(this).close();
    // An alert that is still on record would hold back the hall's pop-ups and the back key.
    GameUtil.globalDataInfo._realNameAlertResp = null;
    LoginManger.startFirstPop();
  }
}
