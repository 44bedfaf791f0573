import { EVENT_WHEELS, KINDS_BY_WHEEL, wheelPath } from './wheelTable';

/** How a fish was caught, as far as its wheel cares. */
export interface CatchRecord {
  critMulti?: number;
  fishScoreBeforeCrit?: number;
  /** The kind of a wing's one-shot kill; 0 for none. */
  wingSkllOneShotKill?: number;
  GetBean?: number;
}

const PATHS = new Map(
  Object.entries(KINDS_BY_WHEEL).flatMap(([name, kinds]) => kinds.map(kind => [kind, wheelPath(name)] as const)),
);

export const isCritical = (record?: CatchRecord | null): boolean => (record?.critMulti ?? 0) > 1;

/** Finds the prefab of a wheel. */
export const TurntableUtil = {
  getTurntableUrlByFishType(fishType: number): string | undefined {
    return PATHS.get(fishType);
  },

  getTurntableUrlByExtEvent(fishType: number, record?: CatchRecord | null): string | undefined {
    if (isCritical(record)) return wheelPath(EVENT_WHEELS.crit);
    if (record?.wingSkllOneShotKill === 1) return wheelPath(EVENT_WHEELS.wingKill);
    if ((record?.GetBean ?? 0) > 0) return wheelPath(EVENT_WHEELS.bean);
    return PATHS.get(fishType);
  },
};
