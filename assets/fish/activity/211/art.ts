/*
 * Gathers the farm event's pictures under the paths its layouts ask for. The common event look and
 * the event's own pieces are merged into one map; if both define a path, the second spread wins.
 */
import { BACKDROP_SIZE, emblem, emoji, eventLook, numbered, plate, under } from '@game/assets/art';
import { farm, farmer, fruit, seedBag, seedling, selection, soil } from './drawings';

/**
 * Serves as the frame and, with darker top and bottom colours, as the slate.
 */
const wood = { top: '#d9984e', bottom: '#8f5220', rim: '#ffe2a8', edge: '#4e2a12', ink: '#ffffff' };

/**
 * Crop pictures are numbered from 1 to 4, matching the paths ofKinds builds; soil0 is the bare bed
 * and soil1 the sown one.
 */
export default {
  ...eventLook('fish/activity/211', {
    title: '勤劳致富',
    letters: { fill: ['#fffbd0', '#ffd23c', '#ff8a1c'], edge: '#2a6a1c' },
    backdrop: farm(BACKDROP_SIZE),
    frame: wood,
    paper: '#fff5dc',
    figure: farmer(),
    sideType: 211,
    token: fruit(4),
  }),
  ...under('/fish/activity/211/', {
    soil0: soil(false),
    soil1: soil(true),
    selection: selection(),
    ...under('fruit', numbered(1, 4, fruit)),
    ...under('seedling', numbered(1, 4, seedling)),
    ...under('seed', numbered(1, 4, seedBag)),
    water: emoji('droplet', 44, { outline: '#ffffff' }),
    spade: emblem('spade', 44, { tone: 'silver' }),
    trophy: emoji('trophy', 60, { shadow: 2 }),
    slate: plate([120, 120], { ...wood, top: '#6a3c1a', bottom: '#4e2a12' }, { corner: 18, gloss: 0, foot: 0 }),
  }),
};
