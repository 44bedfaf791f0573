/*
 * A launcher rises with its missile, shoots it upwards and lets a second sprite dive on to the
 * target, where a fireball bursts. A chained blast, handed to the view as a prefab, has only the
 * dive and the burst. The views find their nodes by the names given as props and the clips find
 * theirs by path, so a renamed node must change in both. The clips' events mark the moments of
 * dive and strike, and take their times from the same constants as the curves.
 */
import { Flames, Glints } from '@game/assets/fish/texiao/parts/sprays';
import { Glow } from '@game/assets/theme';
import { MissileBomView } from '@game/client/handle/Game/missile/MissileBomView';
import { MissileCannonView } from '@game/client/handle/Game/missile/MissileCannonView';
import { Animation, type Clip, type Curves, ease, type Key } from '@game/engine';

const MISSILE_Y = 72;
/**
 * Seconds on the clock of the 'fire' clip, in rising order. The missile leaves at 0.15, its
 * falling twin takes over at 0.55 and strikes at 1, which leaves 1.3 seconds of tail.
 */
const FIRE = { lift: 0.15, down: 0.55, strike: 1, end: 2.3 };
/**
 * The last curve of a burst ends 0.9 seconds after its start, here at 1.2, so an end of 1.3 cuts
 * nothing off.
 */
const CHAIN = { strike: 0.3, end: 1.3 };

/**
 * The easing sits on the second key: between(0, 0.3, [-170, 0], ease.backOut) gives [0, -170] and
 * [0.3, 0, ease.backOut].
 */
const between = (from: number, to: number, [first, last]: number[], easing = ease.linear): Key[] => [
  [from, first],
  [to, last, easing],
];

/** The missile dives from high above on to its parent's place. */
const dive = (from: number, to: number): Curves => ({
  active: [
    [0, 0],
    [from, 1],
    [to, 0],
  ],
  y: between(from, to, [620, 40], ease.quadIn),
  scale: between(from, to, [1.5, 0.7]),
});

/** The curves of a `Fireball` that bursts at `start`. */
const burst = (start: number): Record<string, Curves> => ({
  halo: {
    scale: between(start, start + 0.4, [0, 3.4], ease.cubicOut),
    opacity: between(start + 0.2, start + 0.9, [255, 0]),
  },
  wave: {
    scale: between(start, start + 0.7, [0, 3.2], ease.cubicOut),
    opacity: between(start + 0.1, start + 0.7, [255, 0]),
  },
  flash: {
    scale: between(start, start + 0.2, [0, 2], ease.cubicOut),
    opacity: between(start + 0.1, start + 0.45, [255, 0]),
  },
});

/**
 * The names halo, wave and flash are those that `burst` addresses, and their scale of 0 hides them
 * until its curves begin. The sprays have no curves there, so `playOnLoad` has to settle whether
 * they start at once.
 */
const Fireball = ({ playOnLoad }: { playOnLoad: boolean }) => (
  <>
    <Glow name="halo" color="#ff8a2a" scale={0} />
    <Flames burst={22} playOnLoad={playOnLoad} />
    <sprite name="wave" spriteFrame="fish/texiao/ring" color="#ffd23c" scale={0} />
    <sprite name="flash" spriteFrame="fish/texiao/flash" color="#fff6c8" scale={0} />
    <Glints burst={18} playOnLoad={playOnLoad} />
  </>
);

/**
 * The missile sets off at 0.2, before the launcher has settled at 0.3, and stops at MISSILE_Y,
 * where the 'fire' clip picks it up.
 */
const READY: Clip = {
  name: 'ready',
  seconds: 0.6,
  nodes: {
    launcher: { y: between(0, 0.3, [-170, 0], ease.backOut) },
    'launcher/rising': { y: between(0.2, 0.6, [-60, MISSILE_Y], ease.backOut) },
  },
};

const CANCEL: Clip = { name: 'cancel', seconds: 0.4, easing: ease.backIn, nodes: { launcher: { y: [0, -240] } } };

/** Its tail is the time that the catch's result has to arrive. */
const LAUNCH: Clip = {
  name: 'fire',
  seconds: FIRE.end,
  events: [
    [FIRE.down, 'down'],
    [FIRE.strike, 'playBom'],
  ],
  nodes: {
    launcher: {
      y: [
        [0, 0],
        [FIRE.lift, -16],
        [FIRE.down, 0, ease.backOut],
      ],
    },
    'launcher/rising': {
      y: between(FIRE.lift, FIRE.down, [MISSILE_Y, 820], ease.quadIn),
      active: [
        [0, 1],
        [FIRE.down, 0],
      ],
    },
    'launcher/rising/exhaust': { scaleY: between(0, FIRE.down, [1, 5]) },
    'bom/falling': dive(FIRE.down, FIRE.strike),
  },
};

/**
 * Two clips run side by side here, so both share CHAIN's strike and end, or the burst would miss
 * the impact. The dive begins at 0.01 because `dive` already has a key at 0 that hides the
 * missile.
 */
const chainBlast = (
  <node name="chainBlast">
    <MissileBomView p_anim="fireball" p_callAnim="." p_bomSp="falling" />
    <Animation
      clips={[
        {
          name: 'fall',
          seconds: CHAIN.end,
          events: [[CHAIN.strike, 'bomAnimCallBack']],
          nodes: { falling: dive(0.01, CHAIN.strike) },
        },
      ]}
    />
    <sprite name="falling" angle={180} active={false} />
    <node name="fireball">
      <Animation clips={[{ name: 'burst', seconds: CHAIN.end, nodes: burst(CHAIN.strike) }]} />
      <Fireball playOnLoad={false} />
    </node>
  </node>
);

/**
 * The explosion's curves begin at 0 and its sprays play on load, so its node has to stay inactive
 * until the strike.
 */
export default (
  <node name="dantoudizuo_Node">
    <MissileCannonView
      p_animNode="."
      p_bomSpriet="missile"
      fallingSprite="falling"
      p_bomNode="bom"
      p_bomAnim="explosion"
      p_bomPre={chainBlast}
    />
    <Animation clips={[READY, CANCEL, LAUNCH]} />
    <node name="launcher">
      <Glow size={[300, 300]} color="#ff9d2e" opacity={170} at={[0, 40]} />
      <node name="rising" at={[0, MISSILE_Y]}>
        <sprite name="exhaust" spriteFrame="fish/texiao/fire" anchor={[0.5, 0.85]} at={[0, -60]} />
        <sprite name="missile" />
      </node>
      <sprite name="rack" spriteFrame="fish/skill/bom/reday/dantoufashe/res/launcher" at={[0, 14]} />
    </node>
    <node name="bom">
      <sprite name="falling" angle={180} active={false} />
      <node name="explosion" scale={1.5} active={false}>
        <Animation clips={[{ name: 'burst', seconds: 1, nodes: burst(0) }]} />
        <Fireball playOnLoad />
      </node>
    </node>
  </node>
);
