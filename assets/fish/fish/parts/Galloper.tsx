import { HitGlow } from '@game/client/handle/Game/fish/looks/HitGlow';
import { Liveliness } from '@game/client/handle/Game/fish/looks/Liveliness';
import { bodyNameOf, FISH_PICTURES } from '@game/common/fish/prefabs';
import { type Clip, type Curves, ease } from '@game/engine';
import {
  BEAST_PLACE,
  BEAST_SIZE,
  type BeastPart,
  beastPictureOf,
  hungAt,
  type Joint,
  JOINTS,
  partGlowOf,
} from '../living';

const STRIDE_SECONDS = 0.62;
/** Their names, from the back to the front. */
export const LIMBS: (Joint | 'trunk')[] = ['tail', 'farHind', 'farFore', 'trunk', 'nearHind', 'nearFore', 'head'];
const MIDDLE = { at: [0, 0], anchor: [0.5, 0.5] } as const;

/** Where a joint lies in the drawing. */
function placeOf(joint: Joint): [x: number, y: number] {
  const [x, y] = JOINTS[joint];
  const [dx, dy, scale] = BEAST_PLACE;
  return [dx + x * scale, dy + y * scale];
}

/** The moving parts of a beast, for its body's node. */
export function Galloper({ kind, length }: { kind: number; length: number }) {
  const picture = (part: BeastPart) => FISH_PICTURES + beastPictureOf(kind, part);
  return (
    <>
      <Liveliness lids="head/asleep" />
      {LIMBS.map(part => {
        const { at, anchor } = part === 'trunk' ? MIDDLE : hungAt(placeOf(part), BEAST_SIZE, length);
        return (
          <sprite name={part} spriteFrame={picture(part)} at={at} anchor={anchor}>
            <HitGlow picture={partGlowOf(picture(part))} />
            {part === 'head' && <sprite name="asleep" spriteFrame={picture('asleep')} anchor={anchor} active={false} />}
          </sprite>
        );
      })}
    </>
  );
}

/** Its legs stretch at the height of each leap and gather under it when it lands. */
export function gallop(kind: number): Clip {
  const body = bodyNameOf(kind);
  const legs = Object.entries(JOINTS).map(([joint, [, , stretched, gathered]]): [string, Curves] => [
    `${body}/${joint}`,
    { angle: [-stretched, -gathered, -stretched] },
  ]);
  return {
    name: 'gallop',
    seconds: STRIDE_SECONDS,
    loop: true,
    easing: ease.sineInOut,
    nodes: {
      ...Object.fromEntries(legs),
      [`${body}/head`]: { angle: [3, -4, 3] },
      [body]: { y: [7, -5, 7], angle: [4, -4, 4] },
    },
  };
}
