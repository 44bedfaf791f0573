import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { Season6CampEnum } from '@game/common/data/campMarch';
import type { Node } from '@game/engine';

export { Season6CampEnum };

/** The tiers of the silk bags. */
export enum SeasonJnmjGiftTypeEnum {
  ZHONG_HU = 1,
  FENG_CHU,
  WO_LONG,
}

interface City {
  id: number;
  cityName: string;
  /** The stem of its name's picture. */
  path: string;
}

const IMAGES = 'fish/Season/season_6/image/';
const { LIAO_DONG, JIANG_DONG, XI_SHU, XI_LIANG } = Season6CampEnum;

const campRow = (camp: Season6CampEnum, name: string, color: string, nameZh: string) => ({
  map: `${IMAGES}flag/${camp}`,
  rank: `${IMAGES}flag/1${camp}`,
  name,
  color,
  /** Names the camp's nodes. */
  nameZh,
});
const NO_CAMP = { map: '', rank: '', name: '', color: '', nameZh: '' };

const CAMPS: Partial<Record<number, ReturnType<typeof campRow>>> = {
  [LIAO_DONG]: campRow(LIAO_DONG, '辽东军', '#4089AB', 'ld'),
  [JIANG_DONG]: campRow(JIANG_DONG, '江东军', '#B74E47', 'jd'),
  [XI_SHU]: campRow(XI_SHU, '西蜀军', '#58914D', 'xs'),
  [XI_LIANG]: campRow(XI_LIANG, '西凉军', '#B16D3E', 'xl'),
};

/** Each city of a road as its name and the stem of its picture. */
function road(cities: string): ReadonlyMap<number, City> {
  const words = `${cities} 洛阳 ly`.split(' ');
  return new Map(
    words.flatMap((cityName, word) =>
      word % 2 ? [] : [[word / 2 + 1, { id: word / 2 + 1, cityName, path: words[word + 1] }]],
    ),
  );
}

/** By camp, in the order of the areas on the map. */
export const Season6CampCityConfig: ReadonlyMap<number, ReadonlyMap<number, City>> = new Map([
  [XI_LIANG, road('西凉 xl 街亭 jt 天水 ts 祁山 qs 陈仓 cc 咸阳 xianyang 长安 ca 潼关 tg')],
  [XI_SHU, road('成都 cd 绵竹 mz 梓潼 zt 江油 jiangyou 剑阁 jg 汉中 hz 五丈原 wzy 武关 wg')],
  [LIAO_DONG, road('襄平 xp 渔阳 yy 北平 bp 南皮 np 平原 py 邺城 yc 官渡 gd 荥阳 xingyang')],
  [JIANG_DONG, road('会稽 hj 吴郡 wj 建邺 jianye 合肥 hf 寿春 sc 谯郡 qj 许昌 xc 虎牢关 hlg')],
]);

/** The marker of a city ahead, whose buff isn't known yet. */
export const UNKNOWN_BUFF = -1000;
export const BUFF_TYPES = [-1, -2, 1, 11, 12, 13];
const BUFF_ICONS = new Map([
  ...BUFF_TYPES.map((type): [number, string] => [type, `${IMAGES}buff/icon_${type}`]),
  [UNKNOWN_BUFF, `${IMAGES}buff/icon_null`],
]);

/** What is locked in each tier. It outlives the view, until the next page tells better. */
const locks: Record<number, { price: boolean; mult: boolean }> = Object.fromEntries(
  [SeasonJnmjGiftTypeEnum.ZHONG_HU, SeasonJnmjGiftTypeEnum.FENG_CHU, SeasonJnmjGiftTypeEnum.WO_LONG].map(tier => [
    tier,
    { price: false, mult: false },
  ]),
);

/** What the silk bags lock: the pack, whose price stays, or the bonus. */
export const SilkLock = { pack: 1, rate: 2 };
const lockName = (which: number) => (which === SilkLock.pack ? 'price' : 'mult');

const Event = { CLICK_CITY_BUFF: 'season6_click_cityBuff' } as const;

/** The march of four camps on the old capital, and the silk bags. */
export const Season6DataConfig = {
  SubViewConfig: viewsIn('fish/Season/season_6', {
    NOTIFY: typed<{ camp: number; city: number }>({
      name: 'SEASON_6_NOTIFY',
      file: 'season6_Notify',
      stacks: true,
      isBanner: true,
    }),
    GIFT: { name: 'SEASON_6_GIFT', file: 'season6_Gift' },
    RULE: typed<string>({ name: 'SEASON_6_RULE', file: 'season6_Rule' }),
    RANK: typed<{ camp: number }>({ name: 'SEASON_6_RANK', file: 'season6_Rank' }),
    CHOOSE: { name: 'SEASON_6_CHOOSE', file: 'season6_ChooseCamp' },
    JNMJ_RULE: typed<string>({ name: 'SEASON_6_JNMJ_RULE', file: 'season6_JnmjRule' }),
  }),

  Event,

  setJnmjGiftLockState(tier: number, which: number, isLocked: boolean): void {
    locks[tier][lockName(which)] = isLocked;
  },
  getJnmjGiftLockState: (tier: number, which: number): boolean => locks[tier][lockName(which)],

  /** The server describes its buffs itself. */
  getBufferInfoByType: (type: number) => ({ icon: BUFF_ICONS.get(type) ?? '', desc: '' }),
  getCampFlagInfo: (camp: number) => CAMPS[camp] ?? NO_CAMP,
  getCampCityInfos: (camp: number): City[] => [...(Season6CampCityConfig.get(camp)?.values() ?? [])],
  getCampInfo: (camp: number) => Season6CampCityConfig.get(camp),
  getCityInfo(camp: number, cityId: number): City {
    const city = Season6CampCityConfig.get(camp)?.get(cityId);
    return city ? { ...city, path: `${IMAGES}citys/${city.path}` } : { id: -1, cityName: '', path: '' };
  },
};

declare module '@game/engine' {
  interface GlobalEvents {
    /** A marker on the map was touched: its node, and whether it asks for its bubble. */
    [Event.CLICK_CITY_BUFF]: [marker: Node, isOpen: boolean];
  }
}
