import { log, type Component, type Node } from '@game/engine';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { cFind } from './PlatformUtils';

type Change = (node: Node) => void;
/** Changes by the path of their node. */
type Fixes = Record<string, Change>;

const placeAt =
  ({ x, y }: { x?: number; y?: number }): Change =>
  node =>
    node.setPosition(x ?? node.x, y ?? node.y);
const moveBy =
  (dx: number, dy = 0): Change =>
  node =>
    node.setPosition(node.x + dx, node.y + dy);
const hide: Change = node => (node.active = false);

const LOGIN_FIXES: Fixes = {
  'contentmask/topLayer': placeAt({ x: 16 }),
  'contentmask/topLeftLayer/zhuxiao': button => {
    if (!button.parent) return;
    button.parent.y = 515;
    hide(button);
  },
};

const FIXES: Partial<Record<string, Fixes>> = {
  [ConstantVals.HALLSCENENAME]: {
    'Node_5/top_bg/New Layout/zuanshi_lan': hide,
    'Node_5/top_bg/noticeLayout_Big': placeAt({ x: 595 }),
    'Node_5/rightLay': moveBy(-200),
  },
  [Views.RICHMAN.name]: { 'GameLayer/UiLayer/mapui/shuoming': placeAt({ x: 370 }) },
  [Views.RICHMANRULELAYER.name]: { close: placeAt({ x: 370 }) },
  [Views.MALL.name]: { checkBoxLayout: moveBy(-60) },
  [Views.POKERFISHANI.name]: { 'jishuqi/Button_2': placeAt({ x: -500 }) },
  [Views.PROMISETREE.name]: { tree_close: placeAt({ x: -456 }) },
  [Views.INVESTMENTPLANVIEW.name]: { 'black/btn_close': placeAt({ x: 321 }) },
  [Views.GIFTLAYER.name]: { 'btns/history': moveBy(-134) },
  [Views.GIFTLAYER2.name]: {
    'giftBg/New Sprite/fragmentBtn': moveBy(-120),
    'giftBg/New Sprite/giftBtn': moveBy(-130),
    'giftBg/New Sprite/recordBtn': moveBy(-160),
  },
  [Views.MONTHCARD.name]: { 'bg/btn_close': moveBy(-120) },
  [Views.SIGN.name]: { close: moveBy(20, -55) },
  [Views.SHENQIMAINVIEW.name]: { 'node/continueClickBtn': moveBy(0, -55) },
  [Views.MECHA_MAIN.name]: { 'hub/close': moveBy(-134), 'hub/help': moveBy(36, -78) },
  [Views.ACTIVITY_309NEW.name]: { closeBtn: placeAt({ y: 190 }) },
  [Views.ACTIVITY_324.name]: { 'bg1/close': moveBy(0, -40) },
  [Views.ACTIVITY_332.name]: { 'hub/close': moveBy(0, -55) },
  [Views.ACTIVITY_343.name]: { close: moveBy(0, -55) },

  // Views of the features' own tables, by name, so that none of those tables is loaded for this one.
  winRedDrawLayer: { 'back/closeBtn': placeAt({ x: 465, y: 212 }) },
  winRedExchangeLayer: { 'close-purple': moveBy(-100) },
  FOUR_SYMBOLS_ROOM_INFO: {},
  BAIPAO_ROOMPLAY_MAINLAYER: { closeBtn: moveBy(-120) },
  QIANPAO_ROOMPLAY_MAINLAYER: { close: moveBy(-120) },
  WUFUAWARDSHOWVIEW: { 'bg2/close': moveBy(0, -40) },
  WUFURECODERVIEW: { 'bg3/close': moveBy(0, -40) },
  FESTIVAL11: { 'bg/close': moveBy(0, -55) },
};

/** Moves the controls of a scene or view out of the top right corner, where mini-game hosts draw their own. */
export function FixRightTopUIOnStart(name: string, component: Component): void {
  // The login scene's name changes with the new-year skin, so it can't be a key of the table.
  const fixes = name === ConstantVals.LONGINSCENENAME ? LOGIN_FIXES : FIXES[name];
  if (!fixes) return log.warn('没有注册这个场景的UI修复', name);
  for (const [path, change] of Object.entries(fixes)) change(cFind(path, component.node));
}
