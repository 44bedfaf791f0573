const FOLDER = 'fish/Season/season_1007/act';

export const Season1007Config = {
  SubViewConfig: {
    TOKEN: { name: 'SEASON_1007_TOKEN', path: `${FOLDER}/season1007_ZhanLing` },
    GIFT: { name: 'SEASON_1007_GIFT', path: `${FOLDER}/season1007_Gift` },
    SKY: { name: 'SEASON_1007_SKY', path: `${FOLDER}/season1007_Sky` },
  },
} as const;
