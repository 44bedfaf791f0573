export const look = 'fish/game/roomPlay/baipao';

/** Each value has its beast, after which the hands are named: its letter, its emoji and its colour. */
export const FACES = [
  ['10', 'tiger-face', '#e8701a'],
  ['J', 'deer', '#2b8a3e'],
  ['Q', 'bear', '#8a3ad0'],
  ['K', 'monkey-face', '#1c6ee0'],
  ['A', 'peacock', '#e0203a'],
] as const;

export const CARD_SIZE = [84, 114] as const;
