import { adjust, type Art, canvas, under } from '@game/assets/art';
import { bodyNameOf, FISH_PICTURES, prefabKindOf } from '@game/common/fish/prefabs';
import { SPECIES } from '@game/common/fish/species';
import fishArt, { portraitOf } from '../../fish/art';
import { FIGURES } from '../../fish/drawings/figures';
import { portrait } from '../../fish/species/puppetArt';

const SIDE = 72;
const pictures: Art = fishArt;

const bodyOf = (kind: number) => portraitOf(kind) ?? pictures[FISH_PICTURES + bodyNameOf(kind)];

/** A composite kind without a picture of its own shows its frame. */
function iconOf(kind: number) {
  const body = kind in FIGURES ? portrait(FIGURES[kind][0]()) : (bodyOf(kind) ?? bodyOf(prefabKindOf(kind)));
  return {
    ...canvas(SIDE, adjust(body, { scale: SIDE / Math.max(...body.size) })),
    sheet: kind in FIGURES ? 'figures' : '',
  };
}

/** Every fish in small, for tasks and notices. */
export default under(
  'fish/gameButton/gameTask/res/taskFish/',
  Object.fromEntries([...SPECIES.keys()].map(kind => [`fish_${kind}`, iconOf(kind)])),
);
