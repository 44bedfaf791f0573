/*
 * Gathers the event's pictures into one table of paths. The themed set comes first, then the item
 * icons, the lanterns lit and dark, and last the single pictures for its pages. As the parts are
 * spread in that order, a later entry replaces an earlier one with the same path.
 */
import { adjust, BACKDROP_SIZE, emoji, eventLook, icon, lettering, numbered, under } from '@game/assets/art';
import { chest } from '@game/assets/art/props/chest';
import { propIcons } from '@game/assets/art/props/looks';
import { skinOf } from '@game/assets/fish/fish/drawings/pen';
import { props } from '@game/common/props/activity342';
import { scroll, skyLantern } from '../kit/place';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * The same colour goes to a rice ball's icon and to its name, which keeps the two matched.
 */
const { SESAME, PEANUT, BEAN, HAWTHORN, TEA } = draw.FILLINGS;
/**
 * The title and the crit lettering share these colours; crit spreads them into a new object and
 * adds its own outline and shadow.
 */
const LETTERS = { fill: ['#fffbe0', '#ffd05a 0.5', '#ff7a3c'], edge: '#6a1c1c' };

/**
 * Lanterns are numbered from 0 to LANTERN_KINDS - 1, which is 3 for four kinds; without the -1,
 * number 4 would ask for a lantern that does not exist. A lit and a dark picture with the same
 * number show the same lantern. The gift is drawn twice, at 0.78 for the icon and at 1.3 for the
 * page.
 */
export default {
  ...eventLook(look, {
    title: '元宵喜乐会',
    letters: LETTERS,
    backdrop: draw.river(BACKDROP_SIZE),
    ground: draw.lotusPond(),
    drift: skyLantern(),
    stuff: scroll,
    frame: { top: '#d8683c', bottom: '#7c2620', rim: '#ffe0a0', edge: '#3a0c10', ink: '#ffffff' },
    paper: '#fff3dc',
    figure: draw.hostess(),
    token: draw.token(),
  }),
  ...propIcons({
    [props.SESAME.id]: icon(draw.sesame()),
    [props.PEANUT.id]: icon(draw.peanuts()),
    [props.BEANS.id]: icon(draw.beans()),
    [props.HAWTHORN.id]: icon(draw.hawthorns()),
    [props.TEA.id]: icon(draw.tea()),
    [props.SESAME_BALL.id]: icon(draw.riceBall(SESAME)),
    [props.PEANUT_BALL.id]: icon(draw.riceBall(PEANUT)),
    [props.BEAN_BALL.id]: icon(draw.riceBall(BEAN)),
    [props.HAWTHORN_BALL.id]: icon(draw.riceBall(HAWTHORN)),
    [props.TEA_BALL.id]: icon(draw.riceBall(TEA)),
    [props.GIFT.id]: icon(adjust(draw.gift(), { scale: 0.78 })),
    [props.GREEN_KEY.id]: icon(draw.key('#6ad0a0')),
    [props.RED_KEY.id]: icon(draw.key('#ff6a8a')),
    [props.GOLD_KEY.id]: icon(draw.key('#ffc83c')),
  }),
  ...under(`${look}/lit/`, numbered(0, draw.LANTERN_KINDS - 1, draw.lantern)),
  ...under(`${look}/dark/`, numbered(0, draw.LANTERN_KINDS - 1, draw.darkLantern)),
  ...under(`${look}/`, {
    night: draw.night([760, 484]),
    'name/0': draw.nameOf('芝麻汤圆', SESAME),
    'name/1': draw.nameOf('花生汤圆', PEANUT),
    'name/2': draw.nameOf('豆沙汤圆', BEAN),
    'name/3': draw.nameOf('山楂汤圆', HAWTHORN),
    'name/4': draw.nameOf('抹茶汤圆', TEA),
    chest: adjust(chest(skinOf('#e8543c'), 2), { scale: 1.5 }),
    gift: adjust(draw.gift(), { scale: 1.3 }),
    pot: draw.pot(),
    burst: draw.burst(),
    crit: lettering('暴击', 84, { ...LETTERS, outline: '#ffffff', shadow: 4 }),
    bowl: draw.bowl(),
    ball: draw.riceBall('#fff4e0'),
    wrong: emoji('cross-mark', 44, { outline: '#ffffff' }),
  }),
};
