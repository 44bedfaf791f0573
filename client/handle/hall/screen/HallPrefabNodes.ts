import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { bind, bindAll, Button, Label, Layout, Node, Prefab, ProgressBar, Sprite, SpriteFrame } from '@game/engine';

/** Everything on the lobby screen that its script reaches for. */
export class HallPrefabNodes extends WebsocketComponent {
  p_allNode = bind(Node);

  // ---- The player card
  userFace = bind(Sprite);
  headBorder = bind(Sprite);
  nickName = bind(Label);
  userID = bind(Label);
  level = bind(Label);
  lvPro = bind(ProgressBar);
  vipLevel = bind(Sprite);
  photoBtn = bind(Button);

  // ---- Balances
  userScore = bind(Label);
  userGreenDia = bind(Label);
  crystalLb = bind(Label);
  p_greenDiamonIcon = bind(Sprite);
  p_giftIconSpriteFrame = bind(SpriteFrame);
  p_crystalShowNode = bind(Node);
  /** What only makes sense where diamonds or tickets can be bought. */
  p_aryGreenDiaNode = bindAll(Node);
  addScoreBtn = bind(Button);
  addGreenDiaBtn = bind(Button);

  // ---- Small buttons
  realNameBtn = bind(Button);
  /** The gift code, which moves up when the real-name button goes. */
  maBtn = bind(Button);
  noticeBtn = bind(Button);
  sml_noticeBtn = bind(Button);
  serviceBtn = bind(Button);
  sml_serviceBtn = bind(Button);
  setBtn = bind(Button);
  sml_setBtn = bind(Button);
  setBigNode = bind(Node);
  setSmlNode = bind(Node);
  backLoginBtn = bind(Button);
  backMainBtn = bind(Button);

  // ---- Features
  rankBtn = bind(Node);
  giftBtn = bind(Node);
  activityBtn = bind(Node);
  freeBtn = bind(Node);
  mallBtn = bind(Node);
  bagBtn = bind(Node);
  bankBtn = bind(Node);
  taskBtn = bind(Node);
  signBtn = bind(Node);
  mailBtn = bind(Node);
  clubBtnNode = bind(Node);
  nobleNode = bind(Node);
  p_btnGiftShop = bind(Node);
  p_shenqiNode = bind(Node);
  p_season = bind(Node);
  p_chengjiuNode = bind(Node);
  p_freeIconNode = bind(Node);
  redPackYardBtn = bind(Button);
  mallSp = bind(Sprite);
  firstRechargeFlag = bind(Sprite);
  mailRedPointSp = bind(Sprite);
  actRedPointNode = bind(Node);
  inviteGiftRP = bind(Node);

  // ---- Rows of buttons, each with an anchor for every slot
  topRightBtnArr = bindAll(Button);
  botRightBtnArr = bindAll(Button);
  botLeftBtnArr = bindAll(Button);
  topRightBtnNodeArr = bindAll(Node);
  botRightBtnNodeArr = bindAll(Node);
  botLeftBtnNodeArr = bindAll(Node);
  leftBotSp = bind(Sprite);
  rightBotSp = bind(Sprite);
  rightTopBtnLayout = bind(Layout);
  p_rightTopLyNode = bind(Node);
  p_bottomBtnLy = bind(Node);
  p_freePanelNode = bind(Node);
  p_freePanelLyNode = bind(Node);
  p_mainBottomHideNodeAry = bindAll(Node);

  // ---- Activities
  leftActNode = bind(Node);
  rightActNode = bind(Node);
  leftActListLay = bind(Layout);
  rightActListLay = bind(Layout);
  /** Holds the large entrances at the top left. */
  p_specialActivityNode = bind(Node);
  actIconPre = bind(Prefab);

  // ---- The marquee
  sysMsgPre = bind(Prefab);
  sysMsgNode = bind(Node);

  // ---- New year
  newYearSkinSpArr = bindAll(Sprite);
  newYearSkinSpfArr = bindAll(SpriteFrame);
  newYearRDNode = bind(Node);
}
