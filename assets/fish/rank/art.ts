/*
 * Paints the first-place stage and the small icons of the ranking view.
 */
import { adjust, canvas, emoji, glow, type Picture, rays, rect, under } from '@game/assets/art';
import { at, bothSides, drawing, GILDING, GOLD, line, solid, times } from '@game/assets/fish/fish/drawings/pen';

const LEAF = 'M0 0C-13-8-14-26 0-40C14-26 13-8 0 0Z';

/** Two branches around a portrait of that radius, open at the top. */
function laurel(radius: number): Picture {
  // The end point lies on the circle, as 0.94² + 0.34² is about 1. For radius 76 the arc runs from
  // (0, 76) to about (71, -26).
  const stem = `M0 ${radius}A${radius} ${radius} 0 0 0 ${radius * 0.94} ${-radius * 0.34}`;
  // Degrees count from the bottom of the circle: 0 gives (0, radius) and 90 gives (radius, 0). The
  // lean turns a leaf away from the stem.
  const leaf = (degrees: number, lean: number, scale: number) => {
    const angle = (degrees * Math.PI) / 180;
    const place = [radius * Math.sin(angle), radius * Math.cos(angle)] as const;
    return at(
      [...place, scale, 90 - degrees + lean],
      solid(LEAF, GILDING, GOLD.edge, line('M0-4V-32', '#c8780a88', 2)),
    );
  };
  const branch = line(stem, GOLD.edge, 6) + line(stem, '#ffc21a', 3);
  // Pairs lean to opposite sides and shrink upwards. The last leaf sits at 20 + 6 * 15 = 110
  // degrees, where the stem ends.
  const leaves = times(7, i => leaf(14 + i * 15, 48, 0.82 - i * 0.03) + leaf(20 + i * 15, -28, 0.7 - i * 0.03));
  return drawing([radius * 2 + 90, radius * 2 + 60], bothSides(branch + leaves));
}

export default under('fish/rank/res/', {
  stage: canvas(
    [236, 484],
    rect([236, 484], ['#7a3fd0', '#3a1f8c 0.6', '#1c1458'], { corner: 22, stroke: '#ffd65a', strokeWidth: 3 }),
    adjust(rays(226), { at: [0, 96] }),
    glow(210, '#ffe680', { at: [0, 96], opacity: 0.6 }),
    adjust(laurel(76), { at: [0, 98] }),
  ),
  crown: emoji('crown', 84),
  points: emoji('star', 28),
  power: emoji('crossed-swords', 28),
  noble: emoji('military-medal', 28),
});
