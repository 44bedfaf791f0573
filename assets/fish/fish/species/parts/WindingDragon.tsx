import { Depth } from '@game/client/handle/Game/fish/looks/Depth';
import { Fish211 } from '@game/client/handle/Game/fishKinds/species/scripts';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { range } from '@game/common/range';
import { type Clip, type Node, type Point, Skeleton } from '@game/engine';
import { FIGURE_PICTURES } from '../puppet';

const PICTURES = `${FIGURE_PICTURES}${FISHNAMETYPE.DRAGON}/`;
const LINKS = 22;
const LINK_GAP = 42;
const TALON_LINKS = [4, 15];
const PASSAGE_SECONDS = 20;
/** Out of sight on the widest screen. */
const OFFSTAGE = 880;
const LENGTH = (LINKS + 2) * LINK_GAP;

/** From the head to the tail. */
const BONES = ['head', ...range(1, LINKS).map(link => `link${link}`), 'tail'];
const everyOther = BONES.filter((_, index) => index % 2 === 0);

/** Lays the bones along a course, the head at `lead` and each of the others further back. */
function layAlong(rig: Node, course: (way: number) => Point, lead: number): void {
  rig.children.toReversed().forEach((bone, index) => {
    const way = lead - index * LINK_GAP;
    const [here, ahead] = [course(way), course(way + 1)];
    bone.position = here;
    bone.angle = (Math.atan2(ahead.y - here.y, ahead.x - here.x) * 180) / Math.PI;
  });
}

/** Its body follows its head through the room, and a ripple runs along it meanwhile. */
const PASSAGE: Clip = {
  name: 'fish211run',
  seconds: PASSAGE_SECONDS,
  events: [[PASSAGE_SECONDS, 'stop']],
  drive(rig, share) {
    const course = (x: number) => ({ x, y: 135 * Math.sin(x / 165) + 22 * Math.sin(x / 90 + share * 70) });
    layAlong(rig, course, -OFFSTAGE + share * (2 * OFFSTAGE + LENGTH));
  },
};

/** For a wheel, where it chases its own tail. */
const COIL: Clip = {
  name: 'fish211run1',
  seconds: 3,
  drive(rig, share) {
    const radius = 185;
    const course = (way: number) => ({ x: radius * Math.sin(way / radius), y: radius * Math.cos(way / radius) });
    layAlong(rig, course, share * 2 * Math.PI * radius);
  },
};

function Bone({ name, index }: { name: string; index: number }) {
  if (name === 'head') return <sprite name={name} spriteFrame={`${PICTURES}snout`} anchor={[0.4, 0.45]} />;
  if (name === 'tail') return <sprite name={name} spriteFrame={`${PICTURES}tail`} anchor={[0.72, 0.5]} />;
  return (
    <sprite name={name} spriteFrame={`${PICTURES}link`} scale={[1, Math.min(1, 0.8 + index / 20, 1.75 - index / 17)]}>
      {TALON_LINKS.includes(index) && <sprite name="talon" spriteFrame={`${PICTURES}talon`} at={[6, -56]} />}
    </sprite>
  );
}

export const WindingDragon = () => (
  <node name="fish211">
    <Depth parts={['bones']} />
    <Fish211 ske="bones" bones={everyOther} reticleBones={everyOther} />
    <node name="bones">
      <Skeleton clips={[PASSAGE, COIL]} defaultAnimation={PASSAGE.name} />
      {BONES.map((name, index) => <Bone name={name} index={index} />).toReversed()}
    </node>
  </node>
);
