/*
 * Shows one cannon on the lottery stage, with a clip for its arrival and a looping one for its
 * rest. The clips move the nodes `body`, `flash` and `halo` by name, so renaming one of these
 * stops its motion. In `arrive` the body falls 360 in 0.35 seconds, bounces once to 26 and settles
 * by 0.62, while the sound event fires at 0.3, just ahead of the landing.
 */
import { Glow } from '@game/assets/theme';
import { Barrel, Base, Hub } from '@game/assets/fish/cannon/parts/cannons';
import { stageId } from '@game/client/handle/Game/cannon/skinPaths';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { Animation, type Clip, ease } from '@game/engine';

/**
 * Level passed to the barrel, whatever the kind of cannon.
 */
const HIGHEST_BARREL = 2;

/** It drops on the stage in a flash, and then sways. */
const CLIPS: Clip[] = [
  {
    name: 'arrive',
    seconds: 0.9,
    nodes: {
      body: {
        y: [
          [0, 360],
          [0.35, 0, ease.quadIn],
          [0.48, 26, ease.quadOut],
          [0.62, 0, ease.quadIn],
        ],
        scaleY: [
          [0, 1.1],
          [0.35, 0.84],
          [0.48, 1.05],
          [0.62, 0.95],
          [0.9, 1],
        ],
      },
      flash: {
        opacity: [
          [0, 0],
          [0.34, 0],
          [0.4, 255],
          [0.9, 0],
        ],
        scale: [
          [0, 0.4],
          [0.34, 0.4],
          [0.9, 1.7, ease.quadOut],
        ],
      },
    },
    events: [[0.3, 'playEffect', 'fish/activity/318/land']],
  },
  {
    name: 'normal',
    seconds: 3.2,
    loop: true,
    easing: ease.sineInOut,
    nodes: { body: { y: [0, 7, 0], angle: [0, 5, 0, -5, 0] }, halo: { opacity: [110, 220, 110], scale: [1, 1.12, 1] } },
  },
];

/** A cannon as its lottery shows it. */
export function Cannon({ kind }: { kind: number }) {
  // One description shared by base, barrel and hub, so the three parts belong to the same skin.
  const look = { id: stageId(kind), kind, stage: 1 };
  // Order sets depth: the halo lies behind the body and the flash in front. Their starting
  // opacities, 110 and 0, equal the first keys of their clips, so nothing jumps when a clip
  // begins.
  return (
    <node name="paotai">
      <Animation clips={CLIPS} />
      <ClipSound />
      <Glow name="halo" color="#8af0ff" size={[300, 300]} at={[0, 60]} opacity={110} />
      <node name="body">
        <node at={[0, 36]} scale={1.26}>
          <Base look={look} />
          <Barrel look={look} level={HIGHEST_BARREL} />
          <Hub look={look} />
        </node>
      </node>
      <Glow name="flash" color="#fff6c0" size={[420, 300]} at={[0, 20]} opacity={0} />
    </node>
  );
}
