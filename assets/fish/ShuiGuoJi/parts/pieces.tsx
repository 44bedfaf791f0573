import type { SpriteProps } from '@game/assets/theme/decoration';
import { pictureFont } from '@game/assets/theme/fonts';
import { PAY_LINES, REELS } from '@game/common/data/fruitSlot';
import type { NodeProps, Pair } from '@game/engine';
import { CELL, RES } from './measures';

const LINE_COLOURS = [
  '#ff3d5e',
  '#ff9a1c',
  '#2fc24a',
  '#2f9cff',
  '#b85cff',
  '#ff5ac8',
  '#14c8b4',
  '#f0c000',
  '#6a6aff',
];

/** Where a cell lies from the middle of the window. */
export const placeOfCell = (cell: number): Pair => [
  (((cell - 1) % REELS) - 2) * CELL[0],
  (1 - Math.floor((cell - 1) / REELS)) * CELL[1],
];

/** The course of a pay line over the window. */
export function PayLine({ index, thickness = 12, ...props }: NodeProps & { index: number; thickness?: number }) {
  const places = PAY_LINES[index].map(placeOfCell);
  const course: Pair[] = [[places[0][0] - 66, places[0][1]], ...places, [places[4][0] + 66, places[4][1]]];
  return (
    <node name={`gui-lfj-line-${index + 1}`} {...props}>
      {course.slice(1).map(([x, y], step) => {
        const [fromX, fromY] = course[step];
        return (
          <sprite
            spriteFrame={`${RES}/beam`}
            color={LINE_COLOURS[index]}
            size={[Math.hypot(x - fromX, y - fromY) + 10, thickness]}
            at={[(x + fromX) / 2, (y + fromY) / 2]}
            angle={(Math.atan2(y - fromY, x - fromX) * 180) / Math.PI}
          />
        );
      })}
    </node>
  );
}

export const Bulbs = ({ picture, places, ...props }: NodeProps & { picture: string; places: Pair[] }) => (
  <node {...props}>
    {places.map(at => (
      <sprite spriteFrame={`${RES}/${picture}`} at={at} />
    ))}
  </node>
);

export const everyOther = (places: Pair[], from: number) => places.filter((_, index) => index % 2 === from);

/** For what a number of equal symbols pays. Without a word after the count, "5 80倍" would read as 580. */
export const IN_A_ROW = pictureFont({ ' ': '连  ' });

/** Red lacquer with a golden rim, and a dark hollow in it. */
export const Board = (props: SpriteProps) => <sprite name="board" spriteFrame={`${RES}/board`} {...props} />;
export const Hollow = (props: SpriteProps) => <sprite name="hollow" spriteFrame={`${RES}/hollow`} {...props} />;
