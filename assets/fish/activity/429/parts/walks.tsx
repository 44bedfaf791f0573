/*
 * Stages two short scenes over a dimmed screen: one walker hopping on the spot, and the two
 * walkers meeting under a heart. Each scene has a clip on its root that drives the children by
 * name and fires a sound event along the way. Sprites rest where their first keys put them, so
 * nothing jumps when the clip takes over. The pictures and sounds come from the event's own
 * folder.
 */
import { BACKDROP_SIZE, Glow } from '@game/assets/theme';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { type Clip, ease, type Key, Particles, Skeleton } from '@game/engine';
import { look } from './look';

/**
 * Length of one hop; the walker rises to 26 and lands again, tilting from -4 to 4 degrees and
 * back.
 */
const WALK_SECONDS = 0.75;
/**
 * Also the time of the last key in the approach, heart and glow tracks, so a new length stretches
 * their final hold and not the approach itself.
 */
const MEETING_SECONDS = 3.2;

/** Hops in place. */
const STROLL: Clip = {
  name: 'animation',
  seconds: WALK_SECONDS,
  events: [[0.1, 'playEffect', `${look}/hop`]],
  easing: ease.sineInOut,
  nodes: { walker: { y: [0, 26, 0], angle: [-4, 4, -4] }, glow: { opacity: [120, 230, 120] } },
};

/**
 * One element serves both scenes. It must come before the glow and the figures, or it would dim
 * them as well; at 130 of 255 it covers about half.
 */
const veil = <sprite spriteFrame="theme/white" color="#1a1250" opacity={130} size={BACKDROP_SIZE} />;

/** One of the two on the way. */
export const stroll = (walker: string) => (
  <node name={walker}>
    <ClipSound />
    <Skeleton clips={[STROLL]} />
    {veil}
    <Glow name="glow" color="#ffd8f4" size={[460, 460]} />
    <Particles spriteFrame={`${look}/love`} rate={9} life={[0.8, 1.3]} speed={[80, 180]} diameter={[16, 34]} />
    <sprite name="walker" spriteFrame={`${look}/${walker}`} />
  </node>
);

/**
 * Covers three quarters of the way in 1.5 seconds, slowing down, and then stands still. From -520
 * the walker stops at -130, and its partner at 130, which leaves a gap between them for the heart.
 */
const approach = (from: number): Key[] => [
  [0, from],
  [1.5, from / 4, ease.sineOut],
  [MEETING_SECONDS, from / 4],
];

/**
 * Two hops of 22 on the way, a rest, and two smaller ones of 14 for joy; the doubled zero in the
 * middle is the rest. Both walkers share the list and so move in step.
 */
const hops = [0, 22, 0, 22, 0, 0, 14, 0, 14, 0];

/**
 * Everything turns on 1.4 seconds: the sound plays, the heart starts to grow from nothing and the
 * glow flares from 40 to its full 255 at 1.9. Move these times together, or the chime and the
 * heart come apart.
 */
const MEET: Clip = {
  name: 'animation',
  seconds: MEETING_SECONDS,
  events: [[1.4, 'playEffect', `${look}/meet`]],
  nodes: {
    cowherd: { x: approach(-520), y: hops },
    weaver: { x: approach(520), y: hops },
    heart: {
      scale: [
        [0, 0],
        [1.4, 0],
        [1.8, 2.2, ease.backOut],
        [2.4, 1.9, ease.sineInOut],
        [MEETING_SECONDS, 2.2, ease.sineInOut],
      ],
    },
    glow: {
      opacity: [
        [0, 0],
        [1.4, 40],
        [1.9, 255],
        [MEETING_SECONDS, 160],
      ],
    },
  },
};

/**
 * The heart starts at scale 0 and the walkers at -520 and 520, the same as their first keys. The
 * node names must match those in the clip.
 */
export const meeting = (
  <node name="niulangzhinv">
    <ClipSound />
    <Skeleton clips={[MEET]} />
    {veil}
    <Glow name="glow" color="#ffb0e0" size={[760, 620]} />
    <Particles spriteFrame={`${look}/love`} rate={22} life={[1.2, 2]} speed={[140, 320]} diameter={[20, 46]} />
    <sprite name="cowherd" spriteFrame={`${look}/cowherd`} at={[-520, 0]} />
    <sprite name="weaver" spriteFrame={`${look}/weaver`} at={[520, 0]} />
    <sprite name="heart" spriteFrame={`${look}/love`} at={[0, 150]} scale={0} />
  </node>
);
