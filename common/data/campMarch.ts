/** The camps that march on the old capital. */
export enum Season6CampEnum {
  NOTHING,
  LIAO_DONG,
  JIANG_DONG,
  XI_SHU,
  XI_LIANG,
}

/** How many marches are asked for. All is as many as the player can pay, up to ten. */
export const Marches = { ALL: 0, ONE: 1 } as const;
