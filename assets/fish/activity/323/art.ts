/*
 * Assembles the pictures of activity 323 into one object, from the event's standard look to prop
 * icons, the regional map, fireworks and lettering. Shapes come from the drawings module, and the
 * helpers scale them, layer them or place them under a path. The medal is drawn anew for the
 * token, the prop icon and the centre row, the latter two at their own scales.
 */
import { adjust, BACKDROP_SIZE, eventLook, icon, layers, lettering, numbered, under } from '@game/assets/art';
import { type Art, circle, path, rect, sliced } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/activity323';
import { confetti, lacquer } from '../kit/place';
import { centreRow } from '../centre/rowArt';
import * as draw from './drawings';
import { STAGES } from './parts/colours';
import { look } from './parts/look';

/**
 * The order matters: the index in this list is the region number passed to draw.region and
 * draw.pick. Moving a name would give it another region's shape.
 */
const REGION_PICTURES = ['dongbu', 'xibu', 'nanbu', 'beibu', 'zhongbu'];

/**
 * Merges one picture per region and stage, plus one pick picture per region, into a flat object.
 * Only the index of a stage is used, and the number in the name is one higher: xibu at stage 0
 * becomes xibu_01, drawn by draw.region(1, 0).
 */
const map: Art = Object.assign(
  {},
  ...REGION_PICTURES.map((name, region) => ({
    ...Object.fromEntries(STAGES.map((_, stage) => [`${name}_0${stage + 1}`, draw.region(region, stage)])),
    [`${name}_pick`]: draw.pick(region),
  })),
);

/** A tab in the shape of a ribbon. */
const ribbon = (fill: string[], ink: string) =>
  sliced(path([156, 66], 'M14 4H152V62H14L28 33Z', fill, { stroke: ink, strokeWidth: 3, shadow: 2 }), [40, 24, 20, 24]);

/** The ground of an award's cell. */
const cell = (fill: string[], stroke: string) => sliced(rect(72, fill, { corner: 16, stroke, strokeWidth: 3 }), 20);

/**
 * Everything is spread into one object, so if two groups ever produced the same key, the later one
 * would win. The keys inside the groups are the names that views ask for, so renaming one means
 * changing its users. The paiming prefix, unlike its neighbours, ends without a slash because it
 * goes with numbered pictures, 1 to 3.
 */
export default {
  ...eventLook(look, {
    title: '十一庆华诞',
    letters: { fill: ['#fffbe0', '#ffe14a', '#ff8a1c'], edge: '#a3141c' },
    backdrop: draw.harbour(BACKDROP_SIZE),
    ground: draw.terrace(),
    drift: confetti('#ff3c3c', '#ffd23c', '#ffffff'),
    stuff: lacquer,
    frame: { top: '#ffcf4a', bottom: '#e8861c', rim: '#fffbd8', edge: '#8a2c0c', ink: '#ffffff' },
    paper: '#fff4e2',
    figure: draw.bandmaster(),
    token: draw.medal(),
  }),
  ...propIcons({
    [props.LANTERN.id]: icon(adjust(draw.festiveLantern(), { scale: 0.68 })),
    [props.FIREWORK.id]: icon(adjust(draw.firework(), { scale: 0.7 })),
    [props.GRAND_FIREWORK.id]: icon(adjust(draw.grandFirework(), { scale: 0.68 })),
    [props.MEDAL.id]: icon(adjust(draw.medal(), { scale: 0.75 })),
  }),
  ...centreRow(323, adjust(draw.medal(), { scale: 0.44 }), '十一庆华诞'),
  ...under(`/${look}/juguohuanqing/`, {
    ...map,
    sea: draw.chart(),
  }),
  ...under(`/${look}/juguohuanqing/paiming`, numbered(1, 3, draw.placeMedal)),
  ...under(`/${look}/`, {
    'icon/icon_323': layers(adjust(draw.grandFirework(), { scale: 0.9 })),
    ribbon: ribbon(['#f0483c', '#b01c2c'], '#ffe08a'),
    ribbonChosen: ribbon(['#fffbe0', '#ffd24a'], '#e8861c'),
    redCell: cell(['#fff0e0', '#ffc8b0'], '#f0604a'),
    goldCell: cell(['#fffbe0', '#ffe28a'], '#e8961c'),
    zhufu: layers(draw.blessing(), draw.blessingWords()),
    night: draw.night(),
    street: draw.street(),
    van: draw.van(),
    tyre: draw.tyre(),
    wheelCell: layers(circle(98, { radial: ['#fffdf0', '#ffe6a8'] }, { stroke: '#e8861c', strokeWidth: 5 })),
    wheelHead: circle(112, 'none', { stroke: '#fff', strokeWidth: 8, glow: '#ff4a1c' }),
    'burst/red': draw.peony('#ff5a5a'),
    'burst/gold': draw.peony('#ffd23c'),
    'burst/blue': draw.peony('#5ac8ff'),
    'burst/willow': draw.willow('#ffd86a'),
    'burst/star': draw.starburst('#ff8ad0'),
    'burst/jade': draw.starburst('#7affc0'),
    motto: lettering('盛世华诞', 84, {
      fill: ['#fffbe0', '#ffe14a', '#ff7a1c'],
      edge: '#a3141c',
      outline: '#fff',
      shadow: 4,
    }),
  }),
};
