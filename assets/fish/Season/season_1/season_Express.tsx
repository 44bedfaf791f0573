/*
 * Lays out the escort of carts from city to city, with the map above and a column for each cart
 * below. Positions on the map come from CITIES and the columns from CARTS, so roads, flags,
 * driving clips, cards, boxes and packs are generated from these two lists. SeasonEscortCargo gets
 * the names of the layers as props, along with the cart template, which carries a clip for each
 * leg. The rules lie hidden over everything.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { Board } from '@game/assets/fish/game/roomPlay/parts/frames';
import {
  BACKDROP_SIZE,
  CloseButton,
  Icon,
  Outlined,
  Paragraph,
  Rich,
  SignButton,
  Text,
  TextButton,
} from '@game/assets/theme';
import { CostButton, PackCoupon } from '@game/assets/widgets/parts/buy';
import { SeasonEscortCargo } from '@game/client/handle/Season/season_1/SeasonEscortCargo';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { Animation, call, type Clip, ease, type Pair, Skeleton } from '@game/engine';
import { CARTS, CITIES, look } from './escort/parts/look';

/**
 * Of a cart's card at the bottom; the columns are 274 apart, which leaves a gap of 12 between
 * cards.
 */
const CARD: Pair = [262, 292];
/** Of the wheel, from the middle of its cart's picture. */
const WHEEL_AT: Pair = [-64, -52];
/**
 * Centres four columns on the screen: indexes 0 to 3 give x -411, -137, 137 and 411. With another
 * number of carts the 1.5 would have to change.
 */
const columnAt = (index: number, y: number): Pair => [(index - 1.5) * 274, y];
/**
 * The same for each leg, so a cart drives faster over a longer one.
 */
const LEG_SECONDS = 1.4;
/**
 * Plain points in driving order; entry i and entry i + 1 are the ends of a leg.
 */
const cities = CITIES.map(({ at: [x, y] }) => ({ x, y }));
/** On the road, which runs below the gates. */
const starts = cities.map(({ x, y }) => ({ x, y: y - 34 }));

/** From one city to the next. */
const drive = (from: number): Clip => {
  // `from` counts from 1, so car1 runs from starts[0] to starts[1]. The last valid value is the
  // number of cities less one, as the last city has no leg after it.
  const [start, end] = [starts[from - 1], starts[from]];
  // The end of one clip is the start of the next, so the legs can be played in a row without a
  // jump. The wheel turns one and a half times, and the body rocks but ends at height 0 and angle
  // 0.
  return {
    name: `car${from}`,
    seconds: LEG_SECONDS,
    easing: ease.sineInOut,
    events: [[0, 'playEffect', `${look}/trot`]],
    nodes: {
      '.': { x: [start.x, end.x], y: [start.y, end.y] },
      wheel: { angle: [0, -540] },
      body: { y: [0, 3, 0, 3, 0, 3, 0], angle: [0, 2, 0, -2, 0, 2, 0] },
    },
  };
};

/**
 * The pictures are lifted by 60 inside "body" and not by moving "body" itself, because the clips
 * set its y to values near 0. The wheel gets the same lift, to y 8, but stays outside "body" so
 * that it turns without rocking. The template holds a picture for every skin, and none is hidden
 * here.
 */
const cart = (
  <node name="cart" scale={0.58}>
    <Skeleton />
    <ClipSound />
    <Animation clips={cities.slice(1).map((_, index) => drive(index + 1))} />
    <node name="body">
      {CARTS.map(({ skin }) => (
        <sprite name={`skin:${skin}`} spriteFrame={`${look}/cart-${skin}`} at={[0, 60]} />
      ))}
    </node>
    <sprite name="wheel" spriteFrame={`${look}/wheel`} at={[WHEEL_AT[0], WHEEL_AT[1] + 60]} />
  </node>
);

