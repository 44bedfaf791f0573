/** The kinds of card, by which its ground is chosen. The last one shines. */
export enum HeroCard {
  iron,
  silver,
  gold,
}

/** The heroes who are prayed to at the temple. A picture is named by its hero's id. */
export const TEMPLE_HEROES = [
  { id: 1, name: '鲁智深', card: HeroCard.gold, pieceId: 170111 },
  { id: 2, name: '林冲', card: HeroCard.gold, pieceId: 170112 },
  { id: 3, name: '武松', card: HeroCard.silver, pieceId: 170113 },
  { id: 4, name: '花荣', card: HeroCard.silver, pieceId: 170114 },
  { id: 5, name: '扈三娘', card: HeroCard.iron, pieceId: 170115 },
  { id: 6, name: '李逵', card: HeroCard.iron, pieceId: 170116 },
] as const;

/** Not won over yet, won over, or ready to be. */
export const HeroState = { ASLEEP: 0, ACTIVE: 1, READY: 2 } as const;
