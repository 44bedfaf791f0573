/*
 * Supplies the art of activity 319: the pictures common to board pages, plus two stage plates and
 * an arrow for the task rows.
 */
import { path, plate, under } from '@game/assets/art';
import { phoenix } from '@game/assets/fish/fish/drawings/sacredBeasts';
import { boardArt } from '../centre/pageArt';

/**
 * Equals the stage button size in the page's prefab, and both plates share it so that swapping
 * frames keeps the outline.
 */
const STAGE_SIZE = [74, 36] as const;

export default {
  ...boardArt(319, ['神兽争霸', '#0f8a7a', phoenix, 'trophy', 'dragon-face']),
  ...under('/fish/activity/319/', {
    stage: plate(STAGE_SIZE, 'silver', { corner: 18, foot: 2 }),
    stageChosen: plate(STAGE_SIZE, 'gold', { corner: 18, foot: 2 }),
    arrow: path([26, 16], 'M13 1L25 15H1Z', ['#ffd23a', '#f08a1c'], { stroke: '#8a4504', strokeWidth: 2 }),
  }),
};