/** The way of each leg, which the pictures have lying flat and 200 long. */
const Leg = ({ index }: { index: number }) => {
  // Index 0 joins the first two cities and is called leg1, the same number as the clip car1 that
  // drives along it.
  const [from, to] = [cities[index], cities[index + 1]];
  // Both signs matter: they give the leg its direction and the middle between the cities.
  const [dx, dy] = [to.x - from.x, to.y - from.y];
  // The button has no click handler; its two pictures serve as states, and not being interactable
  // it shows legAhead. It lies 22 below the middle of the line between the cities. The angle is
  // turned from radians into degrees: 100 right and 100 up gives 45. The length is not adjusted,
  // so cities much further apart than the picture would leave gaps.
  return (
    <button
      name={`leg${index + 1}`}
      spriteFrame={`${look}/leg`}
      disabledSprite={`${look}/legAhead`}
      interactable={false}
      at={[from.x + dx / 2, from.y + dy / 2 - 22]}
      angle={(Math.atan2(dy, dx) * 180) / Math.PI}
    />
  );
};

/** A cart on its way, which is what a pack pays for. */
const Card = ({ index }: { index: number }) => {
  // The skin also picks the wayside picture, so a new cart needs one of each under the same name.
  const { name, skin } = CARTS[index];
  // The wheel uses WHEEL_AT without the lift of 60, since the cart's picture sits at the middle of
  // its node here. The paper leaves a margin of 9 on each side of the card.
  return (
    <Board look={look} size={CARD} at={columnAt(index, -160)}>
      <sprite name="paper" spriteFrame={`${look}/look/paper`} size={[CARD[0] - 18, CARD[1] - 18]} />
      <sprite name="wayside" spriteFrame={`${look}/wayside-${skin}`} at={[0, 59]} />
      <node name="cart" at={[4, 66]} scale={0.78}>
        <sprite spriteFrame={`${look}/cart-${skin}`} />
        <sprite spriteFrame={`${look}/wheel`} at={WHEEL_AT} />
      </node>
      <Outlined name="name" text={name} fontSize={24} size={[120, 30]} at={[56, 116]} />
    </Board>
  );
};

/**
 * Two buttons share one place: the first column shows buyBtnPlus and the others "cost". Over both
 * lies "btn", which is larger and has no picture, so it takes the clicks for either. The mask
 * comes after it, so once active its blocker keeps clicks from "btn" and the grey picture covers
 * the price.
 */
const Pack = ({ index }: { index: number }) => (
  <node name={`pack${index}`} at={columnAt(index, -170)}>
    <Icon picture="theme/coin" side={38} at={[-96, -35]} />
    <Text name="award" fontSize={28} color="#d2521b" size={[110, 36]} at={[-20, -35]} />
    <Rich name="left_times" fontSize={19} size={[150, 0]} at={[-38, -61]} />
    <CostButton name="buyBtnPlus" size={[190, 50]} at={[0, -102]} active={index === 0} />
    <TextButton name="cost" tone="gold" size={[190, 50]} at={[0, -102]} active={index > 0}>
      <PackCoupon name="cost_icon" side={38} at={[-42, 3]} />
      <Text name="price" fontSize={28} size={[90, 40]} at={[24, 3]} />
    </TextButton>
    <button name="btn" size={[200, 64]} at={[0, -102]} />
    <node name="mask" at={[0, -102]} active={false}>
      <blocker size={[220, 74]} />
      <sprite spriteFrame="theme/button-grey" size={[194, 54]} />
      <Outlined text="已抵达" fontSize={24} at={[0, 3]} />
    </node>
  </node>
);

/**
 * The closed box is "img"; the glow and the open box are together in "icon" and start hidden.
 * Unlike the mask of a pack, this one is a mere tick without a blocker, so it does not keep clicks
 * from the box.
 */
const Box = ({ index }: { index: number }) => (
  <node name={`box${index}`} at={columnAt(index, -212)}>
    <button name="state" size={[100, 90]} scale={0.8} at={[78, 0]}>
      <sprite name="img" spriteFrame={`${look}/box`} />
      <node name="icon" active={false}>
        <sprite spriteFrame="theme/glow" size={[130, 130]} color="#ffe680" />
        <sprite spriteFrame={`${look}/openBox`} />
      </node>
    </button>
    <Outlined name="progress" fontSize={20} color="#ffe680" size={[90, 26]} at={[24, 45]} />
    <node name="mask" at={[78, 0]} active={false}>
      <sprite spriteFrame="theme/tick" size={[46, 46]} />
    </node>
  </node>
);

