import { NobleNotifyManager } from '@game/client/handle/layerScript/HonourNoble/NobleNotifyManager';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type { Award } from '@game/common/proto';
import { type Component, type Node, type Point, scenes } from '@game/engine';
import { ConstantVals } from '../ConstantVals';
import { getFeatureShow } from './config';
import { checkOnlyOneNode, loadFor, setSceneCenter } from './nodes';

interface ItemInfoPanel extends Component {
  itemID: number;
}

interface BonusInfo extends Component {
  p_djId?: string;
  propData?: readonly Award[];
  config?: unknown;
}

interface BonusInfoV2 extends Component {
  dj?: string;
  viewType?: number;
  setNodeInfo(position?: Point): void;
  setPanelNodePos(position?: Point): void;
}

interface CombatPowerStrip extends Component {
  p_viewType: number;
  setNodeInfo(): void;
  refreshView(value: number): void;
  notifyQueryCombatPowerValue(type: number | undefined, parameter: string, viewType: number): void;
  notifyVisibleCombatPowerValue(viewType: number, visible: boolean): void;
}

interface NobleBanner extends Component {
  initView(notice: unknown): void;
}

const NOBLE_BANNERS = {
  game: { path: 'fish/HonourNoble/noble_online_game', script: 'NobleOnLineGameNotify', name: 'game_notify_view' },
  room: { path: 'fish/HonourNoble/noble_online_room', script: 'NobleOnLineRoomNotify', name: 'room_notify_view' },
};

/** Opens the description of a prop; false when there is none to show. */
export async function addPropInfoPanel(keeper: ResourceKeepComponent, parent: Node, propId: number): Promise<boolean> {
  if (propId === ConstantVals.PROPDATA_LUCKYSCORE) return false;
  const panel = await loadFor<ItemInfoPanel>(keeper, parent, '/fish/compose/ItemInfo', 'ItemInfoLayerScript');
  if (!panel) return false;
  panel.itemID = propId;
  setSceneCenter(parent, panel.node);
  parent.addChild(panel.node);
  return true;
}

/** The prefab's root reads the data with `getAddData`. */
export async function addPrefabToScene(keeper: ResourceKeepComponent, path: string, data?: unknown): Promise<void> {
  const { canvas } = scenes;
  const root = canvas && (await loadFor(keeper, canvas, path, ResourceKeepComponent));
  if (!root) return;
  root.setAddData(data);
  canvas.addChild(root.node);
}

/** Shows what artifacts add to a pack. */
export async function addShenQiBonusInfoView(
  keeper: ResourceKeepComponent,
  {
    childNode,
    dj,
    addPropAry,
    config,
  }: { childNode: Node; dj?: string; addPropAry?: readonly Award[]; config?: unknown },
): Promise<void> {
  if (!getFeatureShow(ConstantVals.feature_shenqi)) return;
  const info = await loadFor<BonusInfo>(
    keeper,
    childNode,
    'fish/shenQi/prefabs/ShenQiBonusInfoPre',
    'ShenQiBonusInfoView',
  );
  if (!info) return;
  checkOnlyOneNode(childNode, 'ShenQiBonusInfoPre');
  Object.assign(info, { p_djId: dj, propData: addPropAry, config });
  childNode.addChild(info.node);
}

export async function addShenQiBonusInfoViewV2(
  keeper: ResourceKeepComponent,
  {
    childNode,
    dj,
    viewType,
    pos,
    panelPos,
    scale,
  }: { childNode: Node; dj?: string; viewType?: number; pos?: Point; panelPos?: Point; scale?: number },
): Promise<void> {
  const name = 'ShenQiBonusInfoPreV2';
  if (!getFeatureShow(ConstantVals.feature_shenqi) || childNode.child(name)) return;
  const info = await loadFor<BonusInfoV2>(keeper, childNode, `fish/shenQi/prefabs/${name}`, 'ShenQiBonusInfoViewV2');
  if (!info) return;
  if (childNode.child(name)) return info.node.destroy();
  if (scale) info.node.scale = scale;
  Object.assign(info, { dj, viewType });
  info.setNodeInfo(pos);
  info.setPanelNodePos(panelPos);
  childNode.addChild(info.node);
}

export async function addCombatPowerInfoView(
  keeper: ResourceKeepComponent,
  {
    childNode,
    viewType,
    numValue,
    type,
    parm,
    visible,
    loadFinalCall,
  }: {
    childNode: Node;
    viewType: number;
    numValue?: number;
    type?: number;
    parm?: string;
    visible?: boolean;
    loadFinalCall?: () => void;
  },
): Promise<void> {
  if (!getFeatureShow(ConstantVals.feature_combatpower)) return;
  const strip = await loadFor<CombatPowerStrip>(
    keeper,
    childNode,
    'fish/combatPower/combatPowerNumNode',
    'CombatPowerNumNode',
  );
  if (!strip) return;
  strip.node.name = 'zhanlitiao';
  checkOnlyOneNode(childNode, strip.node.name);
  strip.p_viewType = viewType;
  strip.setNodeInfo();
  if (numValue !== undefined) strip.refreshView(numValue);
  if (parm !== undefined) strip.notifyQueryCombatPowerValue(type, parm, viewType);
  if (visible !== undefined) strip.notifyVisibleCombatPowerValue(viewType, visible);
  childNode.addChild(strip.node);
  loadFinalCall?.();
}

/** Announces a noble who came on line. The next banner waits while `ShowNotifyState` holds. */
export async function showNobleOnLineNotify(
  notice: { type: number } | null | undefined,
  keeper: ResourceKeepComponent,
): Promise<void> {
  const { canvas } = scenes;
  NobleNotifyManager.ShowNotifyState = Boolean(notice && canvas);
  if (!notice || !canvas) return;
  const { path, script, name } = notice.type === 1 ? NOBLE_BANNERS.game : NOBLE_BANNERS.room;
  const banner = await loadFor<NobleBanner>(keeper, canvas, path, script);
  NobleNotifyManager.ShowNotifyState = banner !== null;
  if (!banner) return;
  banner.node.name = name;
  banner.node.setPosition(0, 0);
  canvas.addChild(banner.node);
  banner.initView(notice);
}
