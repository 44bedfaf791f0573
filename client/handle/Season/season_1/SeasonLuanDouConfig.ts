import { viewsIn } from '@game/client/util/views/viewsIn';

interface HeroInfo {
  id: number;
  /** 1 Wei, 2 Shu, 3 Wu. */
  camp: number;
  name: string;
  icon: string;
}

const HEROES: [camp: number, name: string, picture: string][] = [
  [1, '夏侯惇', 'xiahoudun'],
  [1, '司马懿', 'simayi'],
  [1, '典韦', 'dianwei'],
  [3, '黄盖', 'huanggai'],
  [3, '陆逊', 'luxun'],
  [3, '周瑜', 'zhouyu'],
  [2, '张飞', 'zhangfei'],
  [2, '关羽', 'guanyu'],
  [2, '诸葛亮', 'zhugeliang'],
];

export enum HeroStateEnum {
  NORMAL = 1,
  FIGHT,
  DEATH,
  NOTHING,
}

/** The camps' melee: its fighters and its views. */
export const SeasonLuanDouConfig = {
  /** By card id. */
  heroConfig: new Map<number, HeroInfo>(
    HEROES.map(([camp, name, picture], index) => [
      index + 1,
      { id: index + 1, camp, name, icon: `fish/Season/luandou/card/ka_${picture}` },
    ]),
  ),
  HeroStateEnum,
  SubView: viewsIn('fish/Season/luandou', {
    Cult: { file: 'seasonCult', name: 'season_lundou_cult' },
    RANK: { file: 'seasonLuanDouRank', name: 'season_lundou_rank' },
    RULE: { file: 'seasonLuanDouRule', name: 'season_lundou_rule' },
    PLAY_BACK: { file: 'seasonPlayback', name: 'season_lundou_playback' },
  }),

  getHeroInfoByID(id: number): HeroInfo {
    return SeasonLuanDouConfig.heroConfig.get(id) ?? { icon: '', camp: 0, name: '', id: 0 };
  },
};
