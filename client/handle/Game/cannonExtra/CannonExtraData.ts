import type { ViewDescriptor } from '@game/client/util/views/viewsIn';

// The prefab series reads this at start, so it imports nothing of the room.

const BASE = 'fish/game/cannonExtra/';

export interface BossDeath {
  bossId: number;
  /** All that was gathered, in the server's units. */
  score: number;
}

export const NMW_DEATH: ViewDescriptor<BossDeath | undefined> = {
  name: 'CANNON_BOSS_NMW_DIE',
  path: `${BASE}boss/boss_nmw_die`,
  isBanner: true,
};

interface BossConfig {
  /** The prefab of its portrait. */
  display: string;
  standby: string;
  /** The name of the node of the boss's hit wheel. */
  name: string;
  turntable: string;
  icon: string;
  fishType: number;
  /** The view that shows its death as the last boss. */
  dieSpine: typeof NMW_DEATH | null;
}

/** The bosses of the private instance, by id. */
export const CannonExtraData: ReadonlyMap<number, BossConfig> = new Map([
  [1, bossRow('hhe', 9001, null)],
  [2, bossRow('nmw', 9002, NMW_DEATH)],
]);

function bossRow(code: string, fishType: number, dieSpine: typeof NMW_DEATH | null): BossConfig {
  const name = `turntable_${code}`;
  return { display: `boss_${code}`, standby: `fish_${code}_run1`, name, turntable: name, icon: '', fishType, dieSpine };
}

/** The only fish that swim inside the instance. */
export const CannonExtraFishArray: readonly number[] = [...CannonExtraData.values()].map(boss => boss.fishType);

export const CannonExtraUtil = {
  /** With whole resource paths. For an unknown id they are empty, and `fishType` is -1. */
  getBossConfigByID(bossId: number): BossConfig {
    const boss = CannonExtraData.get(bossId);
    const path = (folder: string, file?: string) => (file ? BASE + folder + file : '');
    return {
      display: path('boss/', boss?.display),
      standby: path('', boss?.standby),
      name: boss?.name ?? '',
      turntable: path('turntable/', boss?.turntable),
      icon: path('icon/', boss?.icon),
      fishType: boss?.fishType ?? -1,
      dieSpine: boss?.dieSpine ?? null,
    };
  },
};

export const CannonExtraConfig = {
  CANNON_EXTRA_VIEW: { name: 'CannonExtraView', path: `/${BASE}CannonExtraView` },
  CANNON_EXTRA_TIPS: { name: 'CannonExtraConvert', path: `/${BASE}cannonExtraTips` },
  Event: {
    CANNON_EXTRA_EVENT: 'cannon_extra_event',
    CANNON_EXTRA_BOSS_DIE: 'cannon_extra_boss_die',
    CANNON_EXTRA_END: 'cannon_extra_end',
    CLEAN_CANNON_EXTRA_VIEW: 'clean_cannon_extra_view',
    SET_SKILLLAYER_ACTIVE: 'set_skilllayer_active',
  },
} as const;

declare module '@game/engine' {
  interface GlobalEvents {
    [CannonExtraConfig.Event.CANNON_EXTRA_EVENT]: [isInside: boolean];
    [CannonExtraConfig.Event.CANNON_EXTRA_BOSS_DIE]: [isAnimated: boolean, done?: () => void];
    [CannonExtraConfig.Event.CANNON_EXTRA_END]: [tellsServer?: boolean, award?: number];
    [CannonExtraConfig.Event.SET_SKILLLAYER_ACTIVE]: [isShown: boolean];
  }
}
