/*
 * Holds the shared awards, symbols and states of the gallery, and the function that turns widgets
 * into a sample screen.
 */
import type { Sample } from '@game/assets/Sample';
import { Panel, Sea } from '@game/assets/theme';
import { PropId } from '@game/common/data/props';
import { type Children, type Node, Prefab } from '@game/engine';

/**
 * The order counts: samples pair these with cells by index, and `slice(1)` leaves out the score.
 */
export const AWARDS = [
  { id: PropId.SCORE, count: 123_456 },
  { id: PropId.DIAMOND, count: 50 },
  { id: PropId.GOLD_MISSILE, count: 1 },
  { id: PropId.FREEZE, count: 12 },
];
export const SYMBOLS = [PropId.SCORE, PropId.GOLD_MISSILE, PropId.FREEZE, PropId.LAMP, PropId.LOCK, PropId.DIAMOND].map(
  id => `fish/bag/icon/${id}`,
);
export const STATES = [1, 2, 3];

/** A panel of widgets, which `fill` puts into their states. */
export const sheet = (title: string, widgets: Children, fill: (root: Node) => unknown, tabs = false): Sample => ({
  loggedIn: true,
  async show(canvas) {
    const prefab = await Prefab.from(
      <node>
        <Sea />
        <Panel title={title} tabs={tabs} />
        {widgets}
      </node>,
    );
    // The copy joins the canvas before `fill` sees it. `fill` may be async; `show` then ends after
    // it, and fails if it fails.
    await fill(canvas.addChild(prefab.instantiate()));
  },
});
