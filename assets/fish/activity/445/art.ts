/*
 * Gathers the pictures of the winter activity into one map from path to picture. The shared look
 * supplies the common set from colours and drawings, propIcons adds the icons of two items by
 * their ids, and the rest goes under this activity's folder. The views ask for these pictures by
 * path, so a renamed key must be renamed there as well.
 */
import { adjust, BACKDROP_SIZE, icon, lettering, medallion, rect, sliced, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/activity445';
import { packLook } from '../kit/packLook';
import { snowflake, wood } from '../kit/place';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * A later spread wins if two of them hold the same key. The board's corners have a radius of 18
 * and its sliced border is 20, so the curves lie wholly within the part that isn't stretched.
 */
export default {
  ...packLook(look, {
    title: '冰雪天梯',
    letters: { fill: ['#ffffff', '#d4f4ff', '#6cc8ff'], edge: '#8a1228' },
    backdrop: draw.winterNight(BACKDROP_SIZE),
    ground: draw.iceWall(),
    drift: snowflake(),
    stuff: wood,
    frame: { top: '#e8505e', bottom: '#a3182f', rim: '#ffffff', edge: '#5e0a1c', ink: '#ffffff' },
    paper: '#eef7ff',
    figure: draw.penguin(),
    token: draw.crystal(),
  }),
  ...propIcons({
    [props.HAMMER.id]: icon(adjust(draw.hammer(), { scale: 0.85 })),
    [props.SNOWFLAKE.id]: icon(adjust(draw.snowCoin(), { scale: 0.85 })),
  }),
  ...under(`${look}/`, {
    'image/key_icon': draw.key(),
    snowCap: draw.snowCap(false),
    hollyCap: draw.snowCap(true),
    exp: medallion(lettering('经验', 30), 80, 'red'),
    vignette: draw.vignette(),
    sky: draw.sky(),
    rung: draw.rung(),
    egg: draw.egg(),
    frozenEgg: draw.frozenEgg(),
    brokenEgg: draw.brokenEgg(),
    shard: draw.shard(),
    hammer: draw.hammer(),
    board: sliced(rect(80, '#0a1648b0', { corner: 18, stroke: '#9fdcff', strokeWidth: 2 }), 20),
    plainCell: rect(62, ['#5f8fdc', '#2c4ea0'], { corner: 12, stroke: '#bfe4ff', strokeWidth: 2 }),
    specialCell: rect(62, ['#ffe680', '#f7801c'], { corner: 12, stroke: '#fff6c4', strokeWidth: 2 }),
  }),
};
