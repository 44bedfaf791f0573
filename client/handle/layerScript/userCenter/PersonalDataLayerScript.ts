/*
 * Shows the player's profile and lets him change name, gender and face. The profile is asked for
 * in `start`, and `showProfile` fills the page from the reply. Taps on gender and face change
 * local fields, which `save` sends when the button is pressed, while a new name is sent at once.
 * `takeSaved` copies the server's answer into the shared `GameUtil.userInfo`, then either closes
 * the page or asks for the profile again.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, closeViews, isOn, open, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { FACES_PER_GENDER, Gender, renameCost } from '@game/common/data/profile';
import { CmdCode, buildProto, type LoginServerPlayInfoResp, type UpdateUserCommonInfoResp } from '@game/common/proto';
import { Button, Label, Node, ProgressBar, Sprite, SpriteFrame, bind, bindAll, events } from '@game/engine';
import {
  FROM_CENTRE,
  askNewPrice,
  bindAwardHint,
  lacksPhone,
  offerPhoneGuide,
  openRename,
  showExperience,
} from './profile';

/** The player centre's other design, with gender and face on one page. */
export class PersonalDataLayerScript extends WebsocketComponent {
  selfPhoto = bind(Sprite);
  headBorder = bind(Sprite);
  selfName = bind(Label);
  level = bind(Label);
  title = bind(Label);
  phoneNum = bind(Label);
  proTxt = bind(Label);
  levelPro = bind(ProgressBar);
  realNameBtn = bind(Node);
  yrzBtn = bind(Node);
  bindPhoneBtn = bind(Node);
  lookBtn = bind(Node);
  menBtn = bind(Button);
  womenBtn = bind(Button);
  menFaceBtnArray = bindAll(Button);
  womenFaceBtnArray = bindAll(Button);
  faceArray = bindAll(SpriteFrame);
  menFaceNode = bind(Node);
  womenFaceNode = bind(Node);
  songdouTip = bind(Node);
  songdouTipLabel = bind(Label);
  realNameNode = bind(Node);
  bindPhoneNode = bind(Node);
  changeNameTipNode = bind(Node);

  private _nGender: number = Gender.WOMAN;
  /**
   * Face ids count from 1, so 0 means that `showFace` hasn't run yet.
   */
  private _nFaceID = 0;
  /**
   * Null until the first profile has come; after that, what `renameCost` makes of it. `openRename`
   * is handed the null too, so a price not yet heard can be told from a free rename.
   */
  private _changeNameScore: number | undefined | null = null;
  /**
   * Tells `takeSaved` which kind of save was answered: the button's closes the page, a rename
   * leaves it open.
   */
  private _bClickChangeBtn = false;
  /** Only the player's own choice of a face drops his custom picture. */
  private _changeFace = false;

  override onLoad(): void {
    this.listen(CmdCode.LOGIN_FETCH_PLAYER_INFO, buildProto.LoginServerPlayInfoResp, this.showProfile);
    this.listen(CmdCode.USERINFO_UPDATE_COMMONINFO, buildProto.UpdateUserCommonInfoResp, this.takeSaved);
    // An empty name is ignored. The second argument of `save` is left out, so a rename keeps the
    // custom picture.
    events.on(ConstantVals.CHANGENAME, ({ name }) => name && void this.save(name), this);
    events.on(ConstantVals.UPDATEUSERINFO, this.showSecurity, this);
  }

  override start(): void {
    // The promise is dropped, since the reply is taken by `showProfile`, which `onLoad` has
    // registered by now.
    void this.askLoginData(CmdCode.LOGIN_FETCH_PLAYER_INFO, buildProto.LoginServerPlayInfoResp);
    this.realNameNode.active = isOn('feature_isShow_user_aut_card');
    this.bindPhoneNode.active = isOn('room_bindPhone');
    GameUtil.setHeadBorder(this, this.headBorder);
  }

  onClickMenBtn(): void {
    // The click handlers set `_changeFace`, not `showGender`: `showProfile` calls `showGender` as
    // well, and showing what is stored must not count as the player's choice.
    this.showGender(Gender.MAN);
    this._changeFace = true;
  }

  onClickWomenBtn(): void {
    this.showGender(Gender.WOMAN);
    this._changeFace = true;
  }

  onClickFace(_: unknown, id: string): void {
    this.showFace(Number(id));
    this._changeFace = true;
  }

  onClickChangeBtn(): void {
    this._bClickChangeBtn = true;
    void this.save(this.selfName.string, this._changeFace);
  }

  onClickChangeName(): void {
    // A player without a phone gets the hint node first; its confirm button leads on to the
    // binding view.
    if (lacksPhone()) this.changeNameTipNode.active = true;
    else openRename(this._changeNameScore);
  }

  onClickChangeNameTipNodeSure(): void {
    this.changeNameTipNode.active = false;
    this.onClickBindingPhoneBtn();
  }

  onClickBindingPhoneBtn(): void {
    open(ViewConstantVals.BINDINGPHONE, FROM_CENTRE);
    this.onClickCloseBtn();
  }

  readonly onClickLookBtn = () => open(ViewConstantVals.BINDINGPHONESUCC);
  readonly onClickLevelAndVipIntBtn = () => open(ViewConstantVals.LEVELANDVIPINT);
  readonly onClickRealNameBtn = () => open(ViewConstantVals.REALNAME);
  readonly onClickXieYi = () => open(ViewConstantVals.AGREEREADVIEW);
  readonly onClickCloseBtn = () => closeViews(ViewConstantVals.USERCENTER);

