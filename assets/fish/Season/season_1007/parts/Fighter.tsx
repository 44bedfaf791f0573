/*
 * Builds the prefab of one fighter from its FighterLook: a shadow, a rig of layered puppet sprites
 * moved by clips, and a State node with the hit points and the numbers that rise. Clips find their
 * nodes by path below the node that holds the Skeleton or Animation, so the keys in the clips and
 * the node names must agree. Season1007RoleControl is given the names of the rig and the state,
 * and Season1007Role those of the bar and the labels. The effect sprites start at opacity 0 and
 * are brought out by the curves of their clips.
 */
import { type PuppetPicture, pictureOf, PUPPET_SIDE } from '@game/assets/fish/fish/species/puppet';
import { Bar, Icon, Outlined } from '@game/assets/theme';
import { Season1007Role } from '@game/client/handle/Season/season_1007/Season1007Role';
import { Season1007RoleControl } from '@game/client/handle/Season/season_1007/Season1007RoleControl';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { FighterId } from '@game/common/data/skyClimb';
import { Animation, type Clip, ease, type Pair, Skeleton } from '@game/engine';
import { type FighterLook, THROWER } from './fighters';
import { res, soundOf } from './look';

/**
 * Offset of the arm's pivot from the middle of the puppet picture. It is both the arm's position
 * and, divided by PUPPET_SIDE, its anchor. The two cancel out: the pivot moves 30 to the right
 * while the picture hangs 30 to the left of it, so the arm still lines up with the other layers
 * but turns about the shoulder. Changing only one of them would shift the arm.
 */
const SHOULDER: Pair = [30, -10];

/**
 * Each curve ends on the value it starts with, so the loop closes without a jump.
 */
const IDLE: Clip = {
  name: 'idle',
  seconds: 1.8,
  loop: true,
  nodes: {
    figure: { y: [0, 8, 0] },
    'figure/head': { angle: [0, -3, 0, 3, 0], y: [0, 2, 0] },
    'figure/arm': { angle: [0, 7, 0] },
    'figure/back': { angle: [0, 3, 0, -3, 0] },
  },
};

/** The arm swings back, and falls when the strike hits. */
const ATTACK: Clip = {
  name: 'attack',
  seconds: 0.9,
  events: [[0.3, 'playEffect', soundOf('strike')]],
  nodes: {
    figure: {
      x: [
        [0, 0],
        [0.3, -26, ease.quadOut],
        [0.5, 46, ease.quadIn],
        [0.9, 0],
      ],
      angle: [
        [0, 0],
        [0.3, 8],
        [0.5, -14],
        [0.9, 0],
      ],
    },
    'figure/arm': {
      angle: [
        [0, 0],
        [0.3, 78, ease.quadOut],
        [0.5, -74, ease.quadIn],
        [0.9, 0],
      ],
    },
    arc: {
      opacity: [
        [0, 0],
        [0.4, 0],
        [0.5, 255],
        [0.75, 0],
      ],
      scale: [
        [0, 0.6],
        [0.4, 0.6],
        [0.75, 1.2],
      ],
    },
  },
};

/**
 * Has the same name as ATTACK, and a fighter gets only one of the two, so 'attack' plays the right
 * one for either. The keys at 0.6 hold the missile hidden and still until the thunder sounds;
 * without them it would fade in and drift from the start. It then flies from 60 to 470 by the
 * first second and is gone at 1.15.
 */
const THROW: Clip = {
  name: 'attack',
  seconds: 1.3,
  events: [[0.6, 'playEffect', soundOf('thunder')]],
  nodes: {
    figure: {
      y: [
        [0, 0],
        [0.5, 34, ease.quadOut],
        [1, 30],
        [1.3, 0],
      ],
    },
    'figure/arm': {
      angle: [
        [0, 0],
        [0.5, 60],
        [0.7, -50],
        [1.3, 0],
      ],
    },
    missile: {
      opacity: [
        [0, 0],
        [0.6, 0],
        [0.62, 255],
        [1, 255],
        [1.15, 0],
      ],
      x: [
        [0, 60],
        [0.6, 60],
        [1, 470, ease.quadIn],
        [1.15, 500],
      ],
      scale: [
        [0, 0.4],
        [0.6, 0.4],
        [1, 1.2],
      ],
    },
  },
};

/**
 * Negative x is backwards for fighters on both sides, because the rig above the figure does the
 * mirroring. The caught face lies over the head at full opacity from the first moment and fades
 * out just as the clip ends, so it does not stay on into the next clip.
 */
