/** A player who owns this much, the bank included, is not poor. In the server's units. */
const ENOUGH_TO_PLAY = 5000;

/** A player counts as bankrupt only so long after his last shot, which may still catch something. */
export const LAST_SHOT_MS = 1500;

/** Whether a player who has run out is sent to his bank, and gets no relief. */
export const canLiveOnBank = (score: number, bank: number): boolean => bank > 0 && score + bank >= ENOUGH_TO_PLAY;

/** From each VIP level on: the takes of a day, and the gold of one. */
export const RELIEF_TIERS = [
  { vip: 0, takes: 5, gold: 5000 },
  { vip: 1, takes: 5, gold: 8000 },
  { vip: 3, takes: 5, gold: 10_000 },
  { vip: 4, takes: 8, gold: 10_000 },
  { vip: 6, takes: 8, gold: 20_000 },
];

export const reliefAt = (level: number) => RELIEF_TIERS.findLast(({ vip }) => vip <= level) ?? RELIEF_TIERS[0];

/** Tells a player that he lacks beans and, if he is poor, where he gets free ones. `owned` includes the bank. */
export const shortageInWords = (owned: number, vip: number): string =>
  owned < ENOUGH_TO_PLAY ? `幸运豆不足，用完后可在渔场领救济金，每天${reliefAt(vip).takes}次` : '幸运豆不足';

/** What sharing has brought. */
export const ShareResult = { nothing: 0, gold: 1 } as const;
