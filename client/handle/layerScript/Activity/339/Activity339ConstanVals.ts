import { viewsIn } from '@game/client/util/views/viewsIn';
import { buildProto, CmdCode } from '@game/common/proto';

/** What a make adds to the pop-up of its awards. */
interface Food {
  img: string;
  name: string;
}

const texture = (name: string) => `fish/activity/339/texture/${name}`;
const food = (picture: string, name: string): Food => ({ img: texture(picture), name });

/** By the day's id, in the order of its award types, which count from 1. */
const awardIcon: Readonly<Record<number, readonly Food[]>> = {
  23: [food('matang', '麻糖'), food('tangbing', '糖饼'), food('niangao', '年糕')],
  25: [food('doufu', '豆腐')],
  26: [food('rou', '肉')],
  27: [food('ya', '鸭'), food('ji', '鸡')],
  29: [food('jiu', '酒')],
};

const virtualPropName: Readonly<Record<number, string>> = { 101: '麻糖', 102: '糖饼', 103: '年糕' };

export const Activity339ViewConstanVals = {
  /** Raises and lowers the hub's input blocker. */
  banClick: 'Activity339BanClick',
  ...viewsIn('fish/activity/339', { RANK: { name: 'ACTIVITY339RANK', file: 'prefabs/rank' } }),
  /** The id of New Year's Eve, whose awards belong to the dinner. */
  ChuXiAwardType: 30,
  awardIcon,
  virtualPropName,
} as const;

export enum Activity339SubContentIndex {
  XiaoNian,
  SaoFangZi,
  MoDouFu,
  QuMaiRou,
  ZhuoZhiJi,
  TieHuaHua,
  QuDaJiu,
  ChuXi,
}

/** The wine page brings its own background. */
export const Activity339SubBgMap: Readonly<Record<number, string>> = {
  [Activity339SubContentIndex.XiaoNian]: texture('bg_zuob'),
  [Activity339SubContentIndex.SaoFangZi]: texture('bg_sfz'),
  [Activity339SubContentIndex.MoDouFu]: texture('bg_mdf'),
  [Activity339SubContentIndex.QuMaiRou]: texture('bg_qmr'),
  [Activity339SubContentIndex.ZhuoZhiJi]: texture('bg_zzj'),
  [Activity339SubContentIndex.TieHuaHua]: texture('bg_thh'),
  [Activity339SubContentIndex.ChuXi]: texture('bg_nyf'),
};

const dayPage = { cmdCode: CmdCode.YING_DA_NIAN_DAY_PAGE, resp: buildProto.YingDaNianDayPage };

export const Activity339SubMsgMap = {
  [Activity339SubContentIndex.XiaoNian]: dayPage,
  [Activity339SubContentIndex.SaoFangZi]: dayPage,
  [Activity339SubContentIndex.MoDouFu]: dayPage,
  [Activity339SubContentIndex.QuMaiRou]: dayPage,
  [Activity339SubContentIndex.ZhuoZhiJi]: dayPage,
  [Activity339SubContentIndex.TieHuaHua]: dayPage,
  [Activity339SubContentIndex.QuDaJiu]: dayPage,
};

declare module '@game/engine' {
  interface GlobalEvents {
    [Activity339ViewConstanVals.banClick]: [isBanned: boolean];
  }
}
