/** By card id. */
const HEROES: Partial<Record<number, [name: string, picture: string]>> = {
  1: ['张辽', 'zhangliao'],
  2: ['乐进', 'lejin'],
  3: ['于禁', 'yujin'],
  4: ['张郃', 'zhanghe'],
  5: ['徐晃', 'xuhuang'],
  6: ['曹操', 'caocao'],
  7: ['曹丕', 'caopi'],
  8: ['曹植', 'caozhi'],
  9: ['曹冲', 'caochong'],
  10: ['司马懿', 'simayi'],
  11: ['周瑜', 'zhouyu'],
  12: ['黄盖', 'huanggai'],
  13: ['陆逊', 'luxun'],
  14: ['孙权', 'sunquan'],
  15: ['鲁肃', 'lusu'],
  16: ['吕蒙', 'lvmeng'],
  17: ['刘备', 'liubei'],
  18: ['诸葛亮', 'zhugeliang'],
  19: ['关羽', 'guanyu'],
  20: ['张飞', 'zhangfei'],
  21: ['赵云', 'zhaoyun'],
  22: ['吕布', 'lvbu'],
};

/** The third season's fixed data. */
export const Season3DataConfig = {
  Season3BaGuaIcon: 'fish/room/act_Icon/prefabs/season_bagua_entrance',

  /** Both texts are empty for a card that doesn't exist. */
  getHeroInfoByID(id: number): { name: string; url: string } {
    // Card 6 finds the pair 曹操 and caocao: the first becomes the name, and the second ends the
    // path, as in fish/Season/sanguoqiyu/hero/ka_caocao. The ids run from 1 to 22 without a gap,
    // so 0 and 23 both miss and take the empty branch.
    const hero = HEROES[id];
    return hero ? { name: hero[0], url: `fish/Season/sanguoqiyu/hero/ka_${hero[1]}` } : { name: '', url: '' };
  },
};
