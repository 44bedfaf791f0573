/*
 * Builds the robbing scene, in which a cannon fires at a rabbit that hops about while meters show
 * bullets, multiple, time and winnings. RabbitRobScene on the root is given the labels and layers
 * by name, and the cannon, rabbit and bullet layer each have their own component inside the field.
 * Bullets, nets and bursts are templates handed over as prefabs, not nodes of the scene at the
 * start. The motion is described as clips, some by key values and one by a function.
 */
import {
  BACKDROP_SIZE,
  Digits,
  Dim,
  Glow,
  Icon,
  LEFT,
  Outlined,
  pictureFont,
  Pill,
  TextButton,
} from '@game/assets/theme';
import { Rabbit } from '@game/client/handle/layerScript/Activity/322/rob/Rabbit';
import { RabbitBoomEffect } from '@game/client/handle/layerScript/Activity/322/rob/RabbitBoomEffect';
import { RabbitBullet } from '@game/client/handle/layerScript/Activity/322/rob/RabbitBullet';
import { RabbitCannon } from '@game/client/handle/layerScript/Activity/322/rob/RabbitCannon';
import { RabbitCannonBulletLayer } from '@game/client/handle/layerScript/Activity/322/rob/RabbitCannonBulletLayer';
import { RabbitRobScene } from '@game/client/handle/layerScript/Activity/322/rob/RabbitRobScene';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { Animation, call, type Clip, DESIGN, ease, type Pair, Skeleton, WORLD_CENTRE } from '@game/engine';
import { pictureOf } from './parts/look';
import { Question } from './parts/Question';

const CLOCK = pictureFont({ _: ':' }, 'gold');
/**
 * The names must match the head and body nodes in Runner. The component takes the pairs as a JSON
 * string, not as an array.
 */
const BONES = JSON.stringify([
  ['head', 52],
  ['body', 50],
]);
/**
 * Hops in one run of the loop, so each lasts 9 / 12 = 0.75 seconds. Keep it whole, or the figure
 * will jump where the loop restarts.
 */
const HOPS = 12;

/**
 * The rabbit drops from 420, lands at 0.5 seconds, bounces to 40 and settles at 0. FLEE starts the
 * hopper at that same point, so one can follow the other without a jump.
 */
const ARRIVE: Clip = {
  name: 'jump',
  seconds: 0.9,
  nodes: {
    hopper: {
      y: [
        [0, 420],
        [0.5, 0, ease.quadIn],
        [0.7, 40, ease.quadOut],
        [0.9, 0, ease.quadIn],
      ],
    },
  },
};

/** It hops to one edge, across to the other and back, on a path that swings up and down. */
const FLEE: Clip = {
  name: 'normal',
  seconds: 9,
  loop: true,
  // The share runs from 0 to 1 over the loop. The hopper carries the perch and owner name along
  // the wide path, while the hop itself moves just the figure. At share 0.125, turn is 45 degrees
  // and height is 1, so the hopper is at about (283, 46) and the figure is 56 up, leaning about -7
  // degrees.
  drive(rig, share) {
    const turn = 2 * Math.PI * share;
    const height = Math.abs(Math.sin((turn * HOPS) / 2));
    rig.get('hopper').setPosition(400 * Math.sin(turn), 46 * Math.sin(2 * turn));
    // The lean changes sign with the direction of travel and vanishes on landing. The vertical
    // scale runs from 0.72 on the ground to 0.82 at the top, around the figure's normal 0.8, so it
    // squashes as it lands.
    Object.assign(rig.get('hopper/figure'), {
      y: 56 * height,
      angle: -10 * Math.cos(turn) * height,
      scaleY: 0.72 + 0.1 * height,
    });
    // The ears mirror each other: spread to 34 degrees on the ground, drawn in to 10 at the top of
    // a hop.
    rig.get('hopper/figure/head/leftEar').angle = 34 - 24 * height;
    rig.get('hopper/figure/head/rightEar').angle = 24 * height - 34;
  },
};

/**
 * The name stanby is also the default animation of the cannon's Skeleton, so both spellings must
 * change together. Firing pushes the barrel back 16 and lets the flash fade to its resting opacity
 * of 0.
 */
const CANNON: Clip[] = [
  {
    name: 'fire',
    seconds: 0.16,
    nodes: { barrel: { y: [0, -16, 0], scaleX: [1, 1.12, 1] }, flash: { opacity: [255, 0] } },
  },
  { name: 'stanby', seconds: 2, loop: true, nodes: { barrel: { scaleY: [1, 1.03, 1] } } },
];
const SPREAD: Clip = {
  name: 'spread',
  seconds: 0.4,
  nodes: { '.': { scale: [0.3, 1.05, 1], opacity: [255, 255, 0] } },
};
const FLASH: Clip = { name: 'flash', seconds: 0.35, nodes: { glow: { opacity: [110, 0], scale: [0.6, 1.3] } } };

