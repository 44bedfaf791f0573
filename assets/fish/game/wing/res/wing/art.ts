import { adjust, canvas, layers } from '@game/assets/art';
import { leaf, type LeafName, radial } from '@game/assets/fish/cannon/skin/recipe/leaves';
import { wingPath } from '@game/client/handle/Game/cannon/skinPaths';

/** A right wing, rooted 40 left of the picture's centre and 20 below it. */
function wing(shape: LeafName, outer: string, inner: string) {
  const row = (color: string, length: number) =>
    [116, 99, 82, 65, 48].map((degrees, index) => {
      const own = length * (0.68 + 0.08 * index);
      return radial(leaf(shape, own, color), own / 2, degrees, [-40, -20]);
    });
  return canvas([140, 170], adjust(layers(...row(outer, 88), ...row(inner, 52)), { glow: inner }));
}

export default {
  [wingPath(32)]: wing('feather', '#ffffff', '#ffd966'),
  [wingPath(33)]: wing('flame', '#ff5a1e', '#ffd23c'),
  [wingPath(34)]: wing('shard', '#6cc8ff', '#e0b8ff'),
};
