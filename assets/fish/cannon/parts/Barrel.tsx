/*
 * Builds the turning barrel of a cannon together with the clips that fire and idle it. The clips
 * address nodes by their path below the cannon node, so the names and nesting in the component
 * must match the keys of the curves. A shot kicks the body back, swells the figurehead and lights
 * the muzzle flash, all within one short clip.
 */
import { Shine } from '@game/assets/theme';
import { BarrelSwing } from '@game/client/handle/Game/cannon/skin/BarrelSwing';
import { PaoTaiDongHua10 } from '@game/client/handle/Game/cannon/skin/PaoTaiDongHua10';
import { BARREL_LEVELS, checkCannonSpecial, type Look, skinPath } from '@game/client/handle/Game/cannon/skinPaths';
import { type Clip, type Curves, ease, Skeleton } from '@game/engine';
import { BARREL_CENTRE, CREST_Y, MUZZLE_Y } from '../skin/recipe/measures';
import { bouncing } from './clips';

/**
 * Indexed by barrel level: level 0 plays aFire and aIdle, level 2 cFire and cIdle. Code that
 * starts a clip has to build the same names.
 */
const LETTERS = ['a', 'b', 'c'];
/**
 * The kick, the figurehead and the clips' length share this value, so the body is back at rest
 * exactly when a firing clip ends.
 */
const FIRE_SECONDS = 0.19;

/**
 * The body drops 13 in the first 0.035 seconds, wider and shorter, then springs back. The flash is
 * gone by 0.14, before the clip ends. The charge glow fades from full, whatever the idle clip had
 * left it at.
 */
const KICK: Record<string, Curves> = {
  'upright/body': {
    y: [
      [0, 0],
      [0.035, -13, ease.quadOut],
      [FIRE_SECONDS, 0, ease.backOut],
    ],
    scaleX: [
      [0, 1],
      [0.035, 1.1],
      [FIRE_SECONDS, 1, ease.quadOut],
    ],
    scaleY: [
      [0, 1],
      [0.035, 0.92],
      [FIRE_SECONDS, 1, ease.quadOut],
    ],
  },
  'upright/body/charge': { opacity: [255, 120, 0] },
  // The figurehead roars with each shot.
  'upright/body/crest': {
    scale: [
      [0, 1],
      [0.05, 1.12, ease.quadOut],
      [FIRE_SECONDS, 1, ease.quadOut],
    ],
  },
  'upright/flash': {
    opacity: [
      [0, 255],
      [0.05, 255],
      [0.14, 0],
    ],
    scale: [
      [0, 0.6],
      [0.06, 1.15, ease.quadOut],
      [0.14, 0.9],
    ],
  },
};

/**
 * Sets a value for every level, not just the shown one: showing(1) turns level1 on and level0 and
 * level2 off. Without the zeros, tubes from the clip played before would stay visible.
 */
const showing = (level: number) =>
  Object.fromEntries(
    BARREL_LEVELS.map(it => [`upright/body/level${it}`, { active: [[0, Number(it === level)]] as const }]),
  );

/** Each clip shows the tubes of its level. */
const LEVEL_CLIPS: Clip[] = BARREL_LEVELS.flatMap(level => [
  { name: `${LETTERS[level]}Fire`, seconds: FIRE_SECONDS, nodes: { ...showing(level), ...KICK } },
  {
    name: `${LETTERS[level]}Idle`,
    seconds: 1.6,
    easing: ease.sineInOut,
    nodes: {
      ...showing(level),
      'upright/body/charge': { opacity: [0, 190, 0] },
      'upright/body/crest': { scale: [1, 1.03, 1] },
    },
  },
]);

/**
 * For a barrel built with one level. There are no other tubes to switch off, so the kick alone is
 * enough.
 */
const PLAIN_CLIPS: Clip[] = [{ name: 'animation', seconds: FIRE_SECONDS, nodes: KICK }];
/**
 * Moves the face inside the crest node, while the kick scales the crest itself, so the two motions
 * add up instead of overwriting each other.
 */
const RIDER_CLIPS = bouncing('face', 'normal');

/** A barrel that points right at angle 0. Without a level it has all three, and the clips that choose among them. */
export function Barrel({ look, level, y = 0 }: { look: Look; level?: number; y?: number }) {
  const hasRider = checkCannonSpecial(look.kind, 'HXCS');
  // The pictures are drawn pointing up. The inner -90 turns them to the right, which makes that
  // the cannon node's angle 0, and the outer 90 brings the resting barrel back up. Aiming
  // therefore belongs on the cannon node between them. Of several levels the first is active until
  // a clip chooses.
  return (
    <node name="pao" at={[0, y]} angle={90}>
      {hasRider && <PaoTaiDongHua10 skeleton_cs="crest" />}
      <node name="cannon">
        <Skeleton clips={level === undefined ? LEVEL_CLIPS : PLAIN_CLIPS} />
        <BarrelSwing />
        <node name="upright" angle={-90}>
          <node name="body">
            {(level === undefined ? BARREL_LEVELS : [level]).map((it, index) => (
              <sprite
                name={`level${it}`}
                spriteFrame={skinPath(look.id, `barrel_${it}`)}
                at={[0, BARREL_CENTRE]}
                active={index === 0}
              />
            ))}
            <Shine size={[58, 90]} at={[0, BARREL_CENTRE]} />
            <sprite name="charge" spriteFrame={skinPath(look.id, 'aura')} at={[0, CREST_Y]} blend="add" opacity={0} />
            <node name="crest" at={[0, CREST_Y]}>
              {hasRider && <Skeleton clips={RIDER_CLIPS} defaultAnimation="normal" />}
              <sprite name="face" spriteFrame={skinPath(look.id, 'crest')} />
            </node>
          </node>
          <sprite
            name="flash"
            spriteFrame={skinPath(look.id, 'flash')}
            at={[0, MUZZLE_Y + 8]}
            blend="add"
            opacity={0}
          />
        </node>
      </node>
    </node>
  );
}
