/*
 * Lays out three gift packs side by side next to a figure. The view receives just the root names
 * `pack0` to `pack2`, so the labels and buttons of a card have to be found by their names inside
 * it. Closing is the one click bound in this layout.
 */
import {
  BACKDROP_SIZE,
  buttonSizes,
  Caption,
  CloseButton,
  Digits,
  Icon,
  Outlined,
  Rich,
  Row,
  typeSizes,
} from '@game/assets/theme';
import { AwardCell, AwardRow } from '@game/assets/widgets/parts/awards';
import { Activity451MainView } from '@game/client/handle/layerScript/Activity/451/Activity451MainView';
import { call, type Pair } from '@game/engine';
import { Figure } from '../kit/parts/frames';
import { look } from './parts/look';

/**
 * Sets the number of cards as well as their titles; the positions below are worked out for three.
 */
const TITLES = ['启蒙礼包', '进阶礼包', '精英礼包'];
/**
 * Three cards with two gaps of 14 take 772, so the frame of 812 leaves 20 at either end.
 */
const CARD: Pair = [248, 430];
/**
 * Distance between card centres: -130, 132 and 394. The middle one matches the centre of the
 * frame, so a new pitch needs a new starting x too.
 */
const PITCH = 262;

/**
 * `ly` occurs three times in a card, directly below it, in `tips` and in `getBtn`, and `lb` twice,
 * so a name alone is ambiguous and must be looked up from its parent.
 */
const Pack = ({ title, index }: { title: string; index: number }) => (
  <Row name={`pack${index}`} size={CARD} at={[-130 + index * PITCH, -42]}>
    <sprite spriteFrame={`${look}/look/band`} size={[CARD[0] - 12, 56]} at={[0, 180]} />
    <Outlined text={title} fontSize={30} color="#ffe680" at={[0, 182]} />
    <node name="ly" at={[0, 118]}>
      <Icon picture="theme/coin" side={52} at={[-74, 0]} />
      <Digits name="daoshou" tone="gold" fontSize={36} at={[24, 0]} />
    </node>
    <node name="awardLy" at={[0, 14]}>
      <node name="l1" at={[-66, 6]}>
        <AwardCell icon="fish/common1/exp" side={92} />
      </node>
      <AwardRow name="l2" count={2} side={58} gap={6} at={[52, 6]} />
    </node>
    <node name="tips" at={[0, -92]}>
      <node name="ly">
        <Rich name="lb" font="font/display" fontSize={26} />
      </node>
    </node>
    <button name="getBtn" spriteFrame="theme/button-gold" size={buttonSizes.medium} at={[0, -160]}>
      <node name="ly" at={[0, 3]}>
        <Caption name="lb" tone="gold" fontSize={typeSizes.button} />
      </node>
      <Icon name="ygm" picture="theme/tick" side={48} at={[78, 16]} active={false} />
    </button>
  </Row>
);

export default (
  <node name="451Main">
    <Activity451MainView p_nodeAry={TITLES.map((_, index) => `pack${index}`)} />
    <blocker spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE} />
    <sprite spriteFrame={`${look}/look/frame`} size={[812, 480]} at={[132, -42]} />
    <Figure look={look} scale={0.92} at={[-420, -60]} />
    {TITLES.map((title, index) => (
      <Pack title={title} index={index} />
    ))}
    <Icon picture={`${look}/look/title`} size={[560, 96]} at={[0, 258]} />
    <CloseButton at={[524, 272]} onClick={call(Activity451MainView, 'onClose')} />
  </node>
);
