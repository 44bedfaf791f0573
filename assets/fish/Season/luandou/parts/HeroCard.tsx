/*
 * Lays out one hero's card around the SeasonSanguoLuanDouHero component on its root. The training
 * button, health bar and death label share one place and all start hidden. The caller's props are
 * spread last, so they can override the size or name, while isEnemy is held back from them and
 * leaves the red dot out entirely.
 */
import { Bar, Outlined, RedDot, TextButton } from '@game/assets/theme';
import { SeasonSanguoLuanDouHero } from '@game/client/handle/Season/season_1/luandou/SeasonSanguoLuanDouHero';
import { call, type NodeProps, type Pair, Sprite } from '@game/engine';

/**
 * Measured from the centre the card reaches 138 up, and the portrait, raised by 38, reaches 136.
 */
const HERO_CARD_SIZE: Pair = [160, 276];
/**
 * The same measures as CARD_SIZE in the hero card art, so a card picture fills the button without
 * being stretched.
 */
const PORTRAIT: Pair = [150, 196];

/** A hero of the melee: portrait, name and level, and below them what he is doing. */
export const HeroCard = ({ isEnemy, ...props }: NodeProps & { isEnemy?: boolean }) => (
  <node name="heroCard" size={HERO_CARD_SIZE} {...props}>
    <SeasonSanguoLuanDouHero />
    <button name="hero" size={PORTRAIT} at={[0, 38]} dips={false} silent>
      <Sprite sizeMode="custom" />
    </button>
    <node name="name" at={[0, -40]}>
      <Outlined name="name" fontSize={26} color="#ffe680" outline="#4a1410" />
    </node>
    <sprite name="lvBg" spriteFrame="theme/disc-gold" size={[48, 48]} at={[-58, 120]}>
      <Outlined name="lv" fontSize={26} at={[0, 3]} />
    </sprite>
    <node name="state" at={[0, -94]}>
      <TextButton
        name="btn"
        text="培养"
        size={[132, 52]}
        active={false}
        onClick={call(SeasonSanguoLuanDouHero, 'clickCultCb')}
      />
      <Bar name="hp" tone="red" size={[148, 26]} at={[0, 10]} active={false}>
        <Outlined name="hp" fontSize={20} />
      </Bar>
      <Outlined name="death" text="阵亡" fontSize={34} color="#ff8a7a" outline="#3a0a0a" active={false} />
    </node>
    {!isEnemy && <RedDot name="rp" at={[66, 126]} active={false} />}
  </node>
);
