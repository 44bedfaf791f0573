/*
 * Runs the card draw: the prizes lie face up, turn over, are shuffled in the middle and return to
 * their places for the player to pick one. Draw receives the cards by path, the empty slots of
 * openNode, and the two prefabs for the picked card and the others. The prompts and every card
 * have their own clip, all started on load and timed from the same constants, so they stay in step
 * only while those are shared.
 */
import { colors, Rich, Title, Toast } from '@game/assets/theme';
import {
  PrizePoolOpenAwardScript as Draw,
  SHUFFLE_SECONDS,
} from '@game/client/handle/Game/prizePool/PrizePoolOpenAwardScript';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { CARD_COUNT } from '@game/common/data/prizePool';
import { Animation, call, type Clip, type Curve, ease, type Pair } from '@game/engine';
import { CARD_SIZE, CardSides, otherCard, turn, wonCard } from './parts/cards';

const CARDS = Array.from({ length: CARD_COUNT }, (_, card) => card);
const TURN_AT = 1.5;
/**
 * The turn that begins at TURN_AT takes two half turns of 0.15 s and ends at 1.8, so the cards are
 * face down before they gather.
 */
const GATHER_AT = 1.9;
/**
 * Two rows of three: card 0 is at [-190, 84] and card 4 at [0, -142]. The slots of openNode use it
 * too, so a slot lies exactly where its card lay.
 */
const placeOf = (card: number): Pair => [((card % 3) - 1) * 190, card < 3 ? 84 : -142];
const pathsOf = (name: string, below = '') => CARDS.map(card => `${name}${card}${below}`);

/** A card's way to the middle of the table and back. */
const gathered = (home: number, middle: number): Curve => [
  [GATHER_AT, home],
  [2.25, middle, ease.quadIn],
  [2.55, middle],
  [SHUFFLE_SECONDS, home, ease.backOut],
];

function shuffle(card: number): Clip {
  const [x, y] = placeOf(card);
  // turn returns the leaving side first. Here that is the face, the reverse of the order in
  // parts/cards.tsx, where the back leaves.
  const [face, back] = turn(TURN_AT);
  // Each card swings one way and then the other while the pile is in the middle: card 0 to -22.5
  // and then 22.5, card 5 the opposite.
  const angle: Curve = [
    [2.2, 0],
    [2.35, (card - 2.5) * 9],
    [2.5, (2.5 - card) * 9],
    [2.7, 0],
  ];
  return {
    name: 'shuffle',
    seconds: SHUFFLE_SECONDS,
    nodes: { face, back, '.': { x: gathered(x, 0), y: gathered(y, -30), angle } },
  };
}

const PROMPTS: Clip = {
  name: 'prompts',
  seconds: SHUFFLE_SECONDS,
  nodes: {
    look: {
      opacity: [
        [TURN_AT, 255],
        [TURN_AT + 0.3, 0],
      ],
    },
    pick: {
      opacity: [
        [SHUFFLE_SECONDS - 0.3, 0],
        [SHUFFLE_SECONDS, 255],
      ],
    },
  },
  events: [
    [0, 'playEffect', 'fish/game/prizePool/deal'],
    [TURN_AT, 'playEffect', 'fish/game/prizePool/turn'],
    [GATHER_AT, 'playEffect', 'fish/game/prizePool/shuffle'],
  ],
};

const HEADING = { fontSize: 42, at: [0, 252] } as const;

export default (
  <node name="prizePoolAward">
    <Draw
      btnArray={pathsOf('card')}
      iconSpArray={pathsOf('card', '/face/icon')}
      cntLabArray={pathsOf('card', '/face/cntLab')}
      openNodeArr={pathsOf('slot')}
      selectPre={wonCard}
      notSelectPre={otherCard}
    />
    <node name="showNode">
      <Animation clips={[PROMPTS]} playOnLoad />
      <ClipSound />
      <Title name="look" text="大奖就在其中" {...HEADING} />
      <Title name="pick" text="请翻开一张牌" opacity={0} {...HEADING} />
      {CARDS.map(card => (
        <button
          name={`card${card}`}
          size={CARD_SIZE}
          at={placeOf(card)}
          autoGrey={false}
          onClick={call(Draw, 'onClickPai', `${card}`)}
        >
          <Animation clips={[shuffle(card)]} playOnLoad />
          <CardSides tone="blue" />
        </button>
      ))}
      <Toast size={[640, 52]} at={[0, -280]} active={false}>
        <Rich name="tipsLab" color={colors.white} size={[600, 44]} />
      </Toast>
    </node>
    <node name="openNode" active={false}>
      <Title text="恭喜获得" {...HEADING} />
      {CARDS.map(card => (
        <node name={`slot${card}`} at={placeOf(card)} />
      ))}
    </node>
  </node>
);
