/*
 * Shows the player's profile on one of two tabbed pages and saves changes of name and gender.
 * `start` fills the page from `GameUtil.userInfo` at once and asks the server for the rest, which
 * `showProfile` puts in place. Edits stay on the page, with the save button visible, until
 * `onSave` sends them. `takeSaved` then writes the answer into `userInfo` and asks for a new
 * profile. The save button's visibility is also state: it tells `isUnsaved` that something was
 * touched.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, closeViews, isOn, open, tell } from '@game/client/util/shorthands';
import { briefTip } from '@game/client/util/tips/briefTip';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Gender, renameCost } from '@game/common/data/profile';
import { CmdCode, buildProto, type LoginServerPlayInfoResp, type UpdateUserCommonInfoResp } from '@game/common/proto';
import { Label, Node, ProgressBar, Sprite, Toggle, bind, bindAll, events } from '@game/engine';
import {
  FROM_CENTRE,
  askNewPrice,
  bindAwardHint,
  lacksPhone,
  offerPhoneGuide,
  openRename,
  showExperience,
} from './profile';
import { UserCenterData } from './UserCenterData';

/**
 * Positions of the pages in `p_nodeAry`, which are also the indices of the tags.
 */
const _listName = { info: 0, head: 1 };

/** The player's own profile. Its head page is `UserCenterHead`. */
export class UserCenter extends WebsocketComponent {
  p_tagList = bind(TagList);
  p_nodeAry = bindAll(Node);
  p_nickName = bind(Label);
  p_toggleContainer = bindAll(Toggle);
  p_level = bind(Label);
  p_progressLv = bind(ProgressBar);
  p_progressLb = bind(Label);
  p_chenghao = bind(Label);
  p_phone = bind(Label);
  p_bangdingTips = bind(Label);
  p_currentHeadSp = bind(Sprite);
  p_bingDingPhoneBtn = bind(Node);
  p_bingDingPhoneNode = bind(Node);
  p_saveBtn = bind(Node);
  p_editNickNameBtn = bind(Node);
  p_authCardNode = bind(Node);
  p_authCardBtn = bind(Node);
  p_authCardYrzBtn = bind(Node);
  border = bind(Sprite);
  lookBtn = bind(Node);

  /**
   * Null until a profile has told what a rename costs. `openRename` gets it as it is, and so can
   * tell "not known yet" from "free".
   */
  private _changeNameScore: number | undefined | null = null;

  override onLoad(): void {
    this.p_tagList.setTagSelectEvent((_, index) => this.showPage(index), _listName.info);
    this.p_saveBtn.active = false;
    this.updateSwitch();
    this.listen(CmdCode.LOGIN_FETCH_PLAYER_INFO, buildProto.LoginServerPlayInfoResp, this.showProfile);
    this.listen(CmdCode.USERINFO_UPDATE_COMMONINFO, buildProto.UpdateUserCommonInfoResp, this.takeSaved);
    events.on(ConstantVals.CHANGENAME, this.takeName, this);
  }

  override start(): void {
    // What is already known stands on the page while the request is under way.
    this.showSaved();
    ask(CmdCode.LOGIN_FETCH_PLAYER_INFO);
  }

  onEditNickName(): void {
    // A rename needs a bound phone; without one the binding view opens in place of the rename
    // view.
    if (!lacksPhone()) return openRename(this._changeNameScore);
    this.onBingDingPhone();
    briefTip('修改昵称需先绑定手机');
  }

  onCpoyGameId(): void {
    void GameUtil.copyStr(`${ConstantVals.SERVERDES}.${GameUtil.userInfo.dwGameID}`);
  }

  onBingDingPhone(): void {
    open(ViewConstantVals.BINDINGPHONE, FROM_CENTRE);
  }

  onClickLookBtn(): void {
    open(ViewConstantVals.BINDINGPHONESUCC);
  }

  onAuthCard(): void {
    open(ViewConstantVals.REALNAME);
  }

  onRule(): void {
    open(ViewConstantVals.LEVELANDVIPINT);
  }

  onClickXieYi(): void {
    open(ViewConstantVals.AGREEREADVIEW);
  }

  onToggleClick(): void {
    // Shown at the first touch, even if the gender ends up as it was. `isUnsaved` compares the
    // values to find out whether there is a real change.
    this.p_saveBtn.active = true;
  }

  async onSave(): Promise<void> {
    // The head page has a save of its own in `UserCenterHead`, so this one does nothing while the
    // info page is hidden.
    if (!this.p_nodeAry[_listName.info].active) return;
    // Name and gender go together even if one of them is unchanged, so the request states the page
    // as it stands.
    const reply = await this.askLoginData(
      CmdCode.USERINFO_UPDATE_COMMONINFO,
      buildProto.UpdateUserCommonInfoResp,
      buildProto.UpdateUserCommonInfoReq,
      {
        userID: GameUtil.userInfo.dwUserID,
        userNickName: this.p_nickName.string,
        userGener: this.chosenGender,
      },
    );
    // The lost reply may belong to a rename that was carried out, in which case the old price is
    // out of date.
    if (!reply) this._changeNameScore = askNewPrice();
  }