const HIT: Clip = {
  name: 'hit',
  seconds: 0.5,
  nodes: {
    figure: { x: [0, -30, -18, -24, 0], angle: [0, 10, 6, 0] },
    'figure/head/caught': {
      opacity: [
        [0, 255],
        [0.42, 255],
        [0.5, 0],
      ],
    },
  },
};

/** The club grows across the field, strikes at three quarters of a second, and shrinks again. */
const CLUB: Clip = {
  name: 'skill1',
  seconds: 1.7,
  events: [[0.25, 'playEffect', soundOf('club')]],
  nodes: {
    figure: {
      y: [
        [0, 0],
        [0.35, 70, ease.quadOut],
        [0.75, 0, ease.quadIn],
        [1.7, 0],
      ],
      scale: [
        [0, 1],
        [0.35, 1.15],
        [0.75, 1],
      ],
    },
    'figure/arm': {
      angle: [
        [0, 0],
        [0.35, 90],
        [0.75, -70, ease.quadIn],
        [1.3, -70],
        [1.7, 0],
      ],
    },
    club: {
      opacity: [
        [0, 0],
        [0.2, 255],
        [1.2, 255],
        [1.5, 0],
      ],
      scaleX: [
        [0, 0.05],
        [0.5, 1.16, ease.quadOut],
        [1.2, 1.16],
        [1.5, 0.1],
      ],
      angle: [
        [0, 70],
        [0.5, 52],
        [0.75, 0, ease.quadIn],
        [1.5, 0],
      ],
    },
  },
};
/**
 * Aura and figure both return to rest, at opacity 0 and scale 1, so nothing is left over for the
 * next clip.
 */
const SHIELD: Clip = {
  name: 'skill2',
  seconds: 1,
  events: [[0, 'playEffect', soundOf('shield')]],
  nodes: { aura: { opacity: [0, 255, 220, 0], scale: [0.4, 1.15, 1.05, 1.3] }, figure: { scale: [1, 1.1, 1.06, 1] } },
};
/**
 * The figure darts to both sides and comes back to 0, while the ring makes one full turn and
 * fades. Like CLUB and SHIELD it moves a node that is built only for fighters with skills.
 */
const HASTE: Clip = {
  name: 'skill3',
  seconds: 1,
  events: [[0, 'playEffect', soundOf('haste')]],
  nodes: {
    figure: { x: [0, 70, -70, 40, 0], y: [0, 40, 50, 30, 0], angle: [0, -12, 12, -6, 0] },
    wind: { opacity: [0, 230, 200, 0], scale: [0.6, 1.2, 1.4], angle: [0, -180, -360] },
  },
};

/**
 * Makes the clip that pops a label up, holds it, and fades it as it climbs. The name is both the
 * clip's and the node's, so a node of that name must stand beside the Animation. A start above the
 * end size slams the label down, one below it swells up: critDamage starts at 2.2, reaches 1.3 at
 * 0.18 seconds, holds until 0.8 and leaves at 1.3 * 0.9 = 1.17.
 */
const rise = (name: string, from: number, to: number): Clip => ({
  name,
  seconds: 1.1,
  nodes: {
    [name]: {
      opacity: [
        [0, 255],
        [0.8, 255],
        [1.1, 0],
      ],
      scale: [
        [0, from],
        [0.18, to, ease.backOut],
        [0.8, to],
        [1.1, to * 0.9],
      ],
      y: [
        [0, -50],
        [0.8, 24, ease.quadOut],
        [1.1, 34],
      ],
    },
  },
});

/**
 * The names must be those of HITS, since these clips move the nodes that State makes from that
 * list. A new kind of hit needs an entry in both.
 */
const HIT_CLIPS = [
  rise('normalDamage', 0.6, 1),
  rise('critDamage', 2.2, 1.3),
  rise('contDamage', 0.4, 1.1),
  rise('kill', 2.6, 1.5),
];
/**
 * Each name becomes a node under State, and name/damage is the path of its number handed to
 * Season1007Role, in this order.
 */
const HITS = [
  { name: 'normalDamage', sign: '', color: '#ffffff', outline: '#b8281c' },
  { name: 'critDamage', sign: '暴击', color: '#ffd23c', outline: '#a01c10' },
  { name: 'contDamage', sign: '连击', color: '#b8f0ff', outline: '#1c4aa8' },
  { name: 'kill', sign: '致命一击', color: '#ff8a6a', outline: '#4a0c10' },
];
/**
 * State makes the nodes, the paths of the gains and the clips from this one list, so a new entry
 * gets its clip without further change.
 */
