/*
 * Turns rank and privilege numbers into what the pages print: names, picture paths and short
 * texts. The lookups go through constant tables, and an unknown rank or type gives an empty or
 * fallback value instead of an error, which lets a caller test for it. The one changing value,
 * NobleEntranceState, falls back to false when the session ends.
 */
import { onSessionEnd } from '@game/client/util/sessionState';
import {
  HonourNoblePrivilegeEnum as Kind,
  NO_HEAD,
  NOBLE_HEADS,
  NOBLE_NAMES,
  NoticeReach,
  UNLIMITED,
} from '@game/common/data/nobles';
import type { NobleLevelPrivilege, NoblePrivilege } from '@game/common/proto';

export interface NobleInfo {
  name: string;
  /** The paths of the badge, of the written name, and of the heading of the privileges. */
  icon: string;
  display: string;
  title: string;
}

export const NOBLE_PICTURES = 'fish/HonourNoble/image/';
const REACHES: Record<string, string | undefined> = { [NoticeReach.ROOM]: '房间', [NoticeReach.GAME]: '全服' };

/**
 * A parameter of "3" gives "3次". Both "0" and text that isn't a number give "无", because NaN > 0
 * is false.
 */
function lockUses(params: string): string {
  if (Number(params) === UNLIMITED) return '不限次数';
  return Number(params) > 0 ? `${params}次` : '无';
}

/** Each privilege's text, and what stands in brackets after it. */
const PRIVILEGES: Record<number, { desc: string; detail?(params: string): string } | undefined> = {
  [Kind.SCORE]: { desc: '积分兑换' },
  [Kind.GIFT_REBATE]: { desc: '贵族礼包返利', detail: params => `+${params}%` },
  [Kind.RANK]: { desc: '专属排行' },
  [Kind.WEEK_WELFARE]: { desc: '每周福利' },
  [Kind.HEAD]: { desc: '专属头像' },
  [Kind.NOTIFY]: { desc: '入场广播', detail: params => REACHES[params] ?? '无' },
  [Kind.PRIVITE_ROOM]: { desc: '每月专享房间次数', detail: lockUses },
  [Kind.DOUBLE_BEAN]: { desc: '每月幸运豆多倍券', detail: params => `${params}张` },
};

export class HonourNobleUtil {
  /** The server has said that the noble feature shows. */
  static NobleEntranceState = false;

  /** All texts are empty for a rank that doesn't exist. */
  static getNobleInfoByLv(level: number): NobleInfo {
    // A named level 0 has its own icon0 and lv0, but the floor of 1 makes it share title_lv1 with
    // level 1.
    const name = NOBLE_NAMES[level];
    if (!name) return { name: '', icon: '', display: '', title: '' };
    return {
      name,
      icon: `${NOBLE_PICTURES}icon${level}`,
      display: `${NOBLE_PICTURES}lv${level}`,
      title: `${NOBLE_PICTURES}title_lv${Math.max(1, level)}`,
    };
  }

  static getHeadIdByNobleLv(level: number): number {
    return NOBLE_HEADS[level] ?? NO_HEAD;
  }

  /**
   * An id of -1 tells the caller that the type isn't in the table.
   */
  static getPrivilegeDescByType(type: number): { id: number; desc: string } {
    const privilege = PRIVILEGES[type];
    return privilege ? { id: type, desc: privilege.desc } : { id: -1, desc: '' };
  }

  static getPrivilegeInfoByLv(all: readonly NobleLevelPrivilege[], level: number): readonly NoblePrivilege[] {
    return all.find(({ lv }) => lv === level)?.privilege ?? [];
  }

  /**
   * GIFT_REBATE with "5" gives "(+5%)". A type without a detail function, such as RANK, gives no
   * brackets at all.
   */
  static getDescBytype(type: number, params: string): string {
    const detail = PRIVILEGES[type]?.detail?.(params);
    return detail ? `(${detail})` : '';
  }
}

onSessionEnd(() => (HonourNobleUtil.NobleEntranceState = false));
