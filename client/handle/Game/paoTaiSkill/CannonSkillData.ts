type PathTable = Partial<Record<string, string>>;

/** What a cannon skin's skill shows on its seat, by kind or by the id of a stage. A skin without an entry shows none. */
export const CannonSkillData = {
  /** The prefabs of the energy bars. */
  cannonEnery: {} as PathTable,
  /** The pictures of the skill button. */
  cannonSkillSpr: {} as PathTable,
};
