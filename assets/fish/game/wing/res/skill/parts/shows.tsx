/*
 * Builds the effects of the wing skills as node trees: banners, a bird and its missile, a running
 * tiger, a lotus, and the strikes of ice and fire. The clips' keys are paths that start at the
 * node holding the Animation or Skeleton, so a renamed or moved node drops out of its clip unless
 * the key changes too. The bird and the tiger move as soon as they load; the others stay as built
 * until something plays their clip.
 */
import { LayeredFigure } from '@game/assets/fish/fish/species/parts/LayeredFigure';
import { Glow, type SpriteProps } from '@game/assets/theme';
import { WingSkillAssistBulletItem } from '@game/client/handle/Game/wing/skills/WingSkillAssistBulletItem';
import { Animation, type Clip, type Curves, ease, Particles, Skeleton } from '@game/engine';
import { Upright } from './Upright';

const RES = 'fish/game/wing/res/skill/res/';

/**
 * The props come last, so a name given there wins over the picture's name. That lets two birdWing
 * sprites be far and near for BEAT.
 */
const Piece = ({ of, ...props }: SpriteProps & { of: string }) => (
  <sprite name={of} spriteFrame={RES + of} {...props} />
);

/** Springs up, stays, and fades at the end of so many seconds. */
// oxfmt-ignore
const appearance = (seconds: number, from = 0, scale = 1): Curves => ({
  scale: [[0, 0], [from, 0], [from + 0.25, scale, ease.backOut]],
  opacity: [[0, 255], [seconds - 0.25, 255], [seconds, 0]],
});

const Trail = ({ color, diameter = 26 }: { color: string; diameter?: number }) => (
  <node name="trail" color={color} size={[50, 30]}>
    <Particles
      spriteFrame="theme/sparkle"
      rate={40}
      life={[0.25, 0.5]}
      speed={[160, 380]}
      direction={[255, 285]}
      diameter={[diameter / 2, diameter]}
      additive
    />
  </node>
);

/**
 * Each name is at once a clip, a node and a picture under RES, so all three must be spelt alike.
 */
const BANNERS = ['lsz', 'lsz2', 'hsz', 'menghu', 'binghuo_b', 'binghuo_h'];

/**
 * The banners lie on one another at opacity 0, and a clip touches only its own: full size at 0.25
 * s, fading from 0.95 and gone at 1.2, so it ends hidden as it began.
 */
export const wingSkillText = (
  <node name="wingSkillText">
    <Skeleton
      clips={BANNERS.map(name => ({ name, seconds: 1.2, nodes: { [name]: { ...appearance(1.2), y: [0, 12] } } }))}
    />
    {BANNERS.map(name => (
      <Piece of={name} opacity={0} />
    ))}
  </node>
);

/**
 * First and last values match, so the loop closes without a jump. The negative scaleY flips the
 * wings over just as the body is at its highest.
 */
const BEAT: Clip = {
  name: 'beat',
  seconds: 0.3,
  loop: true,
  easing: ease.sineInOut,
  nodes: { 'bird/far': { scaleY: [0.9, -0.3, 0.9] }, 'bird/near': { scaleY: [1, -0.6, 1] }, bird: { y: [-4, 5, -4] } },
};

export const wingAssistSkill = (
  <node name="wingAssistSkill">
    <Animation clips={[BEAT]} playOnLoad />
    <Glow color="#ff9a24" size={[280, 220]} />
    <node name="bird" angle={14}>
      <Piece of="birdWing" name="far" color="#d8a090" at={[-22, 6]} angle={22} />
      <Piece of="birdBody" />
      <Piece of="birdWing" name="near" at={[-8, 0]} />
    </node>
  </node>
);

/**
 * The clip drives scale and opacity but not the active flag, so bom has to be switched on before
 * its burst can be seen.
 */
export const wingAssistBullet = (
  <node name="wingAssistBullet">
    <WingSkillAssistBulletItem />
    <Animation
      clips={[{ name: 'bom', seconds: 0.35, nodes: { bom: { scale: [0.4, 1.3, 1.5], opacity: [255, 255, 0] } } }]}
    />
    <node name="brid">
      <Trail color="#ffb02e" />
      <Piece of="dart" />
    </node>
    <Piece of="burst" name="bom" active={false} />
  </node>
);

/** Gathers itself, and flies with all its legs stretched. */
const GALLOP: Clip = {
  name: 'gallop',
  seconds: 0.42,
  loop: true,
  easing: ease.sineInOut,
  nodes: {
    'runner/figure': { y: [-10, 16, -10], angle: [-9, 9, -9], scaleX: [0.95, 1.06, 0.95] },
    'runner/figure/arm': { angle: [-46, 30, -46] },
    'runner/figure/head': { angle: [7, -6, 7] },
    'runner/figure/back': { angle: [14, -12, 14] },
  },
};

