import type { TopLeftIcon } from '@game/client/util/constants/activityIcons';
import { parseJson } from '@game/common/parseJson';
import type { LoginServerSideIcon } from '@game/common/proto';
import { log } from '@game/engine';

const DOUBLE_FESTIVAL = { type: 309, newIcon: '/fish/activity/buyuhuanleji/shuangjiekuanghuan' };

/** The prefab of an activity's large entrance, in hall and room: its row's, unless it is the festival's new edition. */
export function topLeftIconPath({ type, extroinfo }: LoginServerSideIcon, { icon }: TopLeftIcon): string {
  if (type !== DOUBLE_FESTIVAL.type || !extroinfo) return icon;
  const info = parseJson<{ isNew?: boolean }>(extroinfo);
  if (!info) log.warn('Malformed data of an activity icon:', type, extroinfo);
  return info?.isNew ? DOUBLE_FESTIVAL.newIcon : icon;
}
