import { adjust, layers, type Picture } from '@game/assets/art';
import { goldenShark } from '@game/assets/fish/fish/drawings/hunters';
import { crown, drawing } from '@game/assets/fish/fish/drawings/pen';

/** A golden shark with the crown that everybody is after. */
export const sharkKing = (): Picture => {
  const shark = goldenShark();
  const [length, height] = shark.size;
  return layers(shark, adjust(drawing([120, 100], crown(0, 30, 1.5, 8)), { at: [length * 0.27, height * 0.42] }));
};