  onClose(): void {
    closeViews(ViewConstantVals.USERCENTER);
  }

  private showPage(chosen: number): void {
    // One event goes out for each page. With two pages, a change to the head page sends (false,
    // false) and then (true, true); a change back sends (false, true) and then (true, false).
    // `UserCenterHead` loads its lists only on (true, true).
    this.p_nodeAry.forEach((page, index) => {
      page.active = index === chosen;
      events.emit(ConstantVals.NOTIFY_USERCENTERSWITCHVIEW, index === _listName.head, page.active);
    });
    this.showPortrait();
  }

  private showPortrait(faceIcon?: string): void {
    GameUtil.newLoadHead(this, this.p_currentHeadSp, faceIcon);
    GameUtil.setHeadBorder(this, this.border);
  }

  private showProfile(profile: LoginServerPlayInfoResp): void {
    // A profile can arrive while the player is editing. His unsaved name and gender stay, while
    // the level, phone, picture and price below are refreshed regardless.
    if (!this.isUnsaved) this.showSaved();
    this.p_level.string = `${profile.level}级`;
    this.p_chenghao.string = profile.title;
    this.showPhone(profile.mobilephone);
    this.showPortrait(profile.faceIcon);
    this._changeNameScore = renameCost(profile.modifyCosts, profile.doneModifyTimes);
    showExperience(this.p_progressLv, this.p_progressLb, profile);
    this.updateSwitch();
    if (!profile.mobilephone) offerPhoneGuide();
  }

  private get chosenGender(): number {
    // The first toggle stands for a man, so the order in which the toggles are bound matters here
    // and in `showSaved`.
    return this.p_toggleContainer[0].isChecked ? Gender.MAN : Gender.WOMAN;
  }

  /**
   * Whether the player has changes to save, which a new profile leaves alone. After a lost reply, only the next login
   * may tell what he has saved.
   */
  private get isUnsaved(): boolean {
    // `userInfo` holds what the server last confirmed. Suppose the reply to a new name is lost: if
    // the next login reports that name, both sides match and the page counts as saved; if it
    // reports the old one, the new name stays on the page with its save button.
    const { szNickName, cbGender } = GameUtil.userInfo;
    const isSaved = this.p_nickName.string === szNickName && this.chosenGender === cbGender;
    // A difference alone isn't enough: before the page is first filled the labels differ from
    // `userInfo` too, but the button is still hidden.
    return this.p_saveBtn.active && !isSaved;
  }

  private showSaved(): void {
    const { szNickName: nickName, dwUserID: uid, cbGender } = GameUtil.userInfo;
    const [man, woman] = this.p_toggleContainer;
    this.node.component(UserCenterData).setData({ nickName, uid });
    (cbGender === Gender.WOMAN ? woman : man).isChecked = true;
    // Hidden last, so that the button ends up hidden even if setting the toggle leads to
    // `onToggleClick`.
    this.p_saveBtn.active = false;
  }

  private showPhone(phone: string): void {
    this.p_phone.string = GameUtil.onDealPhoneNum(phone);
    // The hint's parent is switched, not the label, so its surroundings vanish with it. The label
    // must therefore have a parent node.
    this.p_bingDingPhoneBtn.active = this.p_bangdingTips.node.parent!.active = !phone;
    this.lookBtn.active = Boolean(phone);
    this.p_bangdingTips.string = bindAwardHint();
  }

  /**
   * Runs on load and again with each profile, since the real-name state may have changed in
   * between.
   */
  private updateSwitch(): void {
    this.p_editNickNameBtn.active = isOn('feature_room_usercenter');
    this.p_bingDingPhoneNode.active = isOn('room_bindPhone');
    this.p_authCardNode.active = isOn('feature_isShow_user_aut_card');
    this.p_authCardYrzBtn.active = GameUtil.userInfo.bRealNameAuth;
    this.p_authCardBtn.active = !GameUtil.userInfo.bRealNameAuth;
  }

  /**
   * Puts the name on the page without sending it; the player still has to press save, as the tip
   * tells him.
   */
  private takeName({ name }: { name: string }): void {
    this.p_nickName.string = name;
    this.p_saveBtn.active = true;
    briefTip('点击保存后生效');
  }

  private takeSaved({ userNickName, userGener }: UpdateUserCommonInfoResp): void {
    // An answer that arrives while the page is inactive changes nothing here.
    if (!this.node.active) return;
    Object.assign(GameUtil.userInfo, { szNickName: userNickName, cbGender: userGener });
    // With the button hidden `isUnsaved` is false, so the profile asked for next may refill the
    // page.
    this.p_saveBtn.active = false;
    ask(CmdCode.LOGIN_FETCH_PLAYER_INFO);
    // A rename may have cost something, so the balance is asked for as well.
    GameUtil.queryUserScore();
    tell('修改成功');
  }
}
