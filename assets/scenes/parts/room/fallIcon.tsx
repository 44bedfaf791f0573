/*
 * Describes a dropped prop with two clips on two nodes: the root grows while its child bounces, so
 * neither clip overwrites the other's values.
 */
import { Glow, Icon, Outlined, Rays } from '@game/assets/theme';
import { FallIconItemView } from '@game/client/handle/Game/effect/drop/FallIconItemView';
import { Animation, type Clip, ease } from '@game/engine';

/**
 * Growth ends at 0.3 and the bounce at 0.8, so the prop rests for 0.7 seconds before the event at
 * 1.5.
 */
const DROP_SECONDS = 1.5;

const DROP: Clip = {
  name: 'drop',
  seconds: DROP_SECONDS,
  nodes: {
    '.': {
      scale: [
        [0, 0.2],
        [0.3, 1.2, ease.backOut],
      ],
    },
  },
  events: [[DROP_SECONDS, 'callback']],
};

/**
 * Rises slow down and falls speed up, as under gravity; the second hop reaches 16 after 60.
 */
const BOUNCE: Clip = {
  name: 'bounce',
  seconds: 0.8,
  nodes: {
    '.': {
      y: [
        [0, 0],
        [0.25, 60, ease.quadOut],
        [0.5, 0, ease.quadIn],
        [0.65, 16, ease.quadOut],
        [0.8, 0, ease.quadIn],
      ],
    },
  },
};

/** A dropped prop, which bounces and then flies to its owner. */
export const fallIcon = (
  <node name="fallIcon">
    <Animation clips={[DROP]} />
    <FallIconItemView />
    <node name="drop_diamond">
      <Animation clips={[BOUNCE]} />
      <Glow name="bag_drop_l" size={[104, 104]} />
      <Rays name="bag_drop_l2" size={[130, 130]} />
      <Icon name="bag_20000" side={56} />
      <sprite name="bg" spriteFrame="fish/texiao/band" size={[130, 22]} at={[0, -40]} />
      <Outlined name="lb" fontSize={18} at={[0, -40]} />
    </node>
  </node>
);
