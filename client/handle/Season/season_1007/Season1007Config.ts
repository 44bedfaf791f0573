const FOLDER = 'fish/Season/season_1007/act';

export const Season1007Config = {
  SubViewConfig: {
    TOKEN: { name: 'SEASON_1007_TOKEN', path: `${FOLDER}/season1007_ZhanLing` },
    GIFT: { name: 'SEASON_1007_GIFT', path: `${FOLDER}/season1007_Gift` },
    FLOOR_SHOW: { name: 'SEASON_1007_FLOORSHOW', path: `${FOLDER}/season1007_CurFloor` },
    SKY: { name: 'SEASON_1007_SKY', path: `${FOLDER}/season1007_Sky` },
  },
} as const;
