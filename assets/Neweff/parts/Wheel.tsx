/*
 * Assembles a prize wheel from its name, which selects the look, the fish kinds and the script
 * that runs it. The show clip opens and closes the whole body, TURN spins the disc inside it, and
 * a crit wheel adds a stamp with its multiplier. The scripts receive node names through one shared
 * set of fields, so those names, the clip paths and the tree below have to change together. Wheels
 * whose fish have no picture of their own show an emblem instead.
 */
import { CoinFountain, Glints } from '@game/assets/fish/texiao/parts/sprays';
import { Digits, Glow, Outlined, Rays } from '@game/assets/theme';
import { TurntableLayerWingBomTips } from '@game/client/handle/Game/effect/wheel/TurntableLayerWingBomTips';
import { EVENT_WHEELS, KINDS_BY_WHEEL } from '@game/client/handle/Game/effect/wheel/wheelTable';
import { ZhuanPanS3 } from '@game/client/handle/Game/effect/wheel/ZhuanPanS3';
import { ZhuanPanScript } from '@game/client/handle/Game/effect/wheel/ZhuanPanScript';
import { OnStage } from '@game/client/util/views/stage';
import { SPECIES } from '@game/common/fish/species';
import { Animation, type Clip, ease, Skeleton } from '@game/engine';
import { BOSS_LOOK, PICTURED_FISH, WHEEL_LOOKS } from './wheelLooks';

const ART = 'Neweff/res/zhuanpan/';
/** A fish is scaled to this box, so a long one reaches over the rim. */
const FISH_BOX = [200, 124];

/**
 * The body opens within 0.35 seconds and closes in the last 0.3. The key at seconds - 0.3 holds it
 * at full size; without it, the shrinking would spread over the whole clip. At 2.8 seconds the
 * closing starts at 2.5, just after the score's wobble ends at 2.4, so a shorter show would cut
 * into that.
 */
const show = (seconds: number): Clip => ({
  name: 'show',
  seconds,
  nodes: {
    body: {
      scale: [
        [0, 0],
        [0.35, 1, ease.backOut],
        [seconds - 0.3, 1],
        [seconds, 0, ease.backIn],
      ],
    },
    'body/ribbon': {
      scaleX: [
        [0.15, 0],
        [0.45, 1, ease.backOut],
      ],
    },
    'body/amount': {
      scale: [
        [0.25, 2.4],
        [0.45, 1, ease.quadIn],
        [0.55, 1.15],
        [0.7, 1],
      ],
      opacity: [
        [0.25, 0],
        [0.35, 255],
      ],
      angle: [
        [0.7, 0],
        [1, 5],
        [1.5, -5],
        [2, 5],
        [2.4, 0],
      ],
    },
  },
  easing: ease.sineInOut,
});

/**
 * Teeth and rim turn against each other and slow down towards the end. At 4 seconds this outlasts
 * even the crit wheel's show of 3.8, so a disc started with it never stands still in view.
 */
const TURN: Clip = {
  name: 'turn',
  seconds: 4,
  easing: ease.quadOut,
  nodes: { teeth: { angle: [0, -540] }, rim: { angle: [0, 400] }, face: { angle: [0, -200] } },
};

/**
 * The multiplier drops from three times its size and lands at 0.2 seconds, while the flash behind
 * it is still growing.
 */
const STAMP: Clip = {
  name: 'baozha',
  seconds: 0.5,
  nodes: {
    flash: { scale: [0.4, 1.8], opacity: [255, 255, 0] },
    crit: {
      scale: [
        [0, 3],
        [0.2, 1, ease.quadIn],
      ],
    },
  },
};

/**
 * The smaller ratio wins, so the fish fits both ways without being stretched. The fallback size of
 * 320 by 280 gives 0.625 and 0.443, and so a scale of 0.443. Sizes have to be above zero.
 */
function fishScale(kind: number): number {
  const [length, height] = SPECIES.get(kind)?.size ?? [320, 280];
  return Math.min(FISH_BOX[0] / length, FISH_BOX[1] / height);
}

