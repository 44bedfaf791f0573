const PREFABS = '/fish/game/wing/prefabs/';

/** The views of the star upgrade. */
export const WingCannonConfig = {
  view: {
    UP_LV_VIEW: { name: 'Cannon_UpLv_View', path: `${PREFABS}cannonUpLvView` },
    GIFT_VIEW: { name: 'Cannon_Gift_View', path: `${PREFABS}cannonUpLvGift` },
  },
} as const;
