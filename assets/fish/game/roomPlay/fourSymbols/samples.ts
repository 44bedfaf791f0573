/*
 * Lists sample states for the four symbols panel and the azure dragon's views, with made-up scores
 * and prizes in place of a server's answers.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import {
  AzureDragonItemId,
  AzureDragonViewConstantVals as Views,
} from '@game/client/handle/Game/roomPlay/fourSymbols/azureDragon/AzureDragonConfig';
import {
  FOUR_SYMBOLS_PANEL,
  FourSymbolsViewConstants,
} from '@game/client/handle/Game/roomPlay/fourSymbols/FourSymbolsConstants';

/**
 * Shared by the room itself and the main window opened inside it.
 */
const inRoom: Sample = { scenario: 'azureDragon', scene: 'Game', room: 901 };
const nothing = () => {};
const info = {
  isOpen: true,
  vip: 1,
  score: 0,
  dropItem: Object.values(AzureDragonItemId),
  rule: '捕获四圣兽获得元素，集齐四个即炼成丹药。',
};
/**
 * Eight prizes that differ just in their count, so a chosen slot can be told by its number.
 */
const items = [10, 50, 20, 100, 15, 30, 25, 200].map(count => ({ id: AzureDragonItemId.Medal, count }));

export const samples: Samples = {
  fourSymbolsPanel: { scenario: 'fourSymbols', prefab: FOUR_SYMBOLS_PANEL },
  fourSymbolsInfo: {
    loggedIn: true,
    view: FourSymbolsViewConstants.RoomInfoLayer,
    // The enter button gets a callback that does nothing, so a click in the sample leads nowhere.
    data: () => ({ info, isAzureDragon: true, onClickEnter: nothing }),
  },
  azureRoom: inRoom,
  azureMain: { ...inRoom, view: Views.MainLayer },
  azureLottery: {
    loggedIn: true,
    view: Views.Lottery,
    // Counted from zero, index 3 of `items` is the prize of 100.
    data: () => ({ items, index: 3, score: 2_500_000, callback: nothing }),
  },
  azureBox: { view: Views.OpenBox, data: () => ({ score: 180_000, callback: nothing }) },
  azureComing: { view: Views.BossComing },
  azureLeaving: { view: Views.BossStateChange, data: () => 0 },
  azureWeapons: { prefab: 'fish/game/roomPlay/fourSymbols/azureDragon/prefabs/weaponChoice' },
};
