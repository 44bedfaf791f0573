import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { PROVINCES, Season5PreCityStateEnum, Season5PreMapEnum } from '@game/common/data/provinces';
import type {
  SeasonJiuZhouMainPageResp,
  SeasonJiuZhouOwnerNotice,
  SeasonJiuZhouPair,
  SeasonJiuZhouProgressResp,
} from '@game/common/proto';

export { Season5PreCityStateEnum, Season5PreMapEnum };

export enum Season5PreViewEnum {
  JZFY,
  GIFT,
  RANK,
}

/** What `SELECT_CAMP` is opened with from the season centre, which talks on the login channel. */
export const FROM_SEASON_CENTRE = -1;

export const Season5CityConfig = PROVINCES;

/** In the order in which they lie on the map's node. */
export const PLACES = [
  Season5PreMapEnum.LIANGZHOU,
  Season5PreMapEnum.YIZHOU,
  Season5PreMapEnum.BINGZHOU,
  Season5PreMapEnum.SILI,
  Season5PreMapEnum.JINGZHOU,
  Season5PreMapEnum.JIAOZHOU,
  Season5PreMapEnum.YOUZHOU,
  Season5PreMapEnum.JIZHOU,
  Season5PreMapEnum.YANZHOU,
  Season5PreMapEnum.YUZHOU,
  Season5PreMapEnum.YANGZHOU,
  Season5PreMapEnum.QINGZHOU,
  Season5PreMapEnum.XUZHOU,
];

const IMAGES = 'fish/Season/season_1005/image/';
const NAMES = [
  { en: 'han', zh: '汉' },
  { en: 'wei', zh: '魏' },
  { en: 'shu', zh: '蜀' },
  { en: 'wu', zh: '吴' },
];

interface Flags {
  flag: string;
  campflag: string;
  /** The Han have none. */
  namePath: string;
}

const flagConfig: Partial<Record<number, Flags>> = Object.fromEntries(
  NAMES.map(({ en }, camp) => [
    camp,
    { flag: IMAGES + en, campflag: `${IMAGES}${en}1`, namePath: camp ? `${IMAGES}name_${en}` : '' },
  ]),
);

const event = {
  SELECT_PLACE: 'select_place',
  CAMP_NOTIFY: 'camp_notify',
  PROGRESS_CHANGE: 'progress_change',
  SEASON5PRE_ACTTIME: 'season5pre_acttime',
  SEASON5SWITCHVIEW: 'SEASON5SWITCHVIEW',
} as const;

/** The war of three camps over thirteen provinces, which comes before the fifth season. */
export const Season5PreConfig = {
  /** The player's, as the server told it last. */
  playerCamp: Season5PreCityStateEnum.WEI as number,
  flagConfig,

  subViewConfig: viewsIn('fish/Season/season_1005', {
    SELECT_CAMP: typed<number | undefined>({ name: 'SEASON_5_SELECT', file: 'season5SelectCamp' }),
    ATTACT_DEFENCE: typed<SeasonJiuZhouMainPageResp>({ name: 'SEASON_5_ATTACT_DEFENCE', file: 'season5CityInfo' }),
    MORE_RANK: typed<{ place: number; camp: number }>({ name: 'SEASON_5_MORE_RANK', file: 'season5MoreRank' }),
    NOTIFY: typed<SeasonJiuZhouOwnerNotice>({ name: 'SEASON_5_PRE_NOTIFY', file: 'season5PreNotify', stacks: true }),
    // The rules share the notice's name, so that closing either closes both.
    RULE: typed<string>({ name: 'SEASON_5_PRE_NOTIFY', file: 'season5PreRule' }),
  }),

  event,

  getShowNameByCamp: (camp: number) => NAMES[camp] ?? { en: '', zh: '' },

  getPlaceInfoByID(id: number) {
    const city = Season5CityConfig.get(id);
    return city ? { ...city, iconPath: IMAGES + city.iconPath } : { cityName: '', iconPath: '', border: [] };
  },
};

/** The number that belongs to a province or a camp; 0 for one that is left out. */
export const valueIn = (pairs: readonly SeasonJiuZhouPair[], id: number): number =>
  pairs.find(({ i1 }) => i1 === id)?.i2 ?? 0;

declare module '@game/engine' {
  interface GlobalEvents {
    /** In the camp choice, the camp's number. */
    [event.SELECT_PLACE]: [place: number];
    /** A province has a new owner. */
    [event.CAMP_NOTIFY]: [];
    [event.PROGRESS_CHANGE]: [progress: SeasonJiuZhouProgressResp];
    [event.SEASON5PRE_ACTTIME]: [secondsLeft: number];
    [event.SEASON5SWITCHVIEW]: [tab: number];
  }
}
