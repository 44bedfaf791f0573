import { LoginManger } from '@game/client/handle/login/LoginManger';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { getMovePanelIsOpen, runMovePosition } from '@game/client/util/Components/animation/panelSlides';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MyNodePool } from '@game/client/util/MyNodePool/MyNodePool';
import { PropId } from '@game/common/data/props';
import { SKILL_IDS } from '@game/common/ids';
import {
  buildProto,
  CmdCode,
  type GameServerBombConfigResp,
  type SkillItem,
  type SkillListResp,
} from '@game/common/proto';
import { act, bind, bindAll, ease, events, Label, Layout, Node, Prefab, SpriteFrame } from '@game/engine';
import type { Column } from './events';
import { Skill } from './Skill';
import { ICON_ORDER } from './skillIcons';
import { ownChair } from './skillPushes';

const _showSkillIdMap = new Set(Object.values(SKILL_IDS));
const BOSS_ROOMS = [ConstantVals.GAME_TYPE_BOSS_WAR, ConstantVals.GAME_TYPE_WORLD_BOSS];
/** A column is out at 0. */
const FOLDED_X = { missile: -500, lamp: -280 };
const SECONDS = { fold: 0.3, quickFold: 0.01, slide: 0.2 };
const LAMP_BESIDE_MISSILES = { x: 77, y: -123 };
/** For the icons of running skills: in a node that isn't active they would never notice their end, and stay. */
const OUT_OF_SIGHT_X = -2000;
const NORTH_SEA_ROW = { position: { x: -280, y: -181.317 }, scale: 0.8, anchorX: 0 };
/** This gap puts the middles of the buttons 75 apart. */
const NORTH_SEA_GAP = 3;
const GUIDE = { missile: 11201, missileList: 11202, lamp: 11301, lampList: 11302, advancedLamp: 11401 };

const buttonsIn = (...columns: Node[]) =>
  columns.flatMap(column => column.children.filter(node => node.isValid).map(node => node.component(Skill)));

const ownedIn = (column: Node) =>
  buttonsIn(column).reduce(
    (sum, it) => sum + BackpackManager.getUserItemCount(GameUtil.getSkillPropId(it.skillId) ?? 0),
    0,
  );

/** The skill bar: the common skills and the lasers on the right, missiles and lamps folding out from the left. */
export class SkillLayer extends WebsocketComponent {
  rightSkillNode = bind(Node);
  p_bossWarSkillNode = bind(Node);
  /** These two slide within their parents, which are masks. */
  missileSkillNode = bind(Node);
  lampSkillNode = bind(Node);
  missileNode = bind(Node);
  lampNode = bind(Node);
  leftSkillNode = bind(Node);
  /** Its parent's parent holds the lasers' toggle too. */
  p_powerSkillGroupLyNode = bind(Node);
  leftDurationNode = bind(Node);
  topDurationNode = bind(Node);
  itemNode = bind(Prefab);
  missileItem = bind(Prefab);
  /** Loaded before any skill begins: an icon that had to load could come after the skill's end, and stay. */
  durationItem = bind(Prefab);
  missileCountLabel = bind(Label);
  lampCountLabel = bind(Label);
  p_powerFulCntLb = bind(Label);
  /** The sight of a lock, and the pictures that it has for the other seat. */
  p_lockingPre = bind(Prefab);
  p_lockFrameAry = bindAll(SpriteFrame);

  /** The fish that each missile may strike. */
  missileFishData: GameServerBombConfigResp | null = null;
  /** When each skill's cool-down ends. Every list brings new buttons, as on the way into the boss instance and back. */
  readonly coolDownEnds = new Map<number, number>();

  private _isVisible = true;
  /** An own missile is in use, and its button must stay awake in a folded column. */
  private _banHide = false;
  /** An activity's entrance has pushed the lamps' toggle aside. */
  _bRedPackActOpen = false;
  /** A list has started a guide's step. */
  private _firstIn = false;
  private readonly unfolded = new Set<Column>();
  /** Made while the list is on its way, since it comes as play begins. */
  private rightButtons!: MyNodePool;
  private leftButtons!: MyNodePool;

  private get rightColumns(): Node[] {
    return [this.rightSkillNode, this.p_bossWarSkillNode];
  }

  private get columns(): Node[] {
    return [...this.rightColumns, this.missileSkillNode, this.lampSkillNode];
  }

