/*
 * Shows the joint cannon with its star, cost and gains, and sends its activation and upgrades. The
 * page is asked for on load, and again as the refresh of each turn, so initView is the one place
 * that draws the state. It also keeps the page, from which an upgrade takes the cannon's id.
 */
import { loadCannon as LoadCannon } from '@game/client/handle/Game/cannon/loadCannon';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { showCosts } from '@game/client/util/Components/awards/showCosts';
import { showOnly } from '@game/client/util/Components/showOnly';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ensureChildren } from '@game/client/util/pure/nodes';
import { closeViews, tell } from '@game/client/util/shorthands';
import { briefTip } from '@game/client/util/tips/briefTip';
import { buildProto, CmdCode, type MechaComparePage } from '@game/common/proto';
import { bind, Button, Label, Node, Prefab } from '@game/engine';
import { MeChaConfig, option } from './MeChaData';

const Status = buildProto.MechaCannonStatus;
const [REACHED, NOT_REACHED] = ['#FFFF4C', '#A8D5F2'];

/** The cannon that the mechas join to: it is activated once, and then raised star by star. */
export class MeChaFit extends WebsocketComponent {
  /** A line on what a star gives, with the faces "icon" and "suo" in its "state". */
  descItem = bind(Prefab);
  itemLayout = bind(Node);
  cannon = bind(LoadCannon);
  cannonLv = bind(Label);
  /** Its children are `CostCell`s. */
  costIcon = bind(Node);
  stateNode = bind(Node);

  private _data?: MechaComparePage;

  override onLoad(): void {
    // The listener is in place before the page is asked for.
    this.listen(CmdCode.MECHA_COMPARE_PAGE, buildProto.MechaComparePage, this.initView);
    this.askForPage();
  }

  initView(page: MechaComparePage): void {
    const { ptId, stage, star, status, upgradeCost, upDesc } = page;
    const canRise = status !== Status.CANNON_HIGHEST;
    this._data = page;
    // The page's id has a "PT" before the number: "PT12" loads cannon 12. The upgrade request
    // sends it with the prefix.
    void this.cannon.loadCannon(Number(ptId.replace('PT', '')), stage);
    this.cannonLv.string = `LV.${star}`;
    showCosts(this.costIcon, upgradeCost);
    // One line for each star's gain. At star 3, a line that needs 3 is lit, and one that needs 5
    // has the other colour and "suo".
    ensureChildren(this.itemLayout, upDesc.length, this.descItem, (item, index) => {
      const { star: needed, desc } = upDesc[index];
      item.component(Label).string = `      LV${needed}:${desc}`;
      item.color = star >= needed ? REACHED : NOT_REACHED;
      showOnly(item.get('state'), star >= needed ? 'icon' : 'suo');
    });
    // Only an inactive cannon shows "act". At the highest star "upLv" stays, with its tip in place
    // of the cost and its button disabled.
    showOnly(this.stateNode, status === Status.CANNON_INACTIVE ? 'act' : 'upLv');
    this.stateNode.get('upLv/tips').active = !canRise;
    this.stateNode.get('upLv/cost').active = canRise;
    this.stateNode.get('upLv/upLv', Button).interactable = canRise;
  }

  clickActCannon(): void {
    void playTurn(this, option(buildProto.MechaOperation.ACTIVATE_CANNON), { refresh: () => this.askForPage() });
  }

  async clickUpCannon(): Promise<void> {
    if (!this._data) return;
    const upgrade = request(CmdCode.CANNON_WING_UPGRADE, buildProto.CannonWingUpgradeResp, buildProto.CannonWingIdReq, {
      id: this._data.ptId,
    });
    const reply = await playTurn(this, upgrade, { refresh: () => this.askForPage() });
    // A reply can still say that the upgrade failed. With no reply at all, nothing is told here.
    if (reply?.success) briefTip('升级成功');
    else if (reply) tell('升级失败');
  }

  clickCloseCb(): void {
    closeViews(MeChaConfig.subViewConfing.FIT);
  }

  private askForPage(): void {
    this.sendGameMsg(CmdCode.MECHA_COMPARE_PAGE);
  }
}
