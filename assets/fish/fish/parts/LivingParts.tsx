/*
 * Hangs the small moving parts of a body as sprites named after `LivingPart`, and hands those
 * names to `Liveliness`, which therefore has to sit beside them. Places come from `LIVES`, scaled
 * from the drawing to the fish's length.
 */
import { HitGlow } from '@game/client/handle/Game/fish/looks/HitGlow';
import { Liveliness } from '@game/client/handle/Game/fish/looks/Liveliness';
import { FISH_PICTURES } from '@game/common/fish/prefabs';
import { hungAt, LIVES, type LivingPart, livingPictureOf, partGlowOf } from '../living';

/** The lids, the jaws and the fin of a kind that has any, for its body's node. */
export function LivingParts({ kind, length }: { kind: number; length: number }) {
  const life = LIVES[kind];
  if (!life) return null;
  // Only the middle of a box is used; its width and height are dropped. Lids and jaws start
  // hidden, the paddle shown. For kind 14 at a length of 150, the shoulder [16, 13] lands at [16,
  // -13], as 150 * 1.04 / 156 is 1.
  const part = (name: LivingPart, [x, y]: readonly number[]) => {
    const picture = FISH_PICTURES + livingPictureOf(kind, name);
    return (
      <sprite name={name} spriteFrame={picture} {...hungAt([x, y], life.drawn, length)} active={name === 'paddle'}>
        {name !== 'lids' && <HitGlow picture={partGlowOf(picture)} />}
      </sprite>
    );
  };
  return (
    <>
      <Liveliness lids="lids" {...(life.jaws && { jaws: 'jaws' })} {...(life.shoulder && { paddle: 'paddle' })} />
      {part('lids', life.lids)}
      {life.jaws && part('jaws', life.jaws)}
      {life.shoulder && part('paddle', life.shoulder)}
    </>
  );
}
