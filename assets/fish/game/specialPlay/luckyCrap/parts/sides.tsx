/** One side of the carps' table: its carp with a die, its desk and its stacks of coins. */
import { Digits, Outlined } from '@game/assets/theme';
import {
  _coinAnimList,
  _makerAnimList,
  _shookAnimList,
  luckyCarpScript,
} from '@game/client/handle/Game/miniGames/luckyCarp/luckyCarpScript';
import { luckyCarpShookAnimScirpt as Die } from '@game/client/handle/Game/miniGames/luckyCarp/luckyCarpShookAnimScirpt';
import { range } from '@game/common/range';
import { Animation, call, type Clip, ease, type Key, type Pair } from '@game/engine';
import { Bobbing, selfClip } from '../../parts/pieces';
import { ART } from './places';

/**
 * Way mirrors a position or a turn: -1 is left, 1 is right. The keys also form node names and
 * picture names such as leftDesk, so they can't be renamed here alone.
 */
const SIDES = {
  left: { way: -1, carp: 'redCarp', faces: [1, 2, 3], text: '1~3点', bet: call(luckyCarpScript, 'leftBetClick') },
  right: { way: 1, carp: 'blueCarp', faces: [4, 5, 6], text: '4~6点', bet: call(luckyCarpScript, 'rightBetClick') },
};
type Side = { side: keyof typeof SIDES };

export const MIDDLE: Pair = [0, 100];
export const PURSE: Pair = [0, -236];
/**
 * Above the table: winnings come from here and lost stakes go here.
 */
const BANK: Pair = [0, 230];
/**
 * x is the distance from the middle, multiplied by way. With a width of 400 a desk reaches from 26
 * to 426, so the two never meet.
 */
const DESK = { x: 226, y: -88, size: [400, 180] as Pair };
const FACES = range(1, 6);
/**
 * Seconds into the shake. The event, the end of the rolling faces and the start of the glow hang
 * on this one moment.
 */
const LANDS_AT = 1.5;

/** The carp juggles the die, then tosses it to the middle, each time higher and with more turns. */
const shake =
  (way: number) =>
  (name: string, i: number): Clip => {
    // Eight keys from 0 to 0.7 that swing to either side of a value: around 0 by 8 gives -8, 8, -8
    // and so on.
    const rattle = (around: number, by: number) => range(0, 7).map((n): Key => [n * 0.1, around + (n % 2 ? by : -by)]);
    // The die makes whole turns, so it lands upright: the third clip on the left ends at -1 * 360
    // * 3 = -1080. By the time the event fires it lies in the middle at scale 1.
    return {
      name,
      seconds: 2,
      easing: ease.sineInOut,
      events: [[LANDS_AT, 'touzi_num']],
      nodes: {
        carp: { angle: [...rattle(0, 8), [0.9, -way * (26 + 8 * i)], [1.4, 0]] },
        die: {
          active: [1],
          x: [...rattle(way * 150, 6), [LANDS_AT, 0]],
          y: [...rattle(0, 12), [1.05, 80 + 20 * i, ease.quadOut], [1.3, 0, ease.quadIn], [1.4, 22], [LANDS_AT, 0]],
          angle: [...rattle(0, 25), [LANDS_AT, way * 360 * (i + 1)]],
          scale: [
            [0.7, 0.6],
            [LANDS_AT, 1],
            [1.7, 1.3],
            [2, 1.15],
          ],
        },
        ...Object.fromEntries(
          FACES.map(face => {
            // Steps of 5 modulo 6 go through all the faces, with one showing at a time: clip 0
            // shows 1, 6, 5, 4, 3, 2, then 1 again. The last key hides them, leaving the face
            // sprite underneath in view.
            const turns = range(0, 14).map((n): Key => [n * 0.1, Number(((n * 5 + i) % 6) + 1 === face)]);
            return [`die/rolling${face}`, { active: [...turns, [LANDS_AT, 0]] }];
          }),
        ),
        'die/lit': {
          opacity: [
            [LANDS_AT, 0],
            [1.8, 255],
          ],
        },
      },
    };
  };

