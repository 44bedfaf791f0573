/*
 * Lays out a card-turning game: fifteen face-down cards in the middle, four dragons to find on the
 * left and the prize pool on the right. Clicking a card sends its index to the main handler, while
 * a component on the card itself holds its pictures, its award and the node for a found dragon.
 * The turn and the dragon's entrance are clips declared here.
 */
import { Glow, Outlined, Toast } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Activity447CardItem } from '@game/client/handle/layerScript/Activity/447/Activity447CardItem';
import { Activity447CollectLottery } from '@game/client/handle/layerScript/Activity/447/Activity447CollectLottery';
import { Animation, call, type Clip, ease, MotionStreak, type Pair } from '@game/engine';
import { Purse } from '../kit/parts/frames';
import { look } from './parts/look';
import { PlayScene } from './parts/PlayScene';

/**
 * This order sets the dragons from top to bottom, at 152, 40, -72 and -184, and also the order of
 * the lights handed over in p_leftDragon.
 */
const DRAGONS = ['huilong', 'huanglong', 'lvlong', 'honglong'];
/**
 * Five to a row, filled from the top left. Card 7 is in column 2 of row 1, at -286 + 216 = -70 and
 * 130 - 116 = 14.
 */
const CARDS = Array.from({ length: 15 }, (_, index): Pair => [
  -286 + (index % 5) * 108,
  130 - Math.floor(index / 5) * 116,
]);
/**
 * Three columns at 330, 420 and 510, so the middle one shares its x with the panel and captions at
 * 420.
 */
const POOL = Array.from({ length: 9 }, (_, index): Pair => [330 + (index % 3) * 90, 128 - Math.floor(index / 3) * 90]);

/**
 * The event fires at 0.2 seconds, halfway through, when the body has been squeezed to no width. A
 * picture changed at that moment is not seen to jump.
 */
const FLIP: Clip = {
  name: 'flip',
  seconds: 0.4,
  nodes: { body: { scaleX: [1, 0, 1], scaleY: [1, 1.12, 1] } },
  events: [[0.2, 'openCardAnim']],
};

/**
 * The last scale, 0.74, equals the one set on the dragon sprite in Card; change them together, or
 * the dragon will rest at a different size after its entrance.
 */
const APPEAR: Clip = {
  name: 'appear',
  seconds: 0.35,
  nodes: {
    dragon: {
      scale: [
        [0, 0],
        [0.35, 0.74, ease.backOut],
      ],
    },
  },
};

/**
 * One index gives the card its name, its place and the string sent to sendQuery, so the three
 * can't drift apart. The flip moves "body" and not the button, whose click area keeps its size
 * meanwhile.
 */
const Card = ({ index }: { index: number }) => (
  <button
    name={`card${index}`}
    size={[96, 102]}
    at={CARDS[index]}
    onClick={call(Activity447CollectLottery, 'sendQuery', String(index))}
  >
    <Activity447CardItem
      p_card="face"
      p_cardSpfAry={[`${look}/party/cardBack`, `${look}/party/cardFace`]}
      p_award="award"
      p_fu="found"
      flip="."
    />
    <Animation clips={[FLIP]} />
    <node name="body">
      <sprite name="face" spriteFrame={`${look}/party/cardBack`} />
      <AwardCell side={70} />
      <node name="found" active={false}>
        <Animation clips={[APPEAR]} playOnLoad />
        <Glow color="#ffb400" size={[110, 110]} />
        <sprite name="dragon" spriteFrame={`${look}/party/dragon-huanglong`} scale={0.74} />
      </node>
    </node>
  </button>
);

/**
 * Each dragon has a dim copy at opacity 170 and, over it, a brighter one with a halo inside
 * "light", which starts at opacity 0.
 */
export default (
  <node name="447CollectLottery">
    <Activity447CollectLottery
      p_node="pool"
      p_spf={[`${look}/party/plain`, `${look}/party/special`]}
      p_useNode="stock"
      p_costNodes="price"
      p_finalAward="setPrize"
      p_listContent={CARDS.map((_, index) => `card${index}`)}
      p_leftDragon={DRAGONS.map(name => `${name}/light`)}
      p_lightNode="wish"
    />
    <PlayScene scene="hall">
      {DRAGONS.map((name, index) => (
        <node name={name} at={[-432, 152 - index * 112]} scale={0.86}>
          <sprite spriteFrame={`${look}/party/dragon-${name}`} opacity={170} />
          <node name="light" opacity={0}>
            <sprite spriteFrame={`${look}/party/halo`} scale={0.8} />
            <sprite spriteFrame={`${look}/party/dragon-${name}`} scale={1.1} />
          </node>
        </node>
      ))}
      {CARDS.map((_, index) => (
        <Card index={index} />
      ))}
      <Toast size={[300, 400]} at={[420, 8]} />
      <Outlined text="集龙奖池" fontSize={26} color="#ffe680" at={[420, 190]} />
      <node name="pool">
        {POOL.map((place, index) => (
          <AwardCell name={`prize${index}`} side={80} at={place}>
            <sprite name="select" spriteFrame="widgets/highlight" size={[104, 104]} opacity={0} />
          </AwardCell>
        ))}
      </node>
      <Outlined text="集齐四龙另赠幸运豆" fontSize={20} at={[420, -128]} />
      <Outlined name="setPrize" fontSize={32} color="#ffe680" at={[420, -162]} />
      <Toast size={[420, 48]} at={[-70, -262]}>
        <Outlined text="翻开福牌寻找神龙，每次消耗" fontSize={20} at={[-56, 0]} />
        <Purse name="price" width={96} at={[144, 0]} />
      </Toast>
      <node name="wish" active={false}>
        <MotionStreak spriteFrame="theme/sparkle" />
        <sprite spriteFrame={`${look}/party/wish`} />
      </node>
    </PlayScene>
  </node>
);
