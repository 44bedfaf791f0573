/** The activities that have an energy play, with the folder of its boom and the names of its widget and its rule view. */
export const ENERGY_PLAYS = {
  401: { name: '寻瓜大作战', folder: 'watermelon', widget: 'WartermelonGameEntrance', rule: 'WartermelonRule' },
  406: { name: '金猴摘蕉', folder: 'bannanPlay', widget: 'BannanMainViewGameEntrance', rule: 'BannanMainViewRule' },
  411: { name: '雪怪来袭', folder: 'snowMonst', widget: 'SnowMonsterGameEntrance', rule: 'SnowMonsterRule' },
  413: { name: '仙桃盛会', folder: 'peach', widget: 'PeachGameEntrance', rule: 'PeachRule' },
} as const;

export type EnergyType = keyof typeof ENERGY_PLAYS;

export const ENERGY_TYPES: readonly EnergyType[] = [401, 406, 411, 413];
export const FULL_ENERGY = 100;
export const EAT_SECONDS = 2.8;
export const STUN_SECONDS = 7;

export const boomFolderOf = (type: EnergyType): string => `fish/game/specialPlay/${ENERGY_PLAYS[type].folder}`;
export const widgetPathOf = (type: EnergyType): string => `fish/activity/${type}/${ENERGY_PLAYS[type].widget}`;
export const rulePathOf = (type: EnergyType): string => `fish/activity/${type}/${ENERGY_PLAYS[type].rule}`;
