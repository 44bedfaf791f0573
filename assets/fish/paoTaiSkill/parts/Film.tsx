/*
 * Turns reels, lists of timed pictures, into nodes that a Skeleton can play. Film gives each reel
 * a node with a Cast, and each clip the place of its node. As a clip is driven, it switches the
 * other reels off, works out the second from its share of the time, and has each actor brought on
 * and posed, or taken off. An actor is known by its index alone, so the players must keep the
 * order of the reel's actors.
 */
import { PUPPET_SIDE } from '@game/assets/fish/fish/species/puppet';
import { type Children, type Clip, type Element, type NodeProps, type Pair, Skeleton } from '@game/engine';
import type { Actor, Look, Reel } from '../reels/acts';
import { colorOf, heroPicture, pathOf, sceneryPicture } from '../reels/themes';
import { Cast } from './Cast';

/**
 * The arm is both placed and anchored at this point, so it turns about the shoulder, yet at angle
 * 0 a picture as large as PUPPET_SIDE lies exactly over the other layers.
 */
const SHOULDER: Pair = [30, -10];

/** A skill's figure, whose "arm" swings. */
export const Hero = ({ skillId, side = PUPPET_SIDE, ...props }: NodeProps & { skillId: number; side?: number }) => (
  <node name="hero" {...props}>
    <node name="figure" scale={side / PUPPET_SIDE}>
      {['back', 'body', 'head'].map(layer => (
        <sprite name={layer} spriteFrame={heroPicture(skillId, layer)} />
      ))}
      <sprite
        name="arm"
        spriteFrame={heroPicture(skillId, 'arm')}
        at={SHOULDER}
        anchor={[0.5 + SHOULDER[0] / PUPPET_SIDE, 0.5 + SHOULDER[1] / PUPPET_SIDE]}
      />
    </node>
  </node>
);

function Player({ skillId, look }: { skillId: number; look: Look }) {
  const { picture, size, isLight, anchor, color = isLight ? colorOf(skillId) : undefined } = look;
  const box: Pair = typeof size === 'number' ? [size, size] : size;
  if (picture === 'hero') return <Hero skillId={skillId} side={box[0]} />;
  return (
    <sprite
      name="actor"
      spriteFrame={picture === 'scenery' ? sceneryPicture(skillId) : pathOf(look)}
      size={box}
      anchor={anchor}
      color={color}
      blend={isLight ? 'add' : undefined}
    />
  );
}

/** Actors who look the same are one prefab. */
function playersOf(skillId: number, actors: readonly Actor[]): Element[] {
  // Looks are compared by what they hold, since acts build new objects for them; times and poses
  // stay out of the key.
  const players = new Map<string, Element>();
  return actors.map(({ picture, size, isLight, anchor, color }) => {
    const look = { picture, size, isLight, anchor, color };
    const key = JSON.stringify(look);
    const player = players.get(key) ?? <Player skillId={skillId} look={look} />;
    players.set(key, player);
    return player;
  });
}

/**
 * An actor from second 2 that lasts 0.5 has u = 0.5 at 2.25 and is off at 2.6, where u is 1.2. Its
 * node outlives a call, so what a pose leaves out is set back to its default, save the arm.
 */
function show(cast: Cast, index: number, actor: Actor, t: number): void {
  const u = (t - actor.from) / actor.seconds;
  if (u < 0 || u > 1) return cast.takeOff(index);
  const node = cast.bringOn(index);
  const { x = 0, y = 0, scale = 1, scaleX = 1, scaleY = 1, angle = 0, alpha = 1, arm } = actor.pose(u, t);
  node.setPosition(x, y);
  node.scaleX = scale * scaleX;
  node.scaleY = scale * scaleY;
  node.angle = angle;
  node.opacity = 255 * alpha;
  if (arm !== undefined) node.get('figure/arm').angle = arm;
}

const clipOf = ({ name, seconds, actors, events }: Reel, place: number): Clip => ({
  name,
  seconds,
  events,
  drive({ children }, share) {
    for (const [index, node] of children.entries()) if (node.name === 'reel') node.active = index === place;
    const cast = children[place].component(Cast);
    for (const [index, actor] of actors.entries()) show(cast, index, actor, share * seconds);
  },
});

interface FilmProps {
  skillId: number;
  reels: readonly Reel[];
  /** The first reel plays by itself, round and round. */
  loops?: boolean;
  /**
   * They come after the reel nodes, since a clip finds its reel by its place among the children.
   */
  children?: Children;
}

/** A skeleton that plays reels as its clips. */
export const Film = ({ skillId, reels, loops, children }: FilmProps) => (
  <node name="film">
    <Skeleton clips={reels.map(clipOf)} defaultAnimation={loops ? reels[0].name : ''} />
    {reels.map(({ actors }) => (
      <node name="reel">
        <Cast players={playersOf(skillId, actors)} />
      </node>
    ))}
    {children}
  </node>
);
