import { PowerQuery } from '@game/common/data/combatPower';

export const CombatPowerConstantVals = {
  queryType: { player: PowerQuery.PLAYER, equip: PowerQuery.EQUIPMENT },
  /** The placements of the number node. Its events name the one that is meant. */
  viewType: { cannonWing: 0, cannonCnnon: 1, hallPlayer: 2, cannonBuild: 3, HONOUR_NOBLE: 4, combotPowerGame: 5 },
} as const;

declare module '@game/engine' {
  interface GlobalEvents {
    NOTIFY_COMBATPOWERCUSTOMVALUE: [viewType: number, value: number];
  }
}
