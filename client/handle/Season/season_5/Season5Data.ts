/*
 * Holds the fixed data of a season: the pictures and the display name of each grade, the views
 * with their names and files, and the key under which a shown grade is remembered. Views that
 * share a folder are listed together, and viewsIn takes that folder once for the group. Where a
 * view is opened with an argument, typed states its type.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { Grade } from '@game/common/data/seasonCentre';

const PICTURES = 'fish/Season/season_5/Rank_Lv';

/**
 * Picture 3 gives the icon "Rank_Lv/3" and the name picture "Rank_Lv/lv3", so both files must
 * exist under the same number.
 */
const levelRow = (picture: number, display: string) => ({
  icon: `${PICTURES}/${picture}`,
  name: `${PICTURES}/lv${picture}`,
  display,
});

/**
 * Partial, so a reader has to allow for a grade that has no row.
 */
const SeasonLevelConfig: Partial<Record<number, ReturnType<typeof levelRow>>> = {
  [Grade.BRONZE]: levelRow(1, '青 铜'),
  [Grade.SILVER]: levelRow(2, '白 银'),
  [Grade.GOLD]: levelRow(3, '黄 金'),
  [Grade.DIAMOND]: levelRow(4, '钻 石'),
  [Grade.KING]: levelRow(5, '王 者'),
};

/** The graded camp season, whose rooms are a view of their own. */
export const Season5Config = {
  SubViewConfig: {
    ...viewsIn('/fish/Season/season_5/S5_Act', {
      SAN_GUO_QIYU: { name: 'SEASON_5_SANGUOQIYU', file: 'season5_SanguoQiYu' },
      ZHANLING: { name: 'SEASON_5_ZHANLING', file: 'season5_ZhanLing' },
      EXCHANGE: { name: 'SEASON_5_EXCHANGE', file: 'season5_Exchange' },
      TASK: { name: 'SEASON_5_TASK', file: 'season5_Challenge' },
      GIFT: { name: 'SEASON_5_GIFT', file: 'season5_Gift' },
      RANK: { name: 'SEASON_5_RANK', file: 'season5_Rank' },
      SEASON_LV: typed<{ lv: number } | undefined>({ name: 'SEASON_5_LV', file: 'season5_Level' }),
    }),
    ...viewsIn('/fish/Season/season_5', {
      RULE: typed<string>({ name: 'SEASON_5_RULE', file: 'season5_Rule' }),
      SEASON_5_RANK: { name: 'SEASON_5_RANK', file: 'season5_Rank' },
    }),
    ...viewsIn('fish/Season/season_5', {
      HALL_ROOM: { name: 'SEASON_5_HALLROOM', file: 'modle/season5RoomView' },
      CCJJ: { name: 'SEASON_5_CCJJ', file: 'season5_Ccjj' },
    }),
  },
  SeasonLevelConfig,
  Event: {
    /** Where a device remembers that it has shown a grade as a pop-up. */
    IS_SHOW_SEASONLV: 'isShowSeasonLv',
  },
} as const;
