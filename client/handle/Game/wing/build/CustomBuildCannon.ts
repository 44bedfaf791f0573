/*
 * Runs the panel where a player picks one part of each kind, previews the result and has it built.
 * Each page from the server goes through initView, which settles a choice for each kind; a click
 * on a row takes the same path through choose. That path stores the id, redraws the list, updates
 * the preview and then decides whether building is allowed. The chosen ids are the state that the
 * rows, the build check and the build request share. A finished build asks for the page again,
 * which starts the round anew.
 */
import { Activity445Config } from '@game/client/handle/layerScript/Activity/445/Activity445Data';
import { CombatPowerConstantVals } from '@game/client/handle/layerScript/CombatPower/CombatPowerConstantVals';
import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { Act445DiyEnum, PART_KINDS, PartStatus } from '@game/common/data/cannonParts';
import { buildProto, type CannonCustomItem, type CannonCustomPageRes, CmdCode } from '@game/common/proto';
import { bind, Button, type ClickEvent, events, List, Node, Sprite } from '@game/engine';
import { loadCannon } from '../../cannon/loadCannon';
import { WingConstantVals } from '../WingConstanVals';
import { CannonPartRow } from './CannonPartRow';

const { PT, PZ, PD, NET } = Act445DiyEnum;
/**
 * Chosen id of a kind that has no parts. showCannonPartByType also stops at a cannonID of this
 * value.
 */
const NONE = -1;

/** What is built in, else what is owned, else the first. */
const bestOf = (parts: readonly CannonCustomItem[]): CannonCustomItem | undefined =>
  parts.find(({ status }) => status === PartStatus.BUILT) ??
  parts.find(({ status }) => status === PartStatus.OWNED) ??
  parts[0];

/** Assembles a cannon from a barrel, a base, a bullet and a net. It asks for its parts whenever it is shown. */
export class CustomBuildCannon extends WebsocketComponent {
  static readonly CUSTOM_BUILD_CANNON = 'CUSTOM_BUILD_CANNON';

  ptList = bind(List);
  pzList = bind(List);
  pdList = bind(List);
  netList = bind(List);
  cannon = bind(loadCannon);
  cannonPz = bind(Node);
  cannonName = bind(Sprite);
  stateNode = bind(Node);
  buildBtn = bind(Button);

  /**
   * Unset until the first page arrives; partsOf then gives empty lists.
   */
  private _data?: CannonCustomPageRes;
  /** The chosen part's id, by kind. */
  private _diyObj: Record<number, number> = {};

  set BuildBtnState(canBuild: boolean) {
    this.buildBtn.interactable = canBuild;
  }

  override onEnable(): void {
    this.listen(CmdCode.CANNON_CUSTOM_PAGE, buildProto.CannonCustomPageRes, this.initView);
    this.listen(CmdCode.CANNON_CUSTOM_BUILD, null, this.announceBuild);
    this.sendLoginMsg(CmdCode.CANNON_CUSTOM_PAGE);
  }

  override onDisable(): void {
    // Counterpart of the listen calls in onEnable, which are made again at each showing.
    HandleMsgPack.getHandleMsgPack().popRegCmdForTarget(this);
  }

  initView(data: CannonCustomPageRes): void {
    this._data = data;
    this.stateNode.active = this.partsOf(PT).length > 0;
    events.emit('CANNON_BUILD_NOTHING', !this.stateNode.active);
    this.stateNode.get('preview').active = true;
    this.stateNode.get('tips').active = false;
    for (const kind of PART_KINDS) {
      const parts = this.partsOf(kind);
      // An earlier choice survives a new page while its id is still listed, even if the player
      // lacks that part. With 7 chosen and parts 5 (owned) and 7 (lacking), 7 stays; once 7 is
      // gone from the page, bestOf picks 5.
      this.choose(kind, (parts.find(({ id }) => id === this._diyObj[kind]) ?? bestOf(parts))?.id ?? NONE);
    }
    const showsPower = Boolean(GameUtil.getFeatureShow(ConstantVals.feature_combatpower));
    events.emit(ConstantVals.NOTIFY_VISIBLECOMBATPOWERVALUE, CombatPowerConstantVals.viewType.cannonBuild, showsPower);
  }

  listCallPt(row: Node, index: number): void {
    this.listCallItem(row, this.partsOf(PT)[index]);
  }

  listCallPz(row: Node, index: number): void {
    this.listCallItem(row, this.partsOf(PZ)[index]);
  }

  listCallPd(row: Node, index: number): void {
    this.listCallItem(row, this.partsOf(PD)[index]);
  }

  listCallNet(row: Node, index: number): void {
    this.listCallItem(row, this.partsOf(NET)[index]);
  }

