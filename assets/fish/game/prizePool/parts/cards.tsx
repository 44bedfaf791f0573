import { Card, Icon, Outlined, Rays, type ToneName } from '@game/assets/theme';
import { PrizePoolAwardItemScript } from '@game/client/handle/Game/prizePool/PrizePoolAwardItemScript';
import { Animation, type Clip, type Curves, ease } from '@game/engine';

export const CARD_SIZE = [150, 200] as const;
const HALF_TURN = 0.15;

/** "back" and "face", of which a clip shows one. */
export const CardSides = ({ tone }: { tone: ToneName }) => (
  <>
    <sprite name="back" spriteFrame="fish/game/prizePool/res/back" />
    <Card name="face" tone={tone} size={CARD_SIZE}>
      <Rays size={[150, 150]} color="#ffffff" opacity={140} at={[0, 22]} />
      <Icon side={96} at={[0, 22]} />
      <Outlined name="cntLab" fontSize={28} size={[130, 36]} at={[0, -62]} />
    </Card>
  </>
);

/** The curves of the side that turns away at that second, and of the side that comes. */
export const turn = (second: number): [away: Curves, here: Curves] => [
  {
    scaleX: [
      [second, 1],
      [second + HALF_TURN, 0],
    ],
  },
  {
    scaleX: [
      [0, 0],
      [second + HALF_TURN, 0],
      [second + 2 * HALF_TURN, 1],
    ],
  },
];

function revealedCard(name: string, tone: ToneName, second: number, more: Clip['nodes']) {
  const [back, face] = turn(second);
  return (
    <node name={name}>
      <PrizePoolAwardItemScript iconSp="icon" />
      <Animation clips={[{ name: 'reveal', seconds: 1.6, nodes: { back, face, ...more } }]} playOnLoad />
      <Rays name="halo" size={[460, 460]} scale={0} />
      <CardSides tone={tone} />
    </node>
  );
}

export const wonCard = revealedCard('choujiang_open_selected', 'gold', 0.05, {
  '.': {
    scale: [
      [0.2, 1],
      [0.55, 1.22, ease.backOut],
    ],
  },
  halo: {
    scale: [
      [0.2, 0],
      [0.7, 1, ease.quadOut],
    ],
  },
});

/** The cards that were not picked, which turn once the prize has been seen. */
export const otherCard = revealedCard('choujiang_open_1', 'blue', 0.9, {
  '.': {
    opacity: [
      [1.2, 255],
      [1.6, 215],
    ],
  },
});