  private showProfile(profile: LoginServerPlayInfoResp): void {
    const { userInfo } = GameUtil;
    this.level.string = `${profile.level}级`;
    this.title.string = profile.title;
    offerPhoneGuide();
    this.showSecurity();
    this.selfName.string = userInfo.szNickName;
    // A profile may arrive after the player has picked a face. His pick then stays on screen, and
    // the custom picture isn't loaded over it.
    if (!this._changeFace) {
      // What isn't `WOMAN` counts as `MAN`, so an unknown gender still gets a page of faces.
      this.showGender(userInfo.cbGender === Gender.WOMAN ? Gender.WOMAN : Gender.MAN);
      // Follows `showGender`, which has just put a stock face into `selfPhoto`. The other way
      // round, the stock face could replace the custom picture.
      if (userInfo.faceIcon) void ResourceLoadUtil.loadSpriteFrameRemote(userInfo.faceIcon, this.selfPhoto);
    }
    showExperience(this.levelPro, this.proTxt, profile);
    this._changeNameScore = renameCost(profile.modifyCosts, profile.doneModifyTimes);
  }

  /**
   * Reads `GameUtil.userInfo` and not the reply, so it can also run on `UPDATEUSERINFO`, when the
   * phone or the real name has changed elsewhere.
   */
  private showSecurity(): void {
    const { bRealNameAuth, mobilePhone } = GameUtil.userInfo;
    this.realNameBtn.active = !bRealNameAuth;
    this.yrzBtn.active = bRealNameAuth;
    this.bindPhoneBtn.active = this.songdouTip.active = !mobilePhone;
    this.phoneNum.node.active = this.lookBtn.active = Boolean(mobilePhone);
    this.phoneNum.string = GameUtil.onDealPhoneNum(mobilePhone);
    this.songdouTipLabel.string = bindAwardHint();
  }

  private showGender(gender: number): void {
    const isMan = gender === Gender.MAN;
    this._nGender = gender;
    // The button of the gender on show is the one that can't be pressed; the other stays open for
    // switching.
    this.menFaceNode.active = this.womenBtn.interactable = isMan;
    this.womenFaceNode.active = this.menBtn.interactable = !isMan;
    // Ids run through the men's faces first and the women's after them. With 8 faces to a gender,
    // men have 1 to 8 and women begin at 9.
    const first = isMan ? 1 : FACES_PER_GENDER + 1;
    const { wFaceID } = GameUtil.userInfo;
    // Keeps the stored face if it belongs to this gender, else takes the gender's first. With 8 to
    // a gender, stored face 3 stays 3 for a man and becomes 9 for a woman. A stored head beyond
    // both ranges also falls back to the first, which is why `save` doesn't trust `_nFaceID`
    // alone.
    this.showFace(wFaceID >= first && wFaceID < first + FACES_PER_GENDER ? wFaceID : first);
  }

  private showFace(id: number): void {
    this._nFaceID = id;
    // Laid end to end, the two arrays follow the order of the ids, so the button at index 8 is
    // face 9. This needs the men's array to hold exactly `FACES_PER_GENDER` buttons. The chosen
    // face's button is the disabled one.
    [...this.menFaceBtnArray, ...this.womenFaceBtnArray].forEach(
      (button, index) => (button.interactable = index !== id - 1),
    );
    this.selfPhoto.spriteFrame = this.faceArray[id - 1];
  }

  private async save(userNickName: string, dropsCustomPicture = false): Promise<void> {
    if (dropsCustomPicture) GameUtil.userInfo.faceIcon = '';
    // The face shown is sent only if the player chose it. Otherwise the stored id goes back
    // unchanged, because `_nFaceID` may be no more than the fallback of `showGender`: a rename
    // would then swap a special head for a stock face.
    const reply = await this.askLoginData(
      CmdCode.USERINFO_UPDATE_COMMONINFO,
      buildProto.UpdateUserCommonInfoResp,
      buildProto.UpdateUserCommonInfoReq,
      {
        userID: GameUtil.userInfo.dwUserID,
        userNickName,
        userGener: this._nGender,
        userFaceID: this._changeFace ? this._nFaceID : GameUtil.userInfo.wFaceID,
        ...(dropsCustomPicture && { userFaceIcon: 'NOCUSTOM' }),
      },
    );
    // Without a reply it isn't known whether a rename went through, so the price heard earlier
    // can't be relied on and is replaced.
    if (!reply) this._changeNameScore = askNewPrice();
  }

  private takeSaved({ userNickName, userFaceID, userGener, userScore }: UpdateUserCommonInfoResp): void {
    Object.assign(GameUtil.userInfo, {
      szNickName: userNickName,
      wFaceID: userFaceID,
      cbGender: userGener,
      lUserScore: userScore,
    });
    // Sent after the fields are written, so that listeners, `showSecurity` here among them, read
    // the new values.
    events.emit(ConstantVals.UPDATEUSERINFO);
    if (this._bClickChangeBtn) return this.onClickCloseBtn();
    // The page stays open after a rename, and the new profile brings the price of the next one
    // through `showProfile`.
    ask(CmdCode.LOGIN_FETCH_PLAYER_INFO);
    tell('修改成功');
  }
}