/**
 * Upright rewrites the angle and the sign of scaleX on runner from the root's angle, so GALLOP
 * moves the figure inside it; on one node the two would overwrite each other. With the root at 90,
 * runner gets scaleX -0.82 and angle -90, and the tiger stays level while the trail turns with the
 * root.
 */
export const wingTaigerSkill = (
  <node name="wingTaigerSkill">
    <Animation clips={[GALLOP]} playOnLoad />
    <Glow color="#ffb02e" size={[320, 300]} />
    <Trail color="#ffe680" diameter={44} />
    <node name="runner" scale={0.82}>
      <Upright />
      <LayeredFigure folder={`${RES}tiger`} />
    </node>
  </node>
);

const HERALD: Clip = {
  name: 'herald',
  seconds: 0.8,
  nodes: {
    lotusOuter: { ...appearance(0.8, 0, 0.7), angle: [0, 60] },
    lotusInner: appearance(0.8, 0.05, 0.7),
    lotusName: appearance(0.8, 0.1, 1.2),
  },
};

export const wingLotusTips = (
  <node name="wingLotusTips">
    <node name="tip">
      <Animation clips={[HERALD]} />
      <Piece of="lotusOuter" at={[0, 70]} />
      <Piece of="lotusInner" at={[0, 70]} />
      <Piece of="lotusName" at={[0, -20]} />
    </node>
  </node>
);

/**
 * The starts are staggered but the fade is shared: the inner petals reach full size at 0.3 + 0.25
 * = 0.55, and the whole flower goes between 1.15 and 1.4. The two rings of petals turn 40 degrees
 * in opposite directions.
 */
const BLOOM: Clip = {
  name: 'bloom',
  seconds: 1.4,
  nodes: {
    lotusPad: appearance(1.4),
    lotusOuter: { ...appearance(1.4, 0.1), angle: [-30, 10] },
    lotusInner: { ...appearance(1.4, 0.3), angle: [30, -10] },
  },
};

export const wingLotusSkill = (
  <node name="wingLotusSkill">
    <Animation clips={[BLOOM]} />
    <Piece of="lotusPad" />
    <Piece of="lotusOuter" />
    <Piece of="lotusInner" />
    <node name="Particle_hua">
      <Particles
        spriteFrame={`${RES}loosePetal`}
        burst={26}
        life={[0.8, 1.3]}
        speed={[160, 340]}
        drag={0.8}
        spin={[-240, 240]}
        diameter={[18, 32]}
      />
    </node>
  </node>
);

/**
 * The element begins the picture names, as in iceStrike and fireQueen. Ice has to stay first,
 * because samples.ts picks a child of wingIceFireQueen by its index. Gravity below zero lifts the
 * sparks.
 */
const ELEMENTS = [
  { element: 'ice', light: '#8fdcff', turn: 0, gravity: 260 },
  { element: 'fire', light: '#ff8a24', turn: 140, gravity: -320 },
];

export const wingIceFireBullet = (
  <node name="wingIceFireBullet">
    {ELEMENTS.map(({ element, light }) => (
      <node name={element}>
        <Glow color={light} size={[150, 260]} at={[0, 50]} />
        <Piece of={`${element}Strike`} at={[0, 50]} />
      </node>
    ))}
  </node>
);

/** Ice stands still and sheds splinters; fire whirls and sends sparks up. */
const strike = (turn: number): Clip => ({
  name: 'strike',
  seconds: 1.3,
  nodes: {
    glow: appearance(1.3),
    burst: { ...appearance(1.3), angle: [0, turn] },
    queen: { ...appearance(1.3, 0.15, 0.8), y: [0, 50, 62, 66] },
  },
});

/**
 * Each element carries its own Animation, so one can strike without the other.
 */
export const wingIceFireQueen = (
  <node name="wingIceFireQueen">
    {ELEMENTS.map(({ element, light, turn, gravity }) => (
      <node name={element}>
        <Animation clips={[strike(turn)]} />
        <Glow color={light} size={[380, 380]} />
        <Piece of={`${element}Burst`} name="burst" />
        <Piece of={`${element}Queen`} name="queen" />
        <node name="sparks" color={light}>
          <Particles
            spriteFrame="theme/sparkle"
            rate={40}
            speed={[120, 260]}
            gravity={gravity}
            diameter={[14, 34]}
            additive
          />
        </node>
      </node>
    ))}
  </node>
);
