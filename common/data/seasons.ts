/** The seasons, each declared once: what its rooms and its centre hold. */

/** Where an entrance stands in a room: the panel of the room's play, of which there is one, or the row of icons. */
const EntrancePlace = { panel: 1, icon: 2 } as const;

/** The pages of the centre that only some seasons have. */
export const SeasonFunction = { MERIT_WAR: 11, MELEE: 14, PLUM_TREE: 16 } as const;

interface Entrance {
  /** The prefab is "entrance_" and this number, in the season's folder. */
  readonly id: number;
  readonly place: (typeof EntrancePlace)[keyof typeof EntrancePlace];
  /** The play that it leads to, by which its red dot is known. */
  readonly play: string;
}

export interface SeasonRow {
  /** Above 1000 for the short season that comes before a main one. */
  readonly id: number;
  readonly name: string;
  readonly openFunction: readonly number[];
  readonly entrances: readonly Entrance[];
  /** The kinds that visit its rooms. */
  readonly fish: readonly number[];
}

const panel = (play: string): Entrance => ({ id: 1, place: EntrancePlace.panel, play });
const icon = (play: string): Entrance => ({ id: 2, place: EntrancePlace.icon, play });

/** The fish whose catch brings the cards of the three-kingdoms adventure. */
export const CARD_FISH = [156, 157, 158, 159, 160, 161];

const ROWS: [id: number, name: string, entrances: Entrance[], fish: number[], openFunction?: number[]][] = [
  [1, '风雪山神庙', [panel('prayGift'), icon('escort')], [116, 117, 118, 119]],
  [2, '景阳冈打虎', [panel('drink'), icon('dishes')], [131, 132, 133, 134, 135, 136]],
  [3, '三国奇遇', [panel('boardWalk')], []],
  [4, '王者之路', [panel('kingRoad'), icon('freePick')], [174, 175], [SeasonFunction.MERIT_WAR]],
  [1005, '九州风云', [panel('provinces')], []],
  [5, '赤壁之战', [panel('campFight'), icon('fireShip')], [187, 188]],
  [1006, '群雄乱斗', [], [], [SeasonFunction.MELEE]],
  [6, '问鼎中原', [panel('campMarch'), icon('silkBag')], [196, 197, 200], [SeasonFunction.PLUM_TREE]],
  [1007, '九重天', [panel('skyClimb')], []],
];

/** In the order in which they take turns. The merit war replaces the adventure, and so its fish. */
export const SEASONS: readonly SeasonRow[] = ROWS.map(([id, name, entrances, fish, openFunction = []]) => ({
  id,
  name,
  entrances,
  openFunction,
  fish: openFunction.includes(SeasonFunction.MERIT_WAR) ? fish : [...fish, ...CARD_FISH],
}));

/** The ids of the seasons whose centre has that page. */
export const seasonsWith = (page: number): number[] =>
  SEASONS.filter(({ openFunction }) => openFunction.includes(page)).map(({ id }) => id);

const isPreSeason = (id: number): boolean => id > 1000;

/** How many weeks a season's tasks run. */
export const weeksOf = (id: number): number => (isPreSeason(id) ? 4 : 6);

/** The centre's tabs, by the names under which their red dots are known. */
export const CENTRE_TABS = [
  'pass',
  'rank',
  'exchange',
  'gift',
  'tasks',
  'adventure',
  'meritWar',
  'melee',
  'plumTree',
] as const;

/** The folder of a season's own pictures: backdrop, frame, figure and the like. */
export const seasonLook = (id: number): string => `fish/Season/looks/${id}`;