const BUFFS = [
  { name: 'defense', sign: '防御', icon: `${res}/icon2` },
  { name: 'speed', sign: '速度', icon: `${res}/icon3` },
];

/** The hit points, and the numbers that rise above them. */
const State = () => (
  <node name="state" at={[0, 152]}>
    <Animation clips={HIT_CLIPS} />
    <Season1007Role
      hpPro="hp"
      hpLab="hpText"
      damageLabs={HITS.map(({ name }) => `${name}/damage`)}
      skillState="buffs"
      skillLabs={BUFFS.map(({ name }) => `${name}/gain`)}
    />
    <Bar name="hp" tone="red" dark text="" size={[190, 24]} />
    <Outlined name="hpText" fontSize={20} size={[180, 24]} />
    {HITS.map(({ name, sign, color, outline }) => (
      <node name={name} opacity={0}>
        <Outlined text={sign} fontSize={26} color={color} outline={outline} at={[0, 34]} />
        <Outlined name="damage" fontSize={42} color={color} outline={outline} />
      </node>
    ))}
    <node name="buffs" at={[0, -96]}>
      <Animation clips={BUFFS.map(({ name }) => rise(name, 0.5, 1))} />
      {BUFFS.map(({ name, sign, icon }) => (
        <node name={name} opacity={0}>
          <Icon picture={icon} side={52} at={[-62, 0]} />
          <Outlined text={sign} fontSize={26} color="#fff3b0" at={[-8, 0]} />
          <Outlined name="gain" fontSize={32} color="#8bff6a" at={[54, 0]} />
        </node>
      ))}
    </node>
  </node>
);

/** A fighter of the climb. Its figure looks to the right, and so all but the hero are turned round. */
export function Fighter({ id, kind, file }: FighterLook) {
  const layer = (name: PuppetPicture) => pictureOf(kind, name);
  // Rests on the order of the ids: the bosses are numbered from 1 in fighters.ts, and skills go to
  // ids up to RIVAL. The same flag adds the skill clips and the aura, club and wind they move, so
  // clips and nodes cannot get out of step.
  const hasSkills = id <= FighterId.RIVAL;
  // With THROWER at 2 this is boss_2, of kind 215; its clips are then IDLE, THROW and HIT.
  const isThrower = id === THROWER;
  const clips = [IDLE, isThrower ? THROW : ATTACK, HIT, ...(hasSkills ? [CLUB, SHIELD, HASTE] : [])];
  // Only the rig is mirrored. The state stays outside it, or its numbers and signs would read
  // backwards. The clips scale the figure inside the rig and never the rig itself, which would
  // undo the turn.
  return (
    <node name={file}>
      <Season1007RoleControl role="rig" roleState="state" />
      <sprite spriteFrame={layer('shadow')} size={[230, 60]} at={[0, -132]} opacity={90} />
      <node name="rig" scale={[id === FighterId.HERO ? 1 : -1, 1]}>
        <Skeleton clips={clips} />
        <ClipSound />
        {hasSkills && <sprite name="aura" spriteFrame="theme/glow" color="#ffd23c" size={[420, 420]} opacity={0} />}
        <node name="figure">
          <sprite name="back" spriteFrame={layer('back')} />
          <sprite name="body" spriteFrame={layer('body')} />
          <sprite name="head" spriteFrame={layer('head')}>
            <sprite name="caught" spriteFrame={layer('caught')} opacity={0} />
          </sprite>
          <sprite
            name="arm"
            spriteFrame={layer('arm')}
            at={SHOULDER}
            anchor={[0.5 + SHOULDER[0] / PUPPET_SIDE, 0.5 + SHOULDER[1] / PUPPET_SIDE]}
          />
        </node>
        <sprite name="arc" spriteFrame="fish/fish/species/res/arc" blend="add" at={[110, 0]} opacity={0} />
        {isThrower && <sprite name="missile" spriteFrame={`${res}/thunderbolt`} at={[60, 20]} opacity={0} />}
        {hasSkills && (
          <>
            <sprite name="club" spriteFrame={`${res}/club`} anchor={[0, 0.5]} at={[40, 10]} opacity={0} />
            <sprite name="wind" spriteFrame="fish/texiao/ring" color="#9be8ff" size={[300, 300]} opacity={0} />
          </>
        )}
      </node>
      <State />
    </node>
  );
}
