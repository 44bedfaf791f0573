/** The most that one god thunder pays. */
export const THUNDER_MOST_SCORE = 6_500_000;

/** What the storage composes: a thunder of the god, or its bombs. */
export enum RoseFinchComposeType {
  ThunderGod = 1,
  GodBom,
}
