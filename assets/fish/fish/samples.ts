/*
 * Lays out fish and figures in rows as sample pages, with nodes that come from the game's own
 * factory. The filters pick the casts once, when the module loads. `lineUp` then sorts a cast by
 * height, fetches and places one node at a time, and hands each fish to an optional callback that
 * marks it.
 */
import { RARE_KINDS } from '@game/common/fish/rarities';
import type { Samples } from '@game/assets/Sample';
import { Sea } from '@game/assets/theme';
import { Fish } from '@game/client/handle/Game/fish/Fish';
import { getOneFishToMoveForPath } from '@game/client/handle/Game/fish/factory/fishFactory';
import { addCircleMarkers } from '@game/client/handle/Game/fish/looks/fishMarks';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { FIGURE_KINDS, FIGURE_SPECIES } from '@game/common/fish/figures';
import { SPECIES, type Species } from '@game/common/fish/species';
import { Node, Prefab } from '@game/engine';

const PAGE = { width: 2130, scale: 0.52, gap: 22 };
const SOME_COMPOSITES = [29, 38, 42, 47, 52, 61];

/**
 * Between kinds 29 and 61 only the listed ones pass: 28 and 62 are shown by range, 38 by the list,
 * and 40 is dropped.
 */
const isShown = ({ kind }: Species) => kind < 29 || kind > 61 || SOME_COMPOSITES.includes(kind);
const FISH = [...SPECIES.values()].filter(
  species => isShown(species) && !FIGURE_KINDS.has(species.kind) && !RARE_KINDS.has(species.kind),
);
/** Those that place themselves in the room are left out. */
const FIGURES = FIGURE_SPECIES.filter(({ build }) => build !== 'towering' && build !== 'winding');

/** Every kind in rows, the lowest first. */
async function lineUp(canvas: Node, cast: readonly Species[], decorate?: (fish: Fish) => void): Promise<void> {
  canvas.addChild((await Prefab.from(Sea({}))).instantiate());
  const page = canvas.addChild(new Node('fish'));
  page.scale = PAGE.scale;
  // Shifts the page left by half its scaled width, 2130 * 0.52 / 2 = 553.8, which centres the
  // rows.
  page.setPosition((-PAGE.width * PAGE.scale) / 2, 310);
  const loader = page.addComponent(ResourceKeepComponent);
  let [x, top, bottom] = [0, 0, 0];
  for (const { kind, size } of cast.toSorted((a, b) => a.size[1] - b.size[1])) {
    const node = await getOneFishToMoveForPath(loader, kind, null, 0, 0, kind, 0);
    if (!node) continue;
    if (x + size[0] > PAGE.width) [x, top] = [0, bottom];
    node.setPosition(x + size[0] / 2, top - size[1] / 2);
    x += size[0] + PAGE.gap;
    // The ascending sort makes the latest fish the tallest of its row, so its foot alone tells
    // where the next row may start.
    bottom = top - size[1] - PAGE.gap;
    const fish = page.addChild(node).component(Fish);
    decorate?.(fish);
  }
}

export const samples: Samples = {
  fish: { show: canvas => lineUp(canvas, FISH) },
  fishCircles: { show: canvas => lineUp(canvas, FISH, addCircleMarkers) },
  figures: { show: canvas => lineUp(canvas, FIGURES.slice(0, 28), addCircleMarkers) },
  moreFigures: { show: canvas => lineUp(canvas, FIGURES.slice(28), addCircleMarkers) },
};
