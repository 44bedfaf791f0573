import { ROOM_HEIGHT, ROOM_WIDTH } from '@game/common/fish/curve';
import { Direction } from '@game/common/fish/formations';
import { buildProto, type GameServerArrayFish, type GameServerFishArrayInfo } from '@game/common/proto';
import type { Dice } from '../core/Dice';

type Member = Partial<GameServerArrayFish> & { fishType: number };
type Group = Partial<Omit<GameServerFishArrayInfo, 'fishArray'>> & { fishArray: Member[] };

/** Fish that enter together in a pattern. */
export interface Formation {
  groups: Group[];
  /** How long it takes until the last fish has left. */
  seconds: number;
}

const { FishArrayType } = buildProto;
const CENTRE = { x: ROOM_WIDTH / 2, y: ROOM_HEIGHT / 2 };

const repeat = <T>(count: number, make: (i: number) => T): T[] => Array.from({ length: count }, (_, i) => make(i));
const at = (fishType: number, x: number, y: number): Member => ({
  fishType,
  fishX: Math.round(x),
  fishY: Math.round(y),
});
const paced = (fishspeed: number, members: Member[]) => members.map(member => ({ ...member, fishspeed }));

function oval(fishType: number, count: number, x: number, width: number, height: number): Member[] {
  return repeat(count, i => {
    const angle = (2 * Math.PI * i) / count;
    return at(fishType, x + width * Math.cos(angle), CENTRE.y + height * Math.sin(angle));
  });
}

/** Two giants, each inside two rings of guards, pass each other. */
function parade(dice: Dice): Formation {
  const convoy = (fishDirection: number, x: number, guards: number[]): Group => ({
    fishArrayType: FishArrayType.FISHARRAYTYPETWO,
    fishDirection,
    fishArray: paced(75, [
      at(dice.pick([19, 21, 24, 74, 75]), x, CENTRE.y),
      ...oval(guards[0], 16, x, 260, 165),
      ...oval(guards[1], 28, x, 340, 245),
    ]),
  });
  return {
    groups: [convoy(Direction.RIGHT, -500, [5, 1]), convoy(Direction.LEFT, ROOM_WIDTH + 500, [3, 2])],
    seconds: 32,
  };
}

/** Ring after ring bursts from the middle, three seconds apart. */
function fireworks(): Formation {
  const groups = [1, 2, 3, 4, 5, 7, 9, 12].map(fishType => ({
    fishArrayType: FishArrayType.FISHARRAYTYPETHREE,
    fishArray: paced(
      100,
      repeat(fishType < 6 ? 24 : 12, () => ({ fishType })),
    ),
  }));
  return { groups, seconds: 3 * groups.length + 8 };
}

/** Three circles turn about a bomb. Clients let a higher kind turn further, so it gets a smaller circle. */
function carousel(): Formation {
  const circle = (fishType: number, count: number, radius: number, speed: number) =>
    paced(
      speed,
      repeat(count, i => ({ fishType, radius, circleX: CENTRE.x, circleY: CENTRE.y, fishAngle: (360 * i) / count })),
    );
  const bomb = paced(110, [at(28, CENTRE.x, CENTRE.y - 100)]);
  const fishArray = [...circle(1, 30, 290, 45), ...circle(3, 20, 230, 62), ...circle(5, 12, 165, 62), ...bomb];
  return { groups: [{ fishArrayType: FishArrayType.FISHARRAYTYPEFORE, fishArray }], seconds: 42 };
}

/** Two hedges of small fish line an avenue for the big ones, then change sides. */
function avenue(): Formation {
  const group = (fishDirection: number, fishArray: Member[]) => ({
    fishArrayType: FishArrayType.FISHARRAYTYPESENVEN,
    fishDirection,
    fishArray,
  });
  const hedge = (fishType: number) =>
    paced(
      110,
      repeat(22, i => at(fishType, 43 + 50 * i, 0)),
    );
  const procession = (kinds: number[], start: number, step: number, y: number) =>
    paced(
      85,
      kinds.map((kind, i) => at(kind, start + step * i, y)),
    );
  return {
    groups: [
      group(Direction.DOWN, hedge(2)),
      group(Direction.UP, hedge(1)),
      group(Direction.RIGHT, procession([15, 16, 18, 19, 21], -250, -340, 400)),
      group(Direction.LEFT, procession([12, 27, 72, 74, 24], ROOM_WIDTH + 250, 340, 250)),
    ],
    seconds: 48,
  };
}

/** The formations that open a new scene. */
export const SCENE_FORMATIONS: readonly ((dice: Dice) => Formation)[] = [parade, fireworks, avenue, carousel];
