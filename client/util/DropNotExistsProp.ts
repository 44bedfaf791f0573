/** How the things look that drop in a room without being props. */
export const DropNotExistsProp = {
  QUMOJIAN: { path: 'fish/game/roomPlay/qianpao/texture/qumojian', name: '诛邪剑' },
} as const;
