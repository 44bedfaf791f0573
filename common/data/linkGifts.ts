/** The gifts that a link of the QQ-zone channel brings. */
export enum GiftType {
  daily,
  /** For the host's points. */
  score,
  festival,
  newcomer,
  vip,
}
