import { topLeftIconPath } from '@game/client/handle/layerScript/Activity/topLeftIconPath';
import {
  ActivityAnimationGameSpecialPosList,
  ActivityAnimationLeftList,
  ActivityAnimationRightList,
  ActivityAtLeftTop,
  type TopLeftIcon,
} from '@game/client/util/constants/activityIcons';
import { ActivityChilderList } from '@game/client/util/constants/activities';
import { GameUtil } from '@game/client/util/GameUtil';
import type { LoginServerSideIcon } from '@game/common/proto';
import type { Point, Size } from '@game/engine';

/** The activity list, the row of special icons, the special-offer panel, or that panel's node itself. */
export type Slot = 'list' | 'specialRow' | 'offers' | 'offersNode';

/** How an activity's icon is made, and where it goes. */
export type IconPlan =
  | { form: 'plain' }
  | { form: 'entrance'; path: string; row: TopLeftIcon }
  | { form: 'animated' | 'selfContained'; path: string; scale: number; size: Size; at?: Point; slot: Slot };

const _act403OrOtherList = [403, 414, 434, 436, 438, 450];
const _actShowGameInView = [451];
/** Activity types that the hall's tables list, but that the room places by other rules. */
const NOT_TOP_LEFT = [313];
const NOT_LEFT = [417, 450, 451];
const ICON_SIZE = { width: 80, height: 80 };
const NOVICE = { type: 247, size: { width: 74, height: 70 } };

function isForThisRoom({ type, extroinfo }: LoginServerSideIcon): boolean {
  const room = GameUtil._gameRoomName ?? '';
  if (extroinfo) return extroinfo.split(',').includes(room);
  return room === '万' || type === 450 || _actShowGameInView.includes(type);
}

function animated(path: string, row: { scaleInGame: number; posYInGmae: number }, slot: Slot, x = 0): IconPlan {
  return { form: 'animated', path, scale: row.scaleInGame, size: ICON_SIZE, at: { x, y: row.posYInGmae }, slot };
}

/** The first table that lists the activity decides. Nothing for one that this room doesn't show. */
export function planIcon(activity: LoginServerSideIcon): IconPlan | undefined {
  const { type } = activity;
  // The icon of the parent activity stands for this one.
  if (ActivityChilderList[type]) return undefined;
  const topLeft = NOT_TOP_LEFT.includes(type) ? undefined : ActivityAtLeftTop[type];
  const left = NOT_LEFT.includes(type) ? undefined : ActivityAnimationLeftList[type];
  const special = ActivityAnimationGameSpecialPosList[type];
  const right = ActivityAnimationRightList[type];

  if (topLeft) return { form: 'entrance', path: topLeftIconPath(activity, topLeft), row: topLeft };
  if (left && type === NOVICE.type) {
    return { form: 'selfContained', path: left.icon, scale: left.scaleInGame, size: NOVICE.size, slot: 'list' };
  }
  if (left) {
    const isOffer = GameUtil.globalDataInfo.leftGiftGroupList.has(type);
    return animated(left.icon, special ?? left, isOffer ? 'offers' : special ? 'offersNode' : 'list');
  }
  if (special) {
    const isInRow = _act403OrOtherList.includes(type) || _actShowGameInView.includes(type);
    if (isInRow && !isForThisRoom(activity)) return undefined;
    return animated(special.icon, special, isInRow ? 'specialRow' : 'list', special.posXInGmae);
  }
  return right ? animated(right.prefabs, right, 'list') : { form: 'plain' };
}
