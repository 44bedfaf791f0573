/*
 * Supplies a firework in two halves that must be used together: a clip that moves nodes called
 * spark and bloom, and the sprites with those names. The spark climbs from y -260 to 0 and
 * vanishes as the bloom opens, sinks a little and fades. Both sprites start at opacity 0, so
 * neither shows until a clip plays.
 */
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { type Clip, ease } from '@game/engine';
import { look } from './look';

/**
 * Seconds until the spark is at the top. The bloom's keys count from here: full size at 0.75,
 * fading from 1.05. The burst sound has its bang at 0.35 too, so change both together.
 */
const RISE = 0.35;
/**
 * Time of the bloom's last keys. It must stay above RISE + 0.7 = 1.05, or the fade would end
 * before it begins.
 */
const SECONDS = 1.7;

/** A spark climbs, and bursts at the node's place. */
export const burstClip = (name: string): Clip => ({
  name,
  seconds: SECONDS,
  events: [[0, 'playEffect', `${look}/burst`]],
  nodes: {
    spark: {
      y: [
        [0, -260],
        [RISE, 0, ease.quadOut],
      ],
      opacity: [
        [0, 255],
        [RISE, 255],
        [RISE + 0.05, 0],
      ],
    },
    bloom: {
      scale: [
        [RISE, 0.1],
        [RISE + 0.4, 1, ease.cubicOut],
        [SECONDS, 1.12],
      ],
      opacity: [
        [RISE, 0],
        [RISE + 0.04, 255],
        [RISE + 0.7, 255],
        [SECONDS, 0],
      ],
      y: [
        [RISE + 0.4, 0],
        [SECONDS, -26, ease.quadIn],
      ],
    },
  },
});

/** The moving parts of one firework. Their player stands beside them. */
export const FireworkParts = ({ colour }: { colour: string }) => (
  <>
    <ClipSound />
    <sprite name="spark" spriteFrame="theme/sparkle" size={[34, 64]} opacity={0} />
    <sprite name="bloom" spriteFrame={`${look}/burst/${colour}`} opacity={0} />
  </>
);

/**
 * Each name is also the end of a picture path, `${look}/burst/${colour}`, so a new entry needs a
 * picture of that name.
 */
export const COLOURS = ['red', 'gold', 'blue', 'pink', 'green'];
