/** The thirteen provinces that three camps fight over. */

export interface Province {
  readonly cityName: string;
  /** The name of its picture. */
  readonly iconPath: string;
  /** The ids of its neighbours. */
  readonly border: readonly number[];
}

/** By id. */
export const PROVINCES: ReadonlyMap<number, Province> = new Map(
  (
    [
      ['凉州', 'lizhou', [10, 4, 2]],
      ['并州', 'bingzhou', [1, 4, 5, 3]],
      ['幽州', 'youzhou', [2, 5, 7]],
      ['司隶', 'sili', [1, 2, 5, 6, 8, 11, 10]],
      ['冀州', 'jizhou', [2, 3, 7, 6, 4]],
      ['兖州', 'yanzhou', [4, 5, 7, 9, 8]],
      ['青州', 'qingzhou', [3, 5, 6, 9]],
      ['豫州', 'yuzhou', [4, 6, 9, 12, 11]],
      ['徐州', 'xuzhou', [7, 6, 8, 12]],
      ['益州', 'yizhou', [1, 4, 11, 13]],
      ['荆州', 'jingzhou', [10, 4, 8, 12, 13]],
      ['扬州', 'yangzhou', [13, 11, 8, 9]],
      ['交州', 'jiaozhou', [10, 11, 12]],
    ] as const
  ).map(([cityName, iconPath, border], index) => [index + 1, { cityName, iconPath, border }]),
);

/** Wei, Shu and Wu, as the province war and the melee number them. 0 is none of them. */
export const CAMPS = [1, 2, 3] as const;

/** The provinces, by id. */
export enum Season5PreMapEnum {
  NULL,
  LIANGZHOU,
  BINGZHOU,
  YOUZHOU,
  SILI,
  JIZHOU,
  YANZHOU,
  QINGZHOU,
  YUZHOU,
  XUZHOU,
  YIZHOU,
  JINGZHOU,
  YANGZHOU,
  JIAOZHOU,
}

/** A camp, and so the owner of a province. What nobody holds shows as the Han's. */
export enum Season5PreCityStateEnum {
  NULL,
  WEI,
  SHU,
  WU,
}

/** What a player can do about a province. */
export enum WarMove {
  ATTACK = 1,
  PUSH_BACK,
  BUILD_WALL,
  ORDER,
}

/** The boards of the province war. */
export enum RankType {
  OFFICIALS = 1,
  PROVINCE,
  CAMP,
}

/** In the place of the own rank: this board shows no own row. */
export const NO_OWN_ROW = -2;
