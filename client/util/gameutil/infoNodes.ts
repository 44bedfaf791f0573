/*
 * Loads information panels, artifact and combat power displays and noble banners, and attaches
 * them to the scene. The functions share one path: check the conditions, load the prefab through
 * `loadFor` on behalf of a keeper, stop if that yields nothing, fill the component in and add its
 * node. Because loading takes time, checks for a node that is already there have to be made after
 * the await. Banners also share `NobleNotifyManager.ShowNotifyState`, which is held from before
 * the load.
 */
import { NobleNotifyManager } from '@game/client/handle/layerScript/HonourNoble/NobleNotifyManager';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { NobleNotice } from '@game/common/data/nobles';
import type { Award, NobleNoticeRes } from '@game/common/proto';
import { type NamedComponents, type Node, type Point, scenes } from '@game/engine';
import { ConstantVals } from '../ConstantVals';
import { getFeatureShow } from './config';
import { checkOnlyOneNode, loadFor, setSceneCenter } from './nodes';

const ITEM_INFO = '/fish/compose/ItemInfo';

interface BonusRequest {
  childNode: Node;
  dj?: string;
  addPropAry?: readonly Award[];
  config?: NamedComponents['ShenQiBonusInfoView']['config'];
}

/**
 * `viewType`, `pos` and `panelPos` are handed on even when absent, whereas a missing or zero
 * `scale` leaves the prefab's own.
 */
interface BonusRequestV2 {
  childNode: Node;
  dj?: string;
  viewType?: number;
  pos?: Point;
  panelPos?: Point;
  scale?: number;
}

/**
 * The optional fields act independently: a request with both `numValue` and `parm` shows the
 * number and also sends the query.
 */
interface PowerRequest {
  childNode: Node;
  viewType: number;
  /** The power to show; or else `type` and `parm` say whose power to ask for. */
  numValue?: number;
  type?: number;
  parm?: string;
  visible?: boolean;
  loadFinalCall?: () => void;
}

const BONUS_FOLDER = 'fish/shenQi/prefabs/';
const POWER_STRIP = 'fish/combatPower/combatPowerNumNode';
const NOBLE_BANNERS = {
  game: { path: 'fish/HonourNoble/noble_online_game', name: 'game_notify_view' },
  room: { path: 'fish/HonourNoble/noble_online_room', name: 'room_notify_view' },
};

/** Opens the description of a prop; false when there is none to show. */
export async function addPropInfoPanel(keeper: ResourceKeepComponent, parent: Node, propId: number): Promise<boolean> {
  // Refused before anything is loaded. A false result can also mean that the load gave no panel.
  if (propId === ConstantVals.PROPDATA_LUCKYSCORE) return false;
  const panel = await loadFor(keeper, parent, ITEM_INFO, 'ItemInfoLayerScript');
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
  // Set before the root joins the canvas, so the data is there by the time it is part of the
  // scene.
  root.setAddData(data);
  canvas.addChild(root.node);
}

/** Shows what artifacts add to a pack. */
export async function addShenQiBonusInfoView(keeper: ResourceKeepComponent, request: BonusRequest): Promise<void> {
  // The switch counts as off until the server has sent a value for it other than zero.
  if (!getFeatureShow(ConstantVals.feature_shenqi)) return;
  const { childNode, dj, addPropAry, config } = request;
  const name = 'ShenQiBonusInfoPre';
  const info = await loadFor(keeper, childNode, BONUS_FOLDER + name, 'ShenQiBonusInfoView');
  if (!info) return;
  // Comes after the load, with no await between it and `addChild`, so no other call can add a node
  // in the meantime.
  checkOnlyOneNode(childNode, name);
  Object.assign(info, { p_djId: dj, propData: addPropAry, config });
  childNode.addChild(info.node);
}

/** The newer design, which keeps a node that is there already. */
export async function addShenQiBonusInfoViewV2(keeper: ResourceKeepComponent, request: BonusRequestV2): Promise<void> {
  const { childNode, dj, viewType, pos, panelPos, scale } = request;
  const name = 'ShenQiBonusInfoPreV2';
  if (!getFeatureShow(ConstantVals.feature_shenqi) || childNode.child(name)) return;
  const info = await loadFor(keeper, childNode, BONUS_FOLDER + name, 'ShenQiBonusInfoViewV2');
  if (!info) return;
  // The test before the load saves needless work, but a second call may have added its node while
  // this one was waiting. The late copy was never attached, so it is destroyed here.
  if (childNode.child(name)) return info.node.destroy();
  if (scale) info.node.scale = scale;
  Object.assign(info, { dj, viewType });
  info.setNodeInfo(pos);
  info.setPanelNodePos(panelPos);
  childNode.addChild(info.node);
}

export async function addCombatPowerInfoView(keeper: ResourceKeepComponent, request: PowerRequest): Promise<void> {
  if (!getFeatureShow(ConstantVals.feature_combatpower)) return;
  const { childNode, viewType, numValue, type, parm, visible, loadFinalCall } = request;
  const strip = await loadFor(keeper, childNode, POWER_STRIP, 'CombatPowerNumNode');
  if (!strip) return;
  // Renamed before the check, which goes by this name, so that a later call looks for the strip
  // under the name it really bears.
  strip.node.name = 'zhanlitiao';
  checkOnlyOneNode(childNode, strip.node.name);
  strip.p_viewType = viewType;
  strip.setNodeInfo();
  // Compared with undefined, so that a power of 0 is shown too. The same goes for `visible`, where
  // false is a real request.
  if (numValue !== undefined) strip.refreshView(numValue);
  if (parm !== undefined) strip.notifyQueryCombatPowerValue(type, parm, viewType);
  if (visible !== undefined) strip.notifyVisibleCombatPowerValue(viewType, visible);
  childNode.addChild(strip.node);
  // Runs once the strip is attached. It isn't called when the feature is off or the load yields
  // nothing, so a caller can't rely on it as a sign that the request is over.
  loadFinalCall?.();
}

/** Announces a noble who came on line. The next banner waits while `ShowNotifyState` holds. */
export async function showNobleOnLineNotify(
  notice: NobleNoticeRes | null | undefined,
  keeper: ResourceKeepComponent,
): Promise<void> {
  const { canvas } = scenes;
  // Set before the await, so that the state already holds while the banner loads. A call without a
  // notice or a canvas releases it.
  NobleNotifyManager.ShowNotifyState = Boolean(notice && canvas);
  if (!notice || !canvas) return;
  // Any type other than `GAME` gets the room banner.
  const { path, name } = notice.type === NobleNotice.GAME ? NOBLE_BANNERS.game : NOBLE_BANNERS.room;
  const banner = await loadFor(keeper, canvas, path, 'NobleBanner');
  // A load that yields nothing must release the state, or the next banner would wait for one that
  // never appeared.
  NobleNotifyManager.ShowNotifyState = banner !== null;
  if (!banner) return;
  banner.node.name = name;
  // At the lowest place among the views, so that it covers none.
  const ground = canvas.find('content') ?? canvas.find('room/contentLayer') ?? canvas;
  // Converts the canvas's world position into the ground's own coordinates, so the banner lands in
  // the same place whichever ground was found. With the canvas at (0, 0) and an unscaled,
  // unrotated ground at (100, 50), that is (-100, -50).
  banner.node.position = ground.fromWorld(canvas.worldPosition);
  ground.addChild(banner.node, -1);
  banner.initView(notice);
}