  /** `part` is the kind, "_" and the id. A part that the player lacks can be tried on, but not built in. */
  clickItemCb(event: ClickEvent | null, part: string): void {
    if (event) GameUtil.unMadClick(event.target);
    // "2_15" becomes kind 2 and id 15, the form that listCallItem writes.
    const [kind, id] = part.split('_').map(Number);
    this.choose(kind, id);
  }

  clickBuildCb({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    // The ids travel without their kinds, so their places in PART_KINDS order are what tells them
    // apart.
    const ids = PART_KINDS.map(kind => this._diyObj[kind]);
    this.sendLoginMsg(CmdCode.CANNON_CUSTOM_BUILD, buildProto.CannonCustomBuildReq, { ids });
  }

  showCannonPartByType(kind: Act445DiyEnum, id: number): void {
    const cannonID = this.conventIDToCannonID(kind, id);
    if (cannonID === NONE) return;
    if (kind === PT) void this.showBarrel(cannonID);
    if (kind === PZ) this.showCannonPZ(Activity445Config.getDiyInfo(kind, id).iconPath);
    if (kind === PD) this.cannon.setCannonButtle(cannonID);
    if (kind === NET) void this.cannon.setCannonNet(cannonID);
  }

  /** Rows are used again as a list scrolls, so each takes its highlight from the choice. */
  showSelectItemByType(kind: Act445DiyEnum, id: number): void {
    const list = { [PT]: this.ptList, [PZ]: this.pzList, [PD]: this.pdList, [NET]: this.netList }[kind];
    // Stored before the count is set, because listCallItem compares each row with this value.
    this._diyObj[kind] = id;
    list.numItems = this.partsOf(kind).length;
  }

  showCannonPZ(path: string): void {
    for (const sprite of this.cannonPz.getComponentsInChildren(Sprite)) void this.loadSpriteFrame(path, sprite);
  }

  setCannonName(cannonID: number): void {
    void this.loadSpriteFrame(WingConstantVals.getCannonNamePath(cannonID), this.cannonName);
  }

  conventIDToCannonID(kind: Act445DiyEnum, id: number): number {
    return Activity445Config.getDiyInfo(kind, id).cannonID;
  }

  /** A kind without any part leaves nothing to build. */
  getCanBuildState(): boolean {
    // The chosen id must be among the kind's present parts and not be lacking. NONE matches no
    // part, so one empty kind is enough to forbid building.
    return PART_KINDS.every(kind =>
      this.partsOf(kind).some(({ id, status }) => id === this._diyObj[kind] && status !== PartStatus.LACKING),
    );
  }

  /**
   * Keeps the order of the page's items. The row count and the row callbacks both rely on it, so
   * an index means the same part in each.
   */
  private partsOf(kind: Act445DiyEnum): CannonCustomItem[] {
    return this._data?.items.filter(({ type }) => type === kind) ?? [];
  }

  private listCallItem(node: Node, part: CannonCustomItem): void {
    const row = node.component(CannonPartRow);
    row.show(part, part.id === this._diyObj[part.type]);
    GameUtil.setButtonClickEvent<CustomBuildCannon>(row.btn, this, 'clickItemCb', `${part.type}_${part.id}`);
  }

  /**
   * The id has to be stored first, since getCanBuildState reads it. While initView goes through
   * the kinds, the later ones still hold their old ids, so the button's state is settled by the
   * last call.
   */
  private choose(kind: Act445DiyEnum, id: number): void {
    this.showSelectItemByType(kind, id);
    this.showCannonPartByType(kind, id);
    this.BuildBtnState = this.getCanBuildState();
  }

  private async showBarrel(cannonID: number): Promise<void> {
    this.cannon.startFire();
    this.setCannonName(cannonID);
    // Sent before the load is awaited, so the tab's texts and combat power need not wait for the
    // model.
    events.emit(CustomBuildCannon.CUSTOM_BUILD_CANNON, cannonID);
    await this.cannon.loadCannon(cannonID, 1, false);
    // The barrel comes on a base of its own, which would cover the chosen one.
    this.cannon.p_cannonIcon.node.find('icon/dizuo')?.destroy();
  }

  private announceBuild(): void {
    const options = { time: 3, isShielding: false, addNode: this.node, pos: { x: 0, y: 50 } };
    void ResourceLoadUtil.openTipsSml('组装成功!', options);
    // The fresh page brings the new statuses, and initView keeps the choices as they are.
    this.sendLoginMsg(CmdCode.CANNON_CUSTOM_PAGE);
  }
}

/**
 * Merges these two events into the engine's own interface, which gives their names and arguments
 * types wherever they are emitted or heard.
 */
declare module '@game/engine' {
  interface GlobalEvents {
    CUSTOM_BUILD_CANNON: [cannonID: number];
    CANNON_BUILD_NOTHING: [hasNoBarrel: boolean];
  }
}
