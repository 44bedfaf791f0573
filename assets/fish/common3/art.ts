/*
 * Draws three posters for the adverts. They share one composition, painted from back to front as
 * sea, rays, glow, figure and lettering, and differ in their words, figure, water colours and
 * seed.
 */
import {
  adjust,
  canvas,
  glow,
  lettering,
  type Mood,
  type Picture,
  rays,
  seascape,
  type Size,
  under,
} from '@game/assets/art';
import { chest } from '@game/assets/art/props/chest';
import { pirateCrab } from '@game/assets/fish/fish/drawings/bosses';
import { dragon } from '@game/assets/fish/fish/drawings/legends';
import { sized, skinOf } from '@game/assets/fish/fish/drawings/pen';

/** As large as the window of the adverts' view. */
const POSTER: Size = [880, 484];
/**
 * The figure, its rays and its glow share this centre on the right, while both lines of lettering
 * are centred at x -205 on the left. Moving it moves all three together.
 */
const STAGE = [215, -20] as const;

/** A page of the adverts: a figure in the light, and what there is to do. */
const poster = (title: string, invitation: string, figure: Picture, water: Mood['water'], seed: number) =>
  canvas(
    POSTER,
    adjust(seascape({ water, seed }), { scale: 0.77 }),
    rays(760, '#ffffff', { at: STAGE, opacity: 0.3 }),
    glow(560, '#ffffff', { at: STAGE, opacity: 0.7 }),
    adjust(figure, { at: STAGE, outline: '#ffffff', shadow: 6 }),
    lettering(title, 92, { tone: 'gold', at: [-205, 50], shadow: 4 }),
    lettering(invitation, 34, { fill: '#ffffff', edge: '#04204a', at: [-205, -50] }),
  );

/**
 * The prefix ends inside the file name, so carnival becomes fish/common3/res/poster-carnival. The
 * figures come in different sizes, which is why they are fitted one by one before they reach
 * poster.
 */
export default under('fish/common3/res/poster-', {
  carnival: poster(
    'BOSS狂欢',
    '深海霸主现身，等你来战',
    sized(pirateCrab(), 330),
    ['#ffd27a', '#e0663c', '#8a2448', '#33102e'],
    3,
  ),
  symbols: poster(
    '四圣场',
    '青龙朱雀，共闯圣域',
    sized(dragon(), 400, { rotate: 40 }),
    ['#a6f0d0', '#2aa88c', '#0f5f78', '#072f4c'],
    5,
  ),
  signIn: poster(
    '每日签到',
    '天天有礼，累计开宝箱',
    adjust(chest(skinOf('#f0503f'), 3), { scale: 2.6 }),
    ['#8fe3ff', '#2f9be0', '#1a559f', '#0a2a5c'],
    8,
  ),
});
