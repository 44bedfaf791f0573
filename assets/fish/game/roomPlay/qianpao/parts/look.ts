/**
 * Root path for the cave's pictures and sounds.
 */
export const look = 'fish/game/roomPlay/qianpao';

/**
 * texture('altar') gives fish/game/roomPlay/qianpao/texture/altar.
 */
export const texture = (name: string) => `${look}/texture/${name}`;
