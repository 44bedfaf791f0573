/** The activities that have an energy play, with the folder of its boom and the names of its widget, its rule view and its hub. */
export const ENERGY_PLAYS = {
  401: {
    name: '寻瓜大作战',
    folder: 'watermelon',
    widget: 'WartermelonGameEntrance',
    rule: 'WartermelonRule',
    hub: 'WartermelonMainView',
  },
  406: {
    name: '金猴摘蕉',
    folder: 'bannanPlay',
    widget: 'BannanMainViewGameEntrance',
    rule: 'BannanMainViewRule',
    hub: 'BannanMainView',
  },
  411: {
    name: '雪怪来袭',
    folder: 'snowMonst',
    widget: 'SnowMonsterGameEntrance',
    rule: 'SnowMonsterRule',
    hub: 'SnowMonsterMainView',
  },
  413: { name: '春暖花开', folder: 'peach', widget: 'PeachGameEntrance', rule: 'PeachRule', hub: 'PeachMainView' },
} as const;

export type EnergyType = keyof typeof ENERGY_PLAYS;

/**
 * Kept by hand beside the table: the type rejects a number that has no entry there, but a new
 * entry that is left out here raises no error.
 */
export const ENERGY_TYPES: readonly EnergyType[] = [401, 406, 411, 413];
export const FULL_ENERGY = 100;
export const EAT_SECONDS = 2.8;
export const STUN_SECONDS = 7;

/**
 * The type only picks the entry and is not part of this path: 401 gives
 * fish/game/specialPlay/watermelon.
 */
export const boomFolderOf = (type: EnergyType): string => `fish/game/specialPlay/${ENERGY_PLAYS[type].folder}`;
/**
 * Here the type is itself a folder: 406 gives fish/activity/406/BannanMainViewGameEntrance. The
 * table's spelling goes into the path unchanged, so correcting a name there changes what this
 * returns.
 */
export const widgetPathOf = (type: EnergyType): string => `fish/activity/${type}/${ENERGY_PLAYS[type].widget}`;
export const rulePathOf = (type: EnergyType): string => `fish/activity/${type}/${ENERGY_PLAYS[type].rule}`;
export const hubPathOf = (type: EnergyType): string => `fish/activity/${type}/${ENERGY_PLAYS[type].hub}`;
