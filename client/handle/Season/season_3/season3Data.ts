import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { VISIT_CELLS } from '@game/common/data/threeVisits';

/** Wu comes before Shu here; the melee has them the other way round. */
export enum Season3CampEnum {
  CAO_WEI = 1,
  SUN_WU,
  SHU_HAN,
}

export { Season3BaGuaStateEnum } from '@game/common/data/seasonPlays';

/** What its button shows. */
export enum Season3GiftStateEnum {
  FINISH,
  BEGIN,
  ANIMATION,
  PRICE,
}

const { CAO_WEI, SUN_WU, SHU_HAN } = Season3CampEnum;

/** The stories of the three-kingdoms adventure, by page id. */
const PAGES: Partial<Record<number, [camp: Season3CampEnum, name: string, picture: string]>> = {
  1: [CAO_WEI, '五子良将', 'btn1wuzi'],
  2: [CAO_WEI, '望梅止渴', 'btn1wangmei'],
  3: [CAO_WEI, '煮酒论英雄', 'btn1zhujiu'],
  4: [CAO_WEI, '七步成诗', 'btn1qibu'],
  5: [CAO_WEI, '曹冲称象', 'btn1caochong'],
  8: [SUN_WU, '赤壁之战', 'btn2chibi'],
  9: [SUN_WU, '苦肉计', 'btn2kurou'],
  10: [SUN_WU, '火烧连营', 'btn2huoshao'],
  11: [SUN_WU, '士别三日', 'btn2shibie'],
  12: [SUN_WU, '白衣渡江', 'btn2baiyi'],
  15: [SHU_HAN, '桃园三结义', 'btn3taoyuan'],
  16: [SHU_HAN, '三英战吕布', 'btn3sanying'],
  17: [SHU_HAN, '空城计', 'btn3kongcheng'],
  18: [SHU_HAN, '草船借箭', 'btn3caochuan'],
  19: [SHU_HAN, '三顾茅庐', 'btn3sangu'],
  20: [SHU_HAN, '千里走单骑', 'btn3qianli'],
  21: [SHU_HAN, '七进七出', 'btn3qijin'],
};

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
  viewConfig: {
    ...viewsIn('fish/Season/season_3', { Season3Rule: typed<string>({ file: 'season3Rule', name: 'Season_3_Rule' }) }),
    ...viewsIn('fish/Season/season_3/sangumaolu', {
      Season3SgmlRule: typed<string>({ file: 'season3_Sgml_Rule', name: 'Season3_Sgml_Rule' }),
      Season3SgmlRank: { file: 'season3_Sgml_Rank', name: 'Season3_Sgml_Rank' },
    }),
  },
  /** The cells of the board walk. */
  gridMapLength: VISIT_CELLS,
  Season3BaGuaIcon: 'fish/room/act_Icon/prefabs/season_bagua_entrance',

  /** The camp is -1 and both texts are empty for a page that doesn't exist. */
  getPageInfoByID(id: number): { camp: number; name: string; title: string } {
    const [camp, name, picture] = PAGES[id] ?? [-1, '', ''];
    return { camp, name, title: picture && `fish/Season/sanguoqiyu/story/${picture}` };
  },

  /** Both texts are empty for a card that doesn't exist. */
  getHeroInfoByID(id: number): { name: string; url: string } {
    const hero = HEROES[id];
    return hero ? { name: hero[0], url: `fish/Season/sanguoqiyu/hero/ka_${hero[1]}` } : { name: '', url: '' };
  },
};
