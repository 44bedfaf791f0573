/*
 * Builds an artifact's figure, hovering before a pulsing glow, as a node named after the
 * artifact's id.
 */
import { Glow } from '@game/assets/theme';
import { Animation, type Clip } from '@game/engine';
import { RES } from './look';

/**
 * Each curve ends on its first value, so the loop does not jump.
 */
const HOVER: Clip = {
  name: 'hover',
  seconds: 3,
  loop: true,
  nodes: { body: { y: [0, 6, 9, 6, 0] }, glow: { opacity: [150, 255, 150] } },
};

export const figureOf = (sqId: number) => (
  <node name={`${sqId}`}>
    <Animation clips={[HOVER]} playOnLoad />
    <Glow size={[300, 300]} />
    <sprite name="body" spriteFrame={`${RES}figure${sqId}`} />
  </node>
);
