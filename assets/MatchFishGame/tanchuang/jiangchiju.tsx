/*
 * Opens a jackpot race by showing the pool's total and a row of five cards for the drawn figures.
 * INTRODUCE times the board, the two captions and the callbacks, while FLIP keeps a second row of
 * cards spinning over the still ones. The view is given the node names for both rows and the two
 * signs.
 */
import { Card, colors, Digits, Outlined, Rays, Text } from '@game/assets/theme';
import { MatchFishAwardPoolAnimView } from '@game/client/handle/fishRace/results/MatchFishAwardPoolAnimView';
import { range } from '@game/common/range';
import { Animation, type Clip, ease, Label } from '@game/engine';
import { RES } from '../parts/racers';

/** The lowest digit first. */
const PLACES = range(0, 4).map(power => [168 - 84 * power, -62] as const);
/**
 * Seconds at which the callbacks fire. The caption changes two seconds after the first, at 3.2,
 * and so before the second one at 4.
 */
const [RATE_AT, AMOUNT_AT] = [1.2, 4];

const INTRODUCE: Clip = {
  name: 'introduce',
  seconds: 5.6,
  nodes: {
    board: {
      scale: [
        [0, 0],
        [0.4, 1, ease.backOut],
      ],
    },
    'board/rate': {
      active: [
        [0, 1],
        [RATE_AT + 2, 0],
      ],
    },
    'board/amount': {
      active: [
        [0, 0],
        [RATE_AT + 2, 1],
      ],
    },
  },
  events: [
    [RATE_AT, 'firstCallBack'],
    [AMOUNT_AT, 'towCallBack'],
  ],
};

/**
 * A whole number, so that each card is as tall at the end of the loop as at its start.
 */
const FLIPS = 5;
const FLIP: Clip = {
  name: 'flip',
  seconds: 0.8,
  loop: true,
  // Children are taken in order as places, so the cards must stay the only children of "flip",
  // lowest digit first.
  drive: ({ children }, share) =>
    children.forEach((card, place) => {
      // A card is flat whenever turns is whole, and that is when its digit changes, out of sight.
      // Place 1 halfway through has 2.5 + 0.3 = 2.8 turns: a height of about 0.59 and the digit (2
      // * 7 + 3) % 10 = 7.
      const turns = share * FLIPS + place * 0.3;
      card.scaleY = Math.abs(Math.sin(Math.PI * turns));
      card.get('digit', Label).string = `${(Math.floor(turns) * 7 + place * 3) % 10}`;
    }),
};

/**
 * Without a place it is the visible digit in the middle of a spinning card. With one it stands on
 * the board and starts hidden, which lets num0, the percent sign and 万 share the rightmost card.
 */
const Figure = ({ name, text = '0', place }: { name: string; text?: string; place?: number }) => (
  <Text
    name={name}
    text={text}
    fontSize={68}
    color={colors.bad}
    at={place === undefined ? [0, 3] : [PLACES[place][0], PLACES[place][1] + 3]}
    active={place === undefined}
  />
);

export default (
  <node name="jiangchiju">
    <MatchFishAwardPoolAnimView
      p_poolScore="total"
      p_numAry={PLACES.map((_, place) => `num${place}`)}
      p_perMark="percent"
      p_wMakr="tenThousands"
      p_actionFlip="flip"
    />
    <Animation clips={[INTRODUCE]} />
    <Card name="board" tone="red" size={[540, 300]} at={[0, -20]}>
      <Rays size={[420, 420]} at={[0, 150]} />
      <sprite spriteFrame={`${RES}/UI/jackpotRace`} at={[0, 150]} />
      <sprite spriteFrame={`${RES}/UI/purse`} at={[-130, 72]} />
      <Digits name="total" tone="gold" fontSize={56} at={[24, 70]} />
      <Outlined name="rate" text="本局开出奖池的" at={[0, 14]} />
      <Outlined name="amount" text="猜中冠军即可瓜分" at={[0, 14]} active={false} />
      {PLACES.map((at, place) => (
        <>
          <sprite spriteFrame={`${RES}/UI/card`} at={at} />
          <Figure name={`num${place}`} place={place} />
        </>
      ))}
      <Figure name="percent" text="%" place={0} />
      <Figure name="tenThousands" text="万" place={0} />
      <node name="flip">
        <Animation clips={[FLIP]} playOnLoad />
        {PLACES.map(at => (
          <sprite spriteFrame={`${RES}/UI/card`} at={at}>
            <Figure name="digit" />
          </sprite>
        ))}
      </node>
    </Card>
  </node>
);
