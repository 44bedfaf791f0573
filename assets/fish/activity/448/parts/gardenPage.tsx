/*
 * Lays out the garden page, where flowers are drawn for prizes and hearts, and season cards lead
 * to a draw of their own. The buttons call methods of one script, which also receives the names of
 * the labels, pool and cards it works on. The heart card has named clips that move its back, face
 * and shine. Names in the script's props and on the nodes must stay equal, since nothing else
 * links them.
 */
import { Glow, Icon, Outlined, Row, SignButton, TextButton, Toast } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Activity448LotteryWzqh } from '@game/client/handle/layerScript/Activity/448/Activity448LotteryWzqh';
import { props } from '@game/common/props/activity448';
import { call, type Clip, type Pair, Skeleton } from '@game/engine';
import { PageHead, PageScene, Purse } from '../../kit/parts/frames';
import { look } from './look';

/**
 * Ten places in two rows of five, 82 apart. Index 7 is the third of the lower row: x = -328 + 2 *
 * 82 = -164, y = 40.
 */
const POOL = Array.from({ length: 10 }, (_, index): Pair => [-328 + (index % 5) * 82, index < 5 ? 122 : 40]);
/**
 * The order sets both the icons in the row and the count labels held0 to held3 that the script
 * receives, so a card and its count keep the same index.
 */
const CARDS = [props.SPRING, props.SUMMER, props.AUTUMN, props.WINTER];

/** The heart card turns over and bursts into light; it blooms; it turns back. */
const CARD_CLIPS: Clip[] = [
  {
    name: 'animation',
    seconds: 1.4,
    nodes: {
      card: { scaleX: [1, 0, 0, 0, 0], scaleY: [1, 1.1, 1.1, 1.1, 1.1] },
      face: { scaleX: [0, 0, 1.1, 1.05, 1.1], scaleY: [1.1, 1.1, 1.1, 1.05, 1.1] },
      shine: { opacity: [0, 60, 255, 255, 255], angle: [0, 90] },
    },
  },
  { name: 'animation2', seconds: 0.8, nodes: { card: { scale: [1, 1.12, 1] }, shine: { opacity: [0, 255, 0] } } },
  {
    name: 'animation3',
    seconds: 0.5,
    nodes: {
      face: { scaleX: [1.1, 0, 0], scaleY: [1.1, 1.05, 1] },
      card: { scaleX: [0, 0, 1], scaleY: [1.1, 1.05, 1] },
      shine: { opacity: [255, 0] },
    },
  },
];

/**
 * The nodes start as the first clip begins: back at full width, face at zero width, shine clear.
 * The clips find them by name. The button stays outside "shaking", so the touch area, as large as
 * the card's picture, keeps still when that node moves. The hint to open starts hidden, and the
 * script gets it as p_rightCardCanOpenAnim.
 */
const Heart = () => (
  <node name="heart" at={[254, 34]}>
    <node name="shaking">
      <node name="cardSpine">
        <Skeleton clips={CARD_CLIPS} />
        <sprite name="shine" spriteFrame={`${look}/heartGlow`} opacity={0} />
        <sprite name="card" spriteFrame={`${look}/card`} />
        <sprite name="face" spriteFrame={`${look}/cardFace`} scale={[0, 1]} />
      </node>
      <node name="canOpen" active={false}>
        <Glow color="#ffe070" size={[260, 330]} opacity={130} />
        <Outlined text="点击开启" fontSize={26} color="#fff2a0" at={[0, -84]} />
      </node>
    </node>
    <button name="openHeart" size={[190, 262]} dips={false} onClick={call(Activity448LotteryWzqh, 'onLotteryHeart')} />
  </node>
);

/**
 * Stands under the heart card, in the same column at x = 254. The label "love" is the one the
 * script gets as p_useLove.
 */
const Love = () => (
  <Toast size={[170, 42]} at={[254, -128]}>
    <Icon picture={`${look}/anim/hxBig`} side={38} at={[-60, 0]} />
    <Outlined name="love" fontSize={24} at={[18, 0]} />
  </Toast>
);

/**
 * The icons stand 68 apart, from -164 to 40. A fifth card would land at 108, on top of the draw
 * button, which spans 73 to 199.
 */
const Seasons = () => (
  <Row name="seasons" size={[412, 104]} at={[-164, -58]}>
    {CARDS.map(({ id }, index) => (
      <Icon name={`season${index}`} picture={`fish/bag/icon/${id}`} side={76} at={[-164 + index * 68, 8]}>
        <Outlined name={`held${index}`} fontSize={20} at={[12, -38]} />
      </Icon>
    ))}
    <TextButton
      name="drawSeasons"
      tone="gold"
      text="四季抽奖"
      size={[126, 54]}
      at={[136, 0]}
      onClick={call(Activity448LotteryWzqh, 'onLottery')}
    />
  </Row>
);

/**
 * The highlight in each prize cell is active from the start but has opacity 0, so it shows only
 * once its opacity is raised. Note that onAll belongs to the button for ten draws.
 */
export const gardenPage = (
  <node name="garden">
    <Activity448LotteryWzqh
      p_useNode="purse"
      p_oneCose="price"
      p_useLove="love"
      p_canGet="scoreRange"
      p_canGetLove="loveRange"
      p_wzqhLb={CARDS.map((_, index) => `held${index}`)}
      p_awardNode="pool"
      p_spf={['theme/cell', `${look}/liftCell`]}
      p_rightCardCanOpenAnim="canOpen"
      p_leftLotteryNode="drawSeasons"
      p_cardSpine="cardSpine"
    />
    <PageScene picture={`${look}/meadow`} />
    <PageHead look={look} text="赏花得爱心，集四季花笺抽大奖">
      <Purse at={[256, 2]} />
      <SignButton sign="plus" side={38} at={[346, 2]} onClick={call(Activity448LotteryWzqh, 'onAdd')} />
    </PageHead>
    <node name="pool">
      {POOL.map((place, index) => (
        <AwardCell name={`prize${index}`} side={76} at={place}>
          <sprite name="select" spriteFrame="widgets/highlight" size={[100, 100]} opacity={0} />
        </AwardCell>
      ))}
    </node>
    <Seasons />
    <Heart />
    <Love />
    <Toast size={[412, 44]} at={[-164, -140]}>
      <Outlined text="每次可得" fontSize={20} at={[-146, 0]} />
      <Purse name="scoreRange" width={150} at={[-14, 0]} />
      <Icon picture={`${look}/anim/hxBig`} side={34} at={[98, 0]} />
      <Outlined name="loveRange" fontSize={22} at={[152, 0]} />
    </Toast>
    <Purse name="price" width={110} at={[-284, -202]} />
    <TextButton name="one" text="赏花一次" at={[-110, -202]} onClick={call(Activity448LotteryWzqh, 'onOne')} />
    <TextButton
      name="all"
      tone="gold"
      text="赏花十次"
      at={[80, -202]}
      onClick={call(Activity448LotteryWzqh, 'onAll')}
    />
  </node>
);
