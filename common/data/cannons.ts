export interface CannonSkin {
  readonly kind: number;
  readonly name: string;
  /** The player owns the skin from this level on, or from this VIP level on. With neither, it is bought or won. */
  readonly level?: number;
  readonly vip?: number;
  /** The only play that gives the skin, as the shop says. */
  readonly play?: string;
  /** Whether a pack brings the skin's voucher, for players below that level. */
  readonly isInPack?: boolean;
  /** How many looks it has as its stars rise. Without any, it gains no stars. */
  readonly stages?: number;
}

/** The warning that stands wherever a player can try for a star. */
export const STAR_RISK = '升星可能失败，失败会消耗升星石';

export const BASIC_CANNON = 1;
/** The cannon that the mechas join to. */
export const FIT_CANNON = 50;

/** The skins, in the order in which the skin list shows them. */
export const CANNON_SKINS: readonly CannonSkin[] = [
  { kind: BASIC_CANNON, name: '远航铜炮', level: 1 },
  { kind: 2, name: '聚能碧波', level: 1 },
  { kind: 3, name: '流光机甲', level: 1, stages: 3 },
  { kind: 4, name: '金乌之灵', level: 3, stages: 3 },
  { kind: 5, name: '幽冥幻光', level: 5, stages: 3 },
  { kind: 6, name: '雷神之光', level: 8, stages: 3 },
  { kind: 7, name: '云海怒龙', level: 12, stages: 3 },
  { kind: 8, name: '赤鲤腾渊', level: 16 },
  { kind: 9, name: '齐天大圣', level: 20, stages: 3 },
  { kind: 10, name: '欢喜财神', level: 25, isInPack: true, stages: 3 },
  { kind: 11, name: '战神啸天', level: 30, stages: 3 },
  { kind: 12, name: '敦煌天音', level: 40, stages: 3 },
  { kind: 13, name: '招福灵猫' },
  { kind: 14, name: '心心相印' },
  { kind: 15, name: '海神之刃', vip: 3 },
  { kind: 16, name: '天使灵箭', vip: 6 },
  { kind: 17, name: '怒海战舰' },
  { kind: 18, name: '猛虎啸林' },
  { kind: 19, name: '风火神轮' },
  { kind: 20, name: '年兽闹春' },
  { kind: 21, name: '青龙偃月' },
  { kind: 22, name: '卧龙羽扇' },
  { kind: 23, name: '冰火双极' },
  { kind: 24, name: '深渊巨妖' },
  { kind: 25, name: '深海之龙' },
  { kind: 26, name: '百花仙子' },
  { kind: 27, name: '魔术狂欢' },
  { kind: 28, name: '永恒神枪' },
  { kind: 29, name: '人鱼之歌' },
  { kind: 30, name: '烈焰战甲' },
  { kind: 31, name: '雷霆战甲' },
  { kind: 32, name: '星河鹊桥' },
  { kind: 33, name: '赤兔无双' },
  { kind: 34, name: '蛇发魔瞳' },
  { kind: 35, name: '虹桥号角' },
  { kind: 36, name: '天眼神君' },
  { kind: 37, name: '水墨丹青' },
  { kind: 38, name: '萝卜飞兔' },
  { kind: 39, name: '雪山巨怪' },
  { kind: 40, name: '赤壁东风' },
  { kind: 41, name: '元宵灯会' },
  { kind: 42, name: '冰雪精灵' },
  { kind: 43, name: '幸运麋鹿' },
  { kind: 44, name: '打上花火' },
  { kind: 45, name: '黄金狮王' },
  { kind: 46, name: '寻宝海獭' },
  { kind: 47, name: '铁甲炮蟹' },
  { kind: 48, name: '黄金右脚' },
  { kind: 49, name: '凌霄至尊' },
  { kind: FIT_CANNON, name: '三核霸主', play: '机甲合体获得', stages: 1 },
];

/** "PT07" for kind 7. */
export const skinIdOf = (kind: number): string => `PT${String(kind).padStart(2, '0')}`;
