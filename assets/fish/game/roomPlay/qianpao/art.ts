/*
 * Gathers the pictures of the cave play into one table from name to picture. The general look of
 * its panels comes from eventLook, and the play's own things are added below the texture path,
 * some of them grouped on sheets of their own.
 */
import { adjust, eventLook, lettering, ownSheet, type Picture, under } from '@game/assets/art';
import { demonSword } from '../things';
import * as draw from './drawings';
import { look, texture } from './parts/look';

/**
 * Counts from 0: three pictures under 'swords' become swords0, swords1 and swords2, the names that
 * TowerPacks puts together from heap and index.
 */
const numberedFrom = (name: string, pictures: Picture[]) =>
  Object.fromEntries(pictures.map((picture, index) => [name + index, picture]));

/**
 * The names used here are the ones the pages pass to texture(), such as 'altar', 'bag' or
 * 'litStorey', so a rename has to be made in both places.
 */
export default {
  ...eventLook(look, {
    title: '妖窟夺宝',
    letters: { fill: ['#f0ffff', '#7fe6ff', '#b06aff'], edge: '#2a0e5c' },
    backdrop: draw.cave(),
    frame: { top: '#5a34a8', bottom: '#2a1660', rim: '#c8a0ff', edge: '#160a38', ink: '#ffffff' },
    paper: '#f8f0ff',
    figure: draw.throne(),
    token: draw.demonMask(),
  }),
  ...under(texture(''), {
    // The room shows these without the views.
    ...ownSheet('room', { emblem: draw.demonMask(), qumojian: demonSword() }),
    altar: draw.altar(),
    flyingSword: adjust(draw.flyingSword(), { rotate: 180, glow: '#7fe6ff' }),
    crit: lettering('暴击', 48, { tone: 'red', outline: '#ffffff' }),
    day: lettering('今日积分榜', 32, { tone: 'gold' }),
    week: lettering('本周伤害榜', 32, { tone: 'gold' }),
    bag: draw.luckyBag(),
    storey: draw.storey(false),
    litStorey: draw.storey(true),
    ...ownSheet('potions', numberedFrom('potions', draw.potionHeaps())),
    ...ownSheet('swords', numberedFrom('swords', draw.swordHeaps())),
  }),
};
