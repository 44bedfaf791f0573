/*
 * Turns a plan from planIcon into a node that ActivityList can name and place. A plain plan fills
 * the layer's item prefab with a picture, while the other forms load a prefab of their own and
 * scale it. Loading is asynchronous, so the caller checks afterwards whether the icon is still
 * wanted, and destroys it if not.
 */
import { ActivityIconItemScript } from '@game/client/handle/layerScript/Activity/ActivityIconItemScript';
import type { TopLeftIcon } from '@game/client/util/constants/activityIcons';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { Node } from '@game/engine';
import type { GameButtonLayer } from '../GameButtonLayer';
import type { IconPlan } from './iconPlans';
import type { ActivityEntrance } from '@game/client/handle/layerScript/Activity/ActivityEntrance';

const ENTRANCE_SCALE = 0.58;
const HOLDER_SIZE = { width: 100, height: 100 };
const PLAIN_SCALE = 0.9;

async function plainIcon(layer: GameButtonLayer, type: number): Promise<Node | null> {
  const frame = await layer.loadSpriteFrame(`/fish/room/act_Icon/act_${type}`);
  if (!frame || !layer.isValid) return null;
  const node = layer.activityItemPre.instantiate();
  const icon = node.getOrAddComponent(ActivityIconItemScript);
  node.scale = PLAIN_SCALE;
  icon.type = type;
  if (icon.iconSp) icon.iconSp.spriteFrame = frame;
  if (icon.iconBtn) icon.iconBtn.normalSprite = frame;
  return node;
}

/** The hall's large entrances are shrunk, in a holder that keeps their place in the list. */
function inHolder(icon: Node, type: number, row: TopLeftIcon): Node {
  // The fallback object takes the values and is dropped when the prefab has no such component.
  Object.assign(icon.getComponent<ActivityEntrance>('ActivityEntrance') ?? {}, { actType: type, viewName: row.name });
  icon.scale = ENTRANCE_SCALE;
  const holder = new Node();
  const { width, height } = row.inGameItemSize ?? HOLDER_SIZE;
  holder.setSize(width, height);
  // Multiplies with the icon's own scale: a row scale of 0.5 would show it at 0.58 × 0.5 = 0.29.
  holder.scale = row.scaleInGame;
  holder.position = row.pos ?? holder.position;
  holder.addChild(icon);
  // Midnight may pass in the room.
  if (row.dailyRp) RedPointManager.setDailyOpen(row.dailyRp);
  return holder;
}

/** An activity's icon, not yet in the tree. Null when its picture or prefab can't be had. */
export async function makeIcon(layer: GameButtonLayer, type: number, plan: IconPlan): Promise<Node | null> {
  if (plan.form === 'plain') return plainIcon(layer, type);
  const node = await layer.loadPreToNode(plan.path);
  if (!node) return null;
  if (plan.form === 'entrance') return inHolder(node, type, plan.row);

  node.scale = plan.scale;
  node.setSize(plan.size.width, plan.size.height);
  node.position = plan.at ?? node.position;
  // A self-contained icon is given no ActivityIconItemScript here; without one, ActivityList reads
  // its red point from RedPointManager.
  if (plan.form === 'animated') {
    const icon = node.getOrAddComponent(ActivityIconItemScript);
    icon.setGameSpecialNode(node);
    icon.type = type;
  }
  return node;
}
