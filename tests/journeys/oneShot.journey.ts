/*
 * Plays the same short visit, from login to a catch, a higher multiple and the way home, in three
 * kinds of window. The options of a window go to the journey as they are, and its key ends the
 * journey's title. In the hall and in the room no control may lie beyond the left or right edge.
 */
import { expect } from 'vitest';
import type { GamePage, PageOptions } from '../browser/GamePage';
import { journey } from '../browser/journey';
import { Visitor } from '../browser/Visitor';

const WINDOWS: Record<string, PageOptions> = {
  'in a window of the design’s size': {},
  'on a phone': { size: { width: 844, height: 390 }, density: 2, phone: true },
  'on a wide desktop': { size: { width: 2100, height: 900 } },
};

/** The shown controls whose middle lies beyond an edge, but for those that a list or a fold hides on purpose. */
function controlsOffScreen(game: GamePage): Promise<string[]> {
  // Only the middle counts: a control at x -30 that is 100 wide has its middle at 20 and passes,
  // while at x -60 its middle is at -10 and it is listed. The search for a Mask starts at the
  // parent, so a control isn't excused by a mask of its own.
  return game.evaluate(({ engine: { Button, DESIGN, Mask, ScrollView, stage } }) =>
    [...stage.root.getComponentsInChildren(Button), ...stage.root.getComponentsInChildren(ScrollView)]
      .map(({ node }) => node)
      .filter(node => node.activeInHierarchy && !node.parent?.getComponentInParents(Mask))
      .filter(({ worldBox: { x, width } }) => x + width / 2 < 0 || x + width / 2 > DESIGN.width)
      .map(node => node.path),
  );
}

for (const [where, options] of Object.entries(WINDOWS)) {
  journey(
    `a newcomer catches a fish, raises the stakes and goes home ${where}`,
    async (game, site) => {
      const visitor = await Visitor.logIn(game, site);
      await expect.poll(() => controlsOffScreen(game)).toEqual([]);
      await visitor.enterNewbieRoom();
      await visitor.catchAFish();
      await expect.poll(() => controlsOffScreen(game)).toEqual([]);
      await visitor.raiseTheMultiple();
      await visitor.leaveForTheHall();
    },
    options,
  );
}
