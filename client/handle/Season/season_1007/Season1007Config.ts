import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { Award, SeasonWeekUnlock } from '@game/common/proto';

/** What hall, rooms and jumps need of the season. The climb's tables are in `Season1007Data`. */
export const Season1007Config = {
  SubViewConfig: viewsIn('fish/Season/season_1007/act', {
    TOKEN: { name: 'SEASON_1007_TOKEN', file: 'season1007_ZhanLing' },
    EXCHANGE: { name: 'SEASON_1007_EXCHANGE', file: 'season1007_Exchange' },
    GIFT: { name: 'SEASON_1007_GIFT', file: 'season1007_Gift' },
    TASK: { name: 'SEASON_1007_TASK', file: 'season1007_Challenge' },
    RANK: { name: 'SEASON_1007_RANK', file: 'season1007_Rank' },
    SKY: { name: 'SEASON_1007_SKY', file: 'season1007_Sky' },
    /** Its data: what the pass's elite line, its VIP line and both of them bring in all. */
    TOKEN_GIFT: typed<Award[][]>({ name: 'SEASON_1007_TOKENGIFT', file: 'season1007_ZhanLingGift' }),
    RULE: typed<string>({ name: 'SEASON_1007_RULE', file: 'season1007_Rule' }),
    LOCK: typed<SeasonWeekUnlock>({ name: 'SEASON_1007_LOCK', file: 'season_1007_Challenge_Lock' }),
    FLOOR_SHOW: { name: 'SEASON_1007_FLOORSHOW', file: 'season1007_CurFloor' },
  }),
  Event: {
    /** Where a device remembers whether fights are skipped. */
    CancelFight: 'season1007CancelFight',
    /** Asks for a rule of the season, which the season's page in the hall shows if it is there. */
    CHECK_RULE: 'season1007_check_rule',
  },
  /** The way that a level of the season's pass stands for, in metres. */
  LV_DISTENCE: 1,
} as const;

declare module '@game/engine' {
  interface GlobalEvents {
    [Season1007Config.Event.CHECK_RULE]: [about?: string];
  }
}