  override onLoad(): void {
    this.rightButtons = new MyNodePool({ prefab: this.itemNode, initSize: ICON_ORDER.right.length });
    this.leftButtons = new MyNodePool({ prefab: this.missileItem, initSize: ICON_ORDER.left.length });
    this.listen(CmdCode.SKILL_STATUS_LIST, buildProto.SkillListResp, list => this.scheduleOnce(() => this.build(list)));
    this.listen(CmdCode.GAME_SERVER_QUERY_BOMB_CONFIG, buildProto.GameServerBombConfigResp, config => {
      this.missileFishData = config;
    });
    events.on(ConstantVals.SKILL_REFRESH_LEFT_COUNT, this.refreshCounts, this);
    events.on(ConstantVals.SKILL_POPUP_MISSILE_LAMP, this.popUp, this);
    events.on(ConstantVals.SKILL_HIDE_ALL, this.showAll, this);
    events.on(ConstantVals.SKILL_MISSILENODE_BAN_HIDE, this.keepMissilesAwake, this);
    events.on(ConstantVals.NOTIFY_RIGHT_SKILL_BAN, this.banClicks, this);
    events.on(ConstantVals.SKILL_BAN_USE, this.banUses, this);
    const { x } = this.leftDurationNode;
    events.on(
      ConstantVals.SKILL_SET_LEFT_DURATION_VISIBLE,
      isShown => (this.leftDurationNode.x = isShown ? x : OUT_OF_SIGHT_X),
      this,
    );
    events.on(ConstantVals.DISCOUNT_CHANGE_TO_CHARGE, this.makeWayForActivity, this);
    this.sendGameMsg(CmdCode.SKILL_STATUS_LIST, buildProto.SkillListReq, { type: 0 });
    this.sendGameMsg(CmdCode.GAME_SERVER_QUERY_BOMB_CONFIG);
    this.popUp({ operation: true, firstHide: true });
  }

  override onDestroy(): void {
    this.rightButtons.destroy();
    this.leftButtons.destroy();
  }

  hideLeftSkillNode(isShown: boolean): void {
    this.leftSkillNode.active = isShown;
  }

  /** The north sea's battle has only the common skills, in one row. */
  northSeaBossOperation(): void {
    this.scheduleOnce(() => {
      events.off(ConstantVals.SKILL_HIDE_ALL, this.showAll, this);
      events.off(ConstantVals.SKILL_MISSILENODE_BAN_HIDE, this.keepMissilesAwake, this);
    });
    const right = this.rightSkillNode.parent as Node;
    for (const node of [this.leftSkillNode, right.get('2Ly')]) node.active = false;
    this.leftDurationNode.x = OUT_OF_SIGHT_X;
    const row = right.addChild(Object.assign(new Node('northSeaSkills'), NORTH_SEA_ROW));
    row.addComponent(Layout, { type: 'row', gap: NORTH_SEA_GAP, autoWidth: true });
    this.rightSkillNode = this.p_bossWarSkillNode = row;
  }

  /** A tap swaps the column between in and out; `operation` true folds it in, false out. */
  missileAndLampClick(_event: unknown, which: Column, operation?: boolean, isQuick = false, isSilent = false): void {
    const column = which === 'missile' ? this.missileSkillNode : this.lampSkillNode;
    const x = operation === undefined ? Math.trunc(column.x) : operation ? 0 : FOLDED_X[which];
    const comesOut = x === FOLDED_X[which];
    const isOnItsWay = !comesOut && x !== 0;
    const seconds = isQuick || isOnItsWay ? SECONDS.quickFold : SECONDS.fold;
    const arrive = () => (comesOut ? this.cameOut(which, isSilent) : this.wentIn(which, column));
    if (comesOut) setAwake(column, true);
    if (comesOut) this.unfolded.add(which);
    else this.unfolded.delete(which);
    this.tellEntrance();
    column.stopAllActions();
    const move = act.moveTo(seconds, { x: comesOut ? 0 : FOLDED_X[which], y: 0 }, ease.quadOut);
    column.run(act.sequence(move, act.call(arrive)));
  }

  powerSkillGroupClick(): void {
    const panel = this.p_powerSkillGroupLyNode;
    panel.active = true;
    runMovePosition(panel, SECONDS.slide, [
      { x: 0, y: 0 },
      { x: panel.width, y: 0 },
    ]);
  }

  private build(list: SkillListResp): void {
    const lasers = this.p_powerSkillGroupLyNode;
    for (const button of buttonsIn(this.missileSkillNode)) button.checkMissileOver();
    for (const column of [...this.columns, lasers]) column.destroyAllChildren();
    GameUtil.globalDataInfo._skillListResp = list;
    for (const record of list.items) if (_showSkillIdMap.has(Number(record.id))) this.addButton(record);

    this.lampNode.active = buttonsIn(this.lampSkillNode).length > 0;
    this.missileNode.active = buttonsIn(this.missileSkillNode).length > 0;
    ((lasers.parent as Node).parent as Node).active = buttonsIn(lasers).length > 0;
    // An open column stays open, or its toggle would seem dead for a press.
    lasers.active = getMovePanelIsOpen(lasers);
    if (!this._isVisible) events.emit(ConstantVals.SKILL_HIDE_ALL, { visible: false });
    this.refreshCounts();
  }

