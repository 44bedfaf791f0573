import { props } from '@game/common/props/roomPlays';

/** How the props look that drop by a push of their own. */
export const DropNotExistsProp = {
  QUMOJIAN: { path: 'fish/game/roomPlay/qianpao/texture/qumojian', name: props.DEMON_SWORD.fullname },
} as const;
