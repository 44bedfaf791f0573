/** Both are the key of the row's stage, except that the sign-in asks for a supplement by its `stage`. */
export interface StageClick {
  index: number;
  stage: number;
}

export type ClaimEvent = `ACTIVITY${7 | 8 | 16 | 17 | 207 | 212}ITEMCLICK`;
export type PropInfoEvent = `SHOWACT${7 | 8 | 16 | 17 | 207 | 212 | 217}PROPINFO`;

type StageEvents = Record<ClaimEvent, [click: StageClick]> & Record<PropInfoEvent, [prop: { id: number }]>;

declare module '@game/engine' {
  interface GlobalEvents extends StageEvents {}
}