/**
 * The node sits in the middle, so a die at x 0 has landed. Bobbing is on the inner sprite, because
 * the shake clips already turn the carp node. Both picture lists run from face 1 to 6, so index 0
 * is face 1.
 */
export function Carp({ side }: Side) {
  const { way, carp } = SIDES[side];
  return (
    <node name={`${side}Carp`} at={MIDDLE}>
      <Die
        p_numSprite="face"
        p_numLightSprite="lit"
        p_numListSpriteFrame={FACES.map(face => `${ART}face${face}`)}
        p_numLightListSpriteFrame={FACES.map(face => `${ART}lit${face}`)}
      />
      <Animation clips={_shookAnimList.map(shake(way))} />
      <node name="carp" at={[way * 290, 8]}>
        <sprite spriteFrame={ART + carp} scale={0.92}>
          <Bobbing />
        </sprite>
      </node>
      <node name="die" active={false}>
        <sprite name="face" />
        {FACES.map(face => (
          <sprite name={`rolling${face}`} spriteFrame={`${ART}face${face}`} />
        ))}
        <sprite name="lit" opacity={0} />
      </node>
    </node>
  );
}

const LIGHTS = [
  selfClip('open', 1.2, { opacity: [0, 150, 0] }, true),
  selfClip('diban_win', 0.4, { opacity: [255, 90, 255] }, true),
];

/**
 * The light is 16 larger than the desk, 8 on each side, and stays unseen at opacity 0 until a clip
 * plays. The small dice stand at 14, 78 and 142, to the right of the text.
 */
export function Desk({ side }: Side) {
  const { way, faces, text, bet } = SIDES[side];
  const [width, height] = DESK.size;
  return (
    <button
      name={`${side}Desk`}
      spriteFrame={`${ART}${side}Desk`}
      size={DESK.size}
      at={[way * DESK.x, DESK.y]}
      onClick={bet}
    >
      <sprite name={`${side}Light`} spriteFrame={`${ART}deskLight`} size={[width + 16, height + 16]} opacity={0}>
        <Animation clips={LIGHTS} />
      </sprite>
      <Outlined text={text} fontSize={40} at={[-106, 46]} />
      {faces.map((face, i) => (
        <sprite spriteFrame={`${ART}face${face}`} scale={0.52} at={[14 + 64 * i, 46]} />
      ))}
      <sprite spriteFrame="theme/round" color="#04204a" opacity={70} size={[width - 44, 74]} at={[0, -32]} />
      <Digits name={`${side}Stake`} tone="gold" text="" fontSize={38} size={[160, 46]} at={[90, -32]} />
    </button>
  );
}

/** A stack is out of sight before it comes to the desk and after it has left. */
const slide = (name: string, from: Pair, to: Pair, opacity: number[]) =>
  selfClip(name, 0.55, { x: [from[0], to[0]], y: [from[1], to[1]], opacity });
const [COMING, GOING] = [
  [0, 255, 255, 255],
  [255, 255, 255, 0],
];

export function Stacks({ side }: Side) {
  // The shift isn't mirrored, so on both desks the coins lie left of the stake's digits: the
  // player's own at -266 or 186, the banker's at -354 or 98.
  const place = (shift: number): Pair => [SIDES[side].way * DESK.x + shift, DESK.y - 26];
  const [own, banker] = [place(-40), place(-128)];
  // Each path starts where the one before it ended: a bet goes from purse to desk, then back on a
  // win or up to the bank on a loss. The banker's stack comes down for a win and leaves for the
  // purse with get. The clip names are read from the script's lists, so the two sides agree.
  return (
    <>
      <sprite name={`${side}Bank`} spriteFrame={`${ART}stack`} opacity={0}>
        <Animation
          clips={[slide(_makerAnimList.win, BANK, banker, COMING), slide(_makerAnimList.get, banker, PURSE, GOING)]}
        />
      </sprite>
      <sprite name={`${side}Coins`} spriteFrame={`${ART}stack`} opacity={0}>
        <Animation
          clips={[
            slide(_coinAnimList.bet, PURSE, own, COMING),
            slide(_coinAnimList.win, own, PURSE, GOING),
            slide(_coinAnimList.lose, own, BANK, GOING),
          ]}
        />
      </sprite>
    </>
  );
}
