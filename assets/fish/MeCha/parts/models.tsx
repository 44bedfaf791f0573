/*
 * Builds the models of the mechas and monsters. A mecha's clip names and attack timing come from
 * its row in MeChaMap, so the figure follows the game's data, while a monster needs only its id
 * for the picture and shares one breathing loop.
 */
import { Puppet } from '@game/assets/fish/fish/species/parts/Puppet';
import { adrift, steps } from '@game/assets/fish/fish/species/parts/dances';
import { MeChaMap } from '@game/client/handle/MeCha/MeChaData';
import { Animation, type Clip, ease } from '@game/engine';
import { look } from './look';

/** The attack's second move lands in its middle. */
const LANDS_AT = 0.75;

/** One of the room's mechas, at about half its size. */
export function Mecha({ kind }: { kind: number }) {
  // The row is found by the end of its prefab path, and the first match wins. A kind without a row
  // throws.
  const row = [...MeChaMap.values()].find(({ prefab }) => prefab.endsWith(`fish${kind}`));
  if (!row) throw new Error(`No mecha has the model ${kind}`);
  const { attack, delaytime, idle } = row.action;
  // With a delaytime of 1.5 the clip lasts 1.5 / 0.75 = 2 seconds, so three quarters of it fall on
  // the delay.
  const strike = steps(kind, { name: attack, seconds: delaytime / LANDS_AT, moves: ['cast', 'slash'] });
  return (
    <node name="mecha">
      <Puppet kind={kind} clips={[adrift(idle), { ...strike, events: [] }]} scale={0.62} hasShadow />
    </node>
  );
}

const BREATHE: Clip = {
  name: 'breathe',
  seconds: 2.4,
  loop: true,
  easing: ease.sineInOut,
  nodes: { body: { scaleY: [1, 1.03, 1], angle: [0, 1.5, 0, -1.5, 0] } },
};

export const Monster = ({ id }: { id: number }) => (
  <node name="monster">
    <Animation clips={[BREATHE]} playOnLoad />
    <sprite name="body" spriteFrame={`${look}/monster/body${id}`} anchor={[0.5, 0]} at={[0, -110]} scale={0.8} />
  </node>
);