/**
 * The order of the children is the order of drawing: the driving carts come after the roads,
 * cities and flags, and the mask and the rules come last to cover the page. Each city has a flag
 * for every skin, hidden at the start and spread 25 apart. The flag groups all have the name
 * "city", so they are told apart by their position in CITIES. The nodes under "starts" are empty
 * and mark places on the road.
 */
export default (
  <blocker name="escort" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
    <SeasonEscortCargo
      cargoBoxNode="boxes"
      giftNode="packs"
      siteNode="sites"
      flagNode="flags"
      lineNode="legs"
      pointNode="points"
      siteImgArray={CITIES.map((_, index) => `${look}/site${index}`)}
      ruleMask="rule/catcher"
      ruleBox="rule/panel"
      car={cart}
      siteBegin="starts"
      carLayer="carts"
    />
    <Icon name="title" picture={`${look}/look/title`} size={[380, 84]} at={[0, 272]} />
    <node name="legs">
      {cities.slice(1).map((_, index) => (
        <Leg index={index} />
      ))}
    </node>
    <node name="points">
      {cities.map(({ x, y }, index) => (
        <sprite name={`point${index}`} spriteFrame="theme/glow" color="#ffe680" size={[170, 120]} at={[x, y]} />
      ))}
    </node>
    {CITIES.map(({ at: [x, y] }, index) => (
      <node at={[x, y]}>
        <sprite spriteFrame={`${look}/${index === CITIES.length - 1 ? 'capital' : 'city'}`} scale={0.84} at={[0, 14]} />
        <sprite spriteFrame={`${look}/site${index}`} scale={0.86} at={[0, -34]} />
      </node>
    ))}
    <node name="flags">
      {cities.map(({ x, y }) => (
        <node name="city" at={[x, y + 74]}>
          {CARTS.map(({ skin }, index) => (
            <sprite name={skin} spriteFrame={`${look}/flag-${skin}`} at={[(index - 1.5) * 25, 0]} active={false} />
          ))}
        </node>
      ))}
    </node>
    <node name="starts">
      {starts.map(({ x, y }) => (
        <node at={[x, y]} />
      ))}
    </node>
    <node name="carts" />
    {CARTS.map((_, index) => (
      <Card index={index} />
    ))}
    <node name="sites">
      {CARTS.map((_, index) => (
        <node name="cart" at={columnAt(index, -167)}>
          <sprite name="site" spriteFrame={`${look}/site0`} scale={0.8} at={[-50, 0]} />
        </node>
      ))}
    </node>
    <node name="boxes">
      {CARTS.map((_, index) => (
        <Box index={index} />
      ))}
    </node>
    <node name="packs">
      {CARTS.map((_, index) => (
        <Pack index={index} />
      ))}
    </node>
    <SignButton sign="help" at={[436, 272]} onClick={call(SeasonEscortCargo, 'clickRuleCb')} />
    <CloseButton at={[520, 272]} onClick={call(SeasonEscortCargo, 'clickCloseCb')} />
    <node name="mask" active={false}>
      <blocker size={BACKDROP_SIZE} />
    </node>
    <node name="rule" active={false}>
      <blocker name="catcher" spriteFrame="theme/white" color="#000000" opacity={130} size={BACKDROP_SIZE} />
      <EventPanel look={look} title="押镖规则" size={[700, 420]}>
        <Paragraph
          text={[
            '1. 四辆镖车每日从青州出发，前往汴京。',
            '2. 购买镖车的礼包，镖车即前进1至2站；神秘镖车使用押镖令托运。',
            '3. 镖车抵达汴京后，可领取到站大礼，未领取的奖励次日通过邮件发放。',
            '4. 押镖令由第一赛季渔场的鱼掉落，礼包中也有附赠。',
          ].join('\n')}
          fontSize={22}
          lineHeight={36}
          align="left"
          size={[600, 0]}
        />
      </EventPanel>
    </node>
  </blocker>
);