  private addButton(record: SkillItem): void {
    const common = BOSS_ROOMS.includes(GameUtil.gameType) ? this.p_bossWarSkillNode : this.rightSkillNode;
    const column = {
      [ConstantVals.SKILL_GROUP_OTHER]: common,
      [ConstantVals.SKILL_GROUP_MISSILE]: this.missileSkillNode,
      [ConstantVals.SKILL_GROUP_LAMP]: this.lampSkillNode,
      [ConstantVals.SKILL_GROUP_POWERFUL]: this.p_powerSkillGroupLyNode,
    }[record.skillGroup];
    if (!column) return;
    const isLeft = column === this.missileSkillNode || column === this.lampSkillNode;
    const node = (isLeft ? this.leftButtons : this.rightButtons).get();
    node.name = `skill${record.id}`;
    node.component(Skill).setUp(record);
    column.addChild(node);
    if (isLeft) this.tellGuide(Number(record.id));
  }

  private tellGuide(skillId: number): void {
    const session = GameUtil.globalDataInfo;
    const [flag, step] =
      skillId === ConstantVals.SKILL_NORMALLAMP
        ? (['bShowLowLamp', GUIDE.lamp] as const)
        : skillId === ConstantVals.SKILL_ADVANCEDLAMP
          ? (['bShowSeniorLamp', GUIDE.advancedLamp] as const)
          : (['bShowMissile', GUIDE.missile] as const);
    session[flag] = true;
    if (this._firstIn || session.nModuleGuideID !== step) return;
    this._firstIn = true;
    LoginManger.onDealModuleGuide(step);
  }

  private cameOut(which: Column, isSilent: boolean): void {
    const session = GameUtil.globalDataInfo;
    if (which === 'lamp') {
      events.emit(ConstantVals.GAME_HIDE_LAMP_TIPS, true);
      if (isSilent || ownedIn(this.lampSkillNode) <= 0) return;
      session.bShowLampList = true;
      // The bar lists a plain lamp even if the player has none, and the plain lamp's guide uses one.
      const hasPlainLamp = session.bShowLowLamp && BackpackManager.getUserItemCount(PropId.LAMP) > 0;
      if (!session.bNewPlayerGuide) LoginManger.onDealModuleGuide(hasPlainLamp ? GUIDE.lampList : GUIDE.advancedLamp);
      return;
    }
    if (this._bRedPackActOpen) this.lampNode.active = false;
    if (isSilent || ownedIn(this.missileSkillNode) <= 0) return;
    session.bShowMissileList = true;
    if (session.bShowMissile) LoginManger.onDealModuleGuide(GUIDE.missileList);
  }

  private wentIn(which: Column, column: Node): void {
    if (which === 'lamp') events.emit(ConstantVals.GAME_HIDE_LAMP_TIPS, false);
    else if (this._bRedPackActOpen) this.lampNode.active = buttonsIn(this.lampSkillNode).length > 0;
    if (!this._banHide) setAwake(column, false);
  }

  private popUp({ type, operation, firstHide }: { type?: Column; operation: boolean; firstHide?: boolean }): void {
    const columns: Column[] = type ? [type] : ['missile', 'lamp'];
    for (const which of columns) this.missileAndLampClick(null, which, operation, firstHide, type !== undefined);
  }

  private refreshCounts(): void {
    this.missileCountLabel.string = String(ownedIn(this.missileSkillNode));
    this.lampCountLabel.string = String(ownedIn(this.lampSkillNode));
    this.p_powerFulCntLb.string = String(ownedIn(this.p_powerSkillGroupLyNode));
  }

  private showAll({ visible }: { visible: boolean }): void {
    this._isVisible = visible;
    for (const column of this.columns) column.active = visible;
  }

  private keepMissilesAwake(isKept: boolean): void {
    this._banHide = isKept;
    if (!isKept && this.missileSkillNode.x === FOLDED_X.missile) setAwake(this.missileSkillNode, false);
  }

  private banClicks(isBanned: boolean): void {
    for (const button of buttonsIn(...this.rightColumns)) button.banClick = isBanned;
  }

  private banUses(chairId: number, isBanned: boolean): void {
    if (chairId === ownChair()) for (const button of buttonsIn(...this.columns)) button.banUse = isBanned;
  }

  private makeWayForActivity(): void {
    this._bRedPackActOpen = true;
    this.lampNode.position = LAMP_BESIDE_MISSILES;
    this.tellEntrance();
  }

  /** The entrance of the room's play lies in the missiles' row, where an activity can push the lamps too. */
  private tellEntrance(): void {
    const { unfolded, _bRedPackActOpen } = this;
    events.emit('DRAWER_OVER_ENTRANCE', unfolded.has('missile') || (_bRedPackActOpen && unfolded.has('lamp')));
  }
}

function setAwake(column: Node, isAwake: boolean): void {
  (column.parent as Node).active = column.active = isAwake;
}
