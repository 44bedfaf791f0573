/*
 * Builds the table of the melee's fighters from `MELEE_HEROES` and names the views that belong to
 * it, with the data that some of them take.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { MELEE_HEROES } from '@game/common/data/meleeHeroes';

interface HeroInfo {
  /**
   * The place in `MELEE_HEROES` counted from 1, so inserting or moving a hero there shifts the ids
   * after it.
   */
  id: number;
  /** 1 Wei, 2 Shu, 3 Wu. */
  camp: number;
  name: string;
  icon: string;
}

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
    MELEE_HEROES.map(([camp, name, picture], index) => [
      index + 1,
      { id: index + 1, camp, name, icon: `fish/Season/luandou/card/ka_${picture}` },
    ]),
  ),
  HeroStateEnum,
  SubView: viewsIn('fish/Season/luandou', {
    Cult: typed<{ heroID: number }>({ file: 'seasonCult', name: 'season_lundou_cult' }),
    RANK: typed<{ camp: number; state: number }>({ file: 'seasonLuanDouRank', name: 'season_lundou_rank' }),
    RULE: typed<string>({ file: 'seasonLuanDouRule', name: 'season_lundou_rule' }),
    PLAY_BACK: { file: 'seasonPlayback', name: 'season_lundou_playback' },
  }),

  getHeroInfoByID(id: number): HeroInfo {
    // An unknown id gives a blank hero with id 0, which no real one has, so callers need no null
    // check.
    return SeasonLuanDouConfig.heroConfig.get(id) ?? { icon: '', camp: 0, name: '', id: 0 };
  },
};
