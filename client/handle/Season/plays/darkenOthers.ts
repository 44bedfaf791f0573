import type { Node } from '@game/engine';

const BRIGHT = 0xffffff;
const DARK = 0x6a6a84;

/** All camps are offered in full colour. Once one is chosen, the "normal" faces of the others step back. */
export function darkenOthers(camps: readonly Node[], chosen: number): void {
  camps.forEach((camp, index) => (camp.get('normal').color = index === chosen ? BRIGHT : DARK));
}
