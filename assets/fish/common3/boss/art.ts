/*
 * Turns the demons into pictures of four layers: body, head, hurt head and arm. All share a canvas
 * of 330 by 330, so they line up when laid on each other.
 */
import { ownSheet, under } from '@game/assets/art';
import { whenCaught } from '@game/assets/fish/fish/drawings/figures/strokes';
import { drawing } from '@game/assets/fish/fish/drawings/pen';
import { DEMONS } from './drawings';

const layer = (ink: string) => drawing([330, 330], ink);

/**
 * Folders count from 1, so the boar at index 0 goes to res/1/. Reordering DEMONS would hand a
 * demon's pictures to another number.
 */
const bosses = DEMONS.map((draw, index) => {
  const { back, body, head, arm } = draw();
  // The back is painted first, so that wings, tails and capes lie behind the body.
  const layers = { body: layer(back + body), head: layer(head), hurt: layer(whenCaught(head)), arm: layer(arm) };
  return under(`fish/common3/boss/res/${index + 1}/`, ownSheet(String(index + 1), layers));
});

export default Object.assign({}, ...bosses);