/** Any of the wheels: a golden, turning medallion with the fish, its name on a ribbon and the score. */
export function Wheel({ name }: { name: string }) {
  // A name without a look of its own gets the boss's, and below, one without kinds gets an empty
  // list. Such a wheel therefore has no fish pictures and falls back on the emblem.
  const { tone, emblem, title } = WHEEL_LOOKS[name] ?? BOSS_LOOK;
  const kinds = KINDS_BY_WHEEL[name] ?? [];
  // These serve as node names and match the fishimg_ keys of the drawn pictures. Kinds missing
  // from PICTURED_FISH are left out here but still get a node under "icon".
  const pictures = kinds.filter(kind => kind in PICTURED_FISH).map(kind => `fishimg_${kind}`);
  const isCrit = name === EVENT_WHEELS.crit;
  const countsCrystals = name === 'zhuanpan-shuijingliquan';
  // What both scripts have in common. The last two are spread in only when their nodes exist: a
  // titled wheel has no "tip", and only the crystal wheel has "crystals". Spreading false adds
  // nothing, so the property is then absent.
  const fields = {
    label: 'amount',
    ownFont: 'font/gold',
    otherFont: 'font/silver',
    anim1: '.',
    anim2: 'disc',
    p_particleAry: ['coins', 'glints'],
    p_exclusiveFishNode: pictures,
    ...(!title && { tipsSprite: 'tip' }),
    ...(countsCrystals && { p_crystalCount: 'crystals' }),
  };
  // The crit wheel takes the script that also knows the stamp; the others share ZhuanPanScript.
  // Coins and glints have playOnLoad off and are named in p_particleAry, so loading the wheel
  // doesn't set them off. The nodes under "icon" are empty but already scaled, one for each kind,
  // so a fish put into one fits the box.
  return (
    <node name={name}>
      <OnStage />
      <Animation clips={[show(isCrit ? 3.8 : 2.8)]} />
      {isCrit ? (
        <TurntableLayerWingBomTips {...fields} p_bomSkNode="stamp" p_critMultiLb="crit" />
      ) : (
        <ZhuanPanScript {...fields} />
      )}
      {pictures.length === 0 && <ZhuanPanS3 emblem="emblem" />}
      <node name="body">
        <Glow size={[340, 340]} color="#ffc21a" />
        <Rays size={[380, 380]} />
        <CoinFountain burst={12} speed={[380, 560]} diameter={[22, 34]} playOnLoad={false} />
        <Glints burst={14} rate={8} duration={2} speed={[320, 520]} playOnLoad={false} />
        <node name="disc">
          <Animation clips={[TURN]} />
          <sprite name="teeth" spriteFrame={`${ART}teeth`} />
          <sprite name="rim" spriteFrame={`${ART}rim`} />
          <sprite name="face" spriteFrame={`${ART}face-${tone}`} />
        </node>
        <sprite name="emblem" spriteFrame={`${ART}emblem-${emblem}`} at={[0, 10]} active={pictures.length === 0} />
        {pictures.map(picture => (
          <sprite name={picture} at={[0, 10]} />
        ))}
        <node name="icon" at={[0, 10]}>
          {kinds.map(kind => (
            <node name={`fish${kind}`} scale={fishScale(kind)} />
          ))}
        </node>
        <sprite name="ribbon" spriteFrame={`${ART}ribbon`} at={[0, 88]}>
          {title ? (
            <Outlined text={title} fontSize={23} outline="#6b0c0e" at={[0, 3]} />
          ) : (
            <sprite name="tip" at={[0, 3]} />
          )}
        </sprite>
        <sprite name="band" spriteFrame="fish/texiao/band" size={[270, 46]} at={[0, -68]} />
        <Digits name="amount" tone="gold" fontSize={50} size={[240, 60]} at={[0, -68]} />
        {countsCrystals && <Digits name="crystals" tone="blue" fontSize={30} at={[0, -108]} />}
        {isCrit && (
          <node name="stamp" at={[0, 8]}>
            <Skeleton clips={[STAMP]} />
            <sprite name="flash" spriteFrame="fish/texiao/flash" blend="add" />
            <Digits name="crit" tone="white" fontSize={60} angle={10} />
          </node>
        )}
      </node>
    </node>
  );
}
