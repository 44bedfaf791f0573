/*
 * Plays a two-second entrance as soon as it loads, and shows `palace`, the node given to
 * `LongGongAni`, behind the closed gates.
 */
import { LongGongAni } from '@game/client/handle/layerScript/DragonTreasure/LongGongAni';
import { Animation, type Clip, ease } from '@game/engine';
import { RES } from './parts/ring';

/**
 * A wing is 694 wide, so at 347 from the middle the two meet at x 0. At 1050 the inner edge is at
 * 703, just outside the blocker's half width of 693.
 */
const [SHUT, OPEN] = [347, 1050];

/** The gates slam shut, the dragon swims past, and they open on the draw. */
const wing = (side: number) =>
  ({
    x: [
      [0, side * OPEN],
      [0.35, side * SHUT, ease.quadIn],
      [1.3, side * SHUT],
      [2, side * OPEN, ease.quadIn],
    ],
  }) as const;

/**
 * The palace appears from 0.35, the moment the wings meet, so its arrival is hidden.
 */
const ENTER: Clip = {
  name: 'enter',
  seconds: 2,
  nodes: {
    'gates/left': wing(-1),
    'gates/right': wing(1),
    'gates/dragon': {
      x: [
        [0.2, -1000],
        [0.8, 0, ease.quadOut],
        [1.1, 40],
        [1.7, 1100, ease.quadIn],
      ],
      y: [-80, 30, -10, 40, 120],
    },
    palace: {
      opacity: [
        [0.35, 0],
        [0.4, 255],
      ],
    },
    gates: {
      active: [
        [0, 1],
        [2, 0],
      ],
    },
  },
};

export default (
  <node name="dragonTreasureAni">
    <LongGongAni lgNode="palace" />
    <Animation clips={[ENTER]} playOnLoad />
    <node name="palace" />
    <blocker name="gates" size={[1386, 640]}>
      <sprite name="left" spriteFrame={`${RES}gate`} at={[-OPEN, 0]} />
      <sprite name="right" spriteFrame={`${RES}gate`} scale={[-1, 1]} at={[OPEN, 0]} />
      <sprite name="dragon" spriteFrame={`${RES}dragon`} scale={1.8} at={[-1000, 0]} />
    </blocker>
  </node>
);
