import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { getWinSizeIsIphoneX } from '../gameutil/device';

/** How far the nodes of these names move to the right. */
const SHIFTS: [shift: number, names: string[]][] = [
  [80, ['rectTaskNode', 'gameTaskBtn', 'markNode', 'bossRankNode', 'rightLay', 'RightSkill', 'tip_man']],
  [80, ['yxntb_jbp_tubiao', 'jbp_aniNode', 'jbpProgressBar', 'godwarActEntrance', 'specialActivityNodeScrollView']],
  [100, ['worldboss_rank_node']],
  [83, ['setNode', 'fallLabelNode', 'hideUiButton', 'noticeLayout_Big']],
  [-82, ['listBackHall', 'hallBackLogin', 'game_signal_bg', 'autoDoFish', 'stepaward']],
  [-65, ['roomNode', 'private_info']],
  [-125, ['gx_screen1', 'gx_screen2']],
  [125, ['gx_screen3', 'gx_screen4']],
  [70, ['rightBossTips']],
];
const DEFAULT_SHIFT = -83;
const ROOM_LIST_GROWTH = 90;
const LONG_SCREEN = { width: 1386, height: 640 };

/** On a long phone screen, moves its node outwards or widens it. The node's name says how. */
export class FixIphoneXPos extends ResourceKeepComponent {
  /** Otherwise it acts at start, and disabling it before then leaves the node alone. */
  isOnLoadCall = false;

  override onLoad(): void {
    if (this.isOnLoadCall) this.fit();
  }

  override start(): void {
    if (!this.isOnLoadCall) this.fit();
  }

  private fit(): void {
    const { node } = this;
    if (!getWinSizeIsIphoneX()) return;
    if (node.name === 'scrollview_roomList') this.widenRoomList();
    else if (node.name === 'yxn_kuangbaogx05_18') node.setSize(LONG_SCREEN.width, LONG_SCREEN.height);
    else node.x += SHIFTS.find(([, names]) => names.includes(node.name))?.[0] ?? DEFAULT_SHIFT;
  }

  private widenRoomList(): void {
    this.node.width += ROOM_LIST_GROWTH;
    const view = this.node.child('view_roomList');
    if (view) view.width = this.node.width + ROOM_LIST_GROWTH;
  }
}