const bullet = (
  <sprite name="bullet" spriteFrame={pictureOf('bullet')}>
    <RabbitBullet />
  </sprite>
);

const net = (
  <sprite name="net" spriteFrame={pictureOf('net')}>
    <Animation clips={[SPREAD]} />
  </sprite>
);

/**
 * The coins node is named as itemLayer and stays the last child, so coins put there appear over
 * the glow.
 */
const burst = (
  <node name="burst">
    <Animation clips={[FLASH]} />
    <RabbitBoomEffect itemLayer="coins" coinPrefab={<Icon name="coin" picture="theme/coin" side={48} />} />
    <Glow size={[420, 420]} opacity={0} />
    <node name="coins" />
  </node>
);

const Runner = () => (
  <node name="rabbit" at={[WORLD_CENTRE.x, 280]}>
    <Skeleton clips={[ARRIVE, FLEE]} />
    <Rabbit boneNames={BONES} />
    <node name="hopper">
      <sprite spriteFrame={pictureOf('perch')} scale={0.5} at={[0, -50]} />
      <Outlined name="owner" fontSize={20} at={[0, -84]} />
      <node name="figure" scale={0.8}>
        <sprite name="body" spriteFrame={pictureOf('runnerBody')} />
        <node name="head" at={[0, 92]}>
          <sprite name="leftEar" spriteFrame={pictureOf('runnerEar')} angle={14} at={[-24, 42]} />
          <sprite name="rightEar" spriteFrame={pictureOf('runnerEar')} angle={-14} at={[24, 42]} />
          <sprite spriteFrame={pictureOf('runnerHead')} />
        </node>
      </node>
    </node>
  </node>
);

const Meter = ({ name, text, at }: { name: string; text: string; at: Pair }) => (
  <sprite spriteFrame={pictureOf('look/band')} size={[170, 48]} at={at}>
    <Outlined text={text} anchor={LEFT} at={[-70, 2]} />
    <Digits name={name} tone="gold" fontSize={30} at={[36, 2]} />
  </sprite>
);

/**
 * The field has its anchor and origin at the bottom left, shifted by minus the world centre, so
 * its children can use world coordinates such as CANNON_BASEPOS. Paths such as beans/value reach
 * into a Pill. The bullets layer lies between rabbit and cannon, so shots pass over the one and
 * under the other. The question starts inactive and brings its own dimmer.
 */
export default (
  <node name="rabbitRobScene">
    <RabbitRobScene
      scoreLabel="beans/value"
      tikectLabel="tickets/value"
      bulletLabel="bulletsLeft"
      cannonMultiLabel="multiple"
      timeLeftLabel="clock"
      totalWinLabel="won"
      nameLabel="owner"
      overTag="over"
      coinBoomPrefab={burst}
      coinLayer="bursts"
      shooting="field"
    />
    <blocker name="sky" spriteFrame={pictureOf('robSky')} size={BACKDROP_SIZE} />
    <node name="field" anchor={[0, 0]} size={[DESIGN.width, DESIGN.height]} at={[-WORLD_CENTRE.x, -WORLD_CENTRE.y]}>
      <RabbitCannonBulletLayer bulletLayer="bullets" bulletPrefab={bullet} netPrefab={net} />
      <Runner />
      <node name="bullets" />
      <node name="cannon" at={[ConstantVals.CANNON_BASEPOS.x, ConstantVals.CANNON_BASEPOS.y]}>
        <RabbitCannon m_pCannon="." />
        <Skeleton clips={CANNON} defaultAnimation="stanby" />
        <Glow name="flash" size={[150, 150]} opacity={0} at={[0, 124]} />
        <sprite name="barrel" spriteFrame={pictureOf('barrel')} />
      </node>
    </node>
    <Meter name="bulletsLeft" text="子弹" at={[-160, -290]} />
    <Meter name="multiple" text="炮倍" at={[160, -290]} />
    <Pill name="beans" width={220} at={[-440, -290]} />
    <Pill name="tickets" icon="theme/ticket" width={180} at={[460, -290]} />
    <sprite spriteFrame={pictureOf('look/band')} size={[180, 64]} at={[0, 272]}>
      <Digits name="clock" font={CLOCK} fontSize={44} at={[0, 2]} />
    </sprite>
    <sprite spriteFrame={pictureOf('look/band')} size={[300, 56]} at={[390, 270]}>
      <Icon picture="theme/coin" side={56} at={[-128, 0]} />
      <Outlined text="已夺得" anchor={LEFT} at={[-92, 2]} />
      <Digits name="won" tone="gold" fontSize={34} at={[62, 2]} />
    </sprite>
    <TextButton
      name="exit"
      tone="red"
      text="退出"
      size={[126, 54]}
      at={[-480, 272]}
      onClick={call(RabbitRobScene, 'cBack')}
    />
    <node name="bursts" />
    <sprite name="over" spriteFrame={pictureOf('over')} at={[-380, 170]} angle={8} active={false} />
    <Question active={false}>
      <Dim />
    </Question>
  </node>
);
