/*
 * Provides the page for activating and upgrading mechas, with the player's assets in the head and
 * a horizontal list of cards below. One button on each card leads to actOrUpdateMecha for both
 * actions. Flashes made by Effect lie ready but inactive, on each card and over the whole page.
 */
import { BACKDROP_SIZE, ButtonFace, colors, Outlined, Row, Text } from '@game/assets/theme';
import { AwardCell, AwardRow } from '@game/assets/widgets/parts/awards';
import { MeChaFactory } from '@game/client/handle/MeCha/MeChaFactory';
import { call, type Clip, Skeleton } from '@game/engine';
import { BELOW_HEAD, PageHead, Purse } from '../../activity/kit/parts/frames';
import { image, look } from './look';
import { MechaPortrait } from './MechaPortrait';

/**
 * The rays turn and swell while the star climbs from −60 to 90, and both end at opacity 0, so
 * nothing lingers after the last frame. The keys rays and star must match the sprites in Effect.
 */
const flash = (seconds: number): Clip => ({
  name: 'animation',
  seconds,
  nodes: {
    rays: { angle: [0, 160], scale: [0.2, 1.3, 1.4], opacity: [0, 255, 0] },
    star: { scale: [0, 1.4, 0.4], opacity: [255, 255, 0], y: [-60, 0, 90] },
  },
});

/**
 * Starts inactive and has to be switched on to be seen. One colour tints both sprites, which are
 * added to what lies beneath, so they brighten the card and do not cover it.
 */
const Effect = ({
  name,
  color,
  seconds,
  scale = 1,
}: {
  /**
   * Becomes the node's name: act and lv under a card's eff, and eff on the page itself.
   */
  name: string;
  /**
   * Tints the white art of both sprites.
   */
  color: string;
  /**
   * Length of the flash's clip; the card's activation takes 1.4, its upgrade 0.9.
   */
  seconds: number;
  /**
   * Enlarges the whole flash on top of the clip's own scaling: with 2.4 the rays grow to 360 × 1.4
   * × 2.4, about 1210 wide.
   */
  scale?: number;
}) => (
  <node name={name} active={false} scale={scale}>
    <Skeleton clips={[flash(seconds)]} />
    <sprite name="rays" spriteFrame="theme/rays" color={color} blend="add" size={[360, 360]} />
    <sprite name="star" spriteFrame="theme/glow" color={color} blend="add" size={[200, 200]} />
  </node>
);

/**
 * The portrait's own name is off because nameLayout shows it beside the level. Names repeat
 * between branches: lv occurs under nameLayout/ly, tips and eff, and max under state1 and state2,
 * so find them by path. The berth is squeezed from 240 to 207 high, which brings its lift to about
 * 79 below its middle.
 */
const card = (
  <Row name="mecha" size={[240, 396]}>
    <sprite spriteFrame={`${image}/berth`} size={[234, 207]} at={[0, 94]} />
    <sprite spriteFrame={`${look}/look/band`} size={[228, 42]} at={[0, 172]} />
    <layout name="nameLayout" at={[0, 173]}>
      <layout name="ly" gap={8}>
        <sprite name="name" />
        <Outlined name="lv" fontSize={24} color={colors.gold} />
      </layout>
    </layout>
    <MechaPortrait isNamed={false} at={[0, 86]} stature={0.73} />
    <layout name="tips" gap={0} at={[0, -15]}>
      <Text text="合体所需等级：" fontSize={20} color={colors.faded} />
      <Text name="lv" fontSize={20} color={colors.good} />
    </layout>
    <layout name="upAward" gap={6} at={[0, -54]}>
      <Text text="奖励" fontSize={20} color={colors.faded} />
      <AwardRow name="ly" count={2} side={50} gap={4} />
    </layout>
    <node name="state2" at={[0, -110]}>
      <layout name="cost">
        <layout name="layout" gap={6}>
          <Text text="消耗" fontSize={20} color={colors.faded} />
          <AwardCell side={50} />
        </layout>
      </layout>
      <Text name="max" text="已满级" fontSize={24} color={colors.good} active={false} />
    </node>
    <button name="state1" size={[164, 62]} scale={0.86} at={[0, -166]} onClick={call(MeChaFactory, 'actOrUpdateMecha')}>
      <ButtonFace size={[156, 54]} name="active" tone="gold" text="激活" />
      <ButtonFace size={[156, 54]} name="updata" tone="go" text="升级" />
      <ButtonFace size={[156, 54]} name="max" tone="grey" text="满级" />
    </button>
    <node name="eff" at={[0, 78]}>
      <Effect name="act" color="#ffd23c" seconds={1.4} />
      <Effect name="lv" color="#4ae8ff" seconds={0.9} />
    </node>
  </Row>
);

/**
 * The order of the last two matters: the flash lies over the list, and the mask over both, so that
 * once activated it can hold back touches on the cards. The mask is as large as the backdrop and
 * is shifted by 16 and 50 from this page's origin.
 */
export const factoryPage = (
  <node name="factory">
    <MeChaFactory mechaList="list" myAssets="purse" />
    <PageHead look={look} text="激活并升级机甲，三台3级即可合体">
      <Purse />
    </PageHead>
    <list
      name="list"
      direction="horizontal"
      {...BELOW_HEAD}
      gap={10}
      padding={2}
      row={card}
      render={call(MeChaFactory, 'listCall')}
    />
    <Effect name="eff" color="#ffffff" seconds={1.2} scale={2.4} />
    <blocker name="mask" size={BACKDROP_SIZE} at={[16, 50]} active={false} />
  </node>
);
