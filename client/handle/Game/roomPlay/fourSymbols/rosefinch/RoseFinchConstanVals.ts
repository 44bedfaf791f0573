/*
 * Names what the parts of the rose finch's room share: the views to open, the pages of the window,
 * the states of the boss's notice and the events. The views are looked up under one folder, and
 * `typed` ties a view to the kind of data it is opened with.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { ZhuQueWuKuResp } from '@game/common/proto';

export const ROSEFINCH_FOLDER = 'fish/game/roomPlay/fourSymbols/rosefinch';

/** The pictures of the view `BossStateChange`. */
export enum RoseFinchTipsState {
  WillLeave,
  Leaving,
  UseCannon,
}

export enum RoseFinchSubContentIndex {
  WeaponStorage,
  Messenger,
  Rank,
}

export { RoseFinchComposeType } from '@game/common/data/roseFinch';

/** The rule that the weapon storage's last page told. */
export const RoseFinchRule = { rule: '' };

/**
 * The event names stay literal types through `as const`; as plain strings they could not be
 * matched to the keys of `GlobalEvents`.
 */
export const RoseFinchConstanVals = {
  ...viewsIn(ROSEFINCH_FOLDER, {
    BomTips: typed<ZhuQueWuKuResp>('rosefinchWeaponStorageBom'),
    MainLayer: typed<RoseFinchSubContentIndex | undefined>({
      file: 'rosefinchMain',
      name: 'FOUR_SYMBOLS_ROSEFINCH_MAIN',
    }),
    BossComing: { file: 'bosscoming', name: 'FOUR_SYMBOLS_ROSEFINCH_BOSS_COMING', isBanner: true },
    BossStateChange: typed<number>({
      file: 'RoseFinchBossStateChange',
      name: 'FOUR_SYMBOLS_ROSEFINCH_BOSS_STATE_CHANGE',
      isBanner: true,
    }),
  }),
  RosefinchDieFish: 'RosefinchDieFish',
  RosefinchQueryFishTime: 'RosefinchQueryFishTime',
} as const;

declare module '@game/engine' {
  interface GlobalEvents {
    RosefinchDieFish: [score: number, feathers: number];
  }
}
