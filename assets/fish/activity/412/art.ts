/*
 * Collects the pictures of the dumpling activity into one table. The general set comes from
 * packLook, the bag icons are keyed by the ids of the props, and the rest are filed under the
 * image and fire folders of the activity's path. The drawings themselves come from the drawings
 * module; here they are only given their names and sizes.
 */
import { adjust, BACKDROP_SIZE, emoji, fromTable, icon, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/activity412';
import { packLook } from '../kit/packLook';
import { bamboo, spark } from '../kit/place';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * Dumplings and their name plates take the same colours, so each name matches its dumpling.
 */
const { rice, beans, pumpkin, yam, jujube } = draw.DOUGHS;

/**
 * Rice is the exception among the names: its dough is nearly white, so 糯米元宵 gets a brown of its
 * own. The fireworks come from the BURSTS table, one picture for each colour in it.
 */
export default {
  ...packLook(look, {
    title: '团圆元宵',
    letters: { fill: ['#fffbe0', '#ffd84a 0.5', '#ff8a2c'], edge: '#7a1030' },
    backdrop: draw.harbour(BACKDROP_SIZE),
    ground: draw.tureen(),
    drift: spark('#ffd86a'),
    stuff: bamboo,
    frame: { top: '#e8485a', bottom: '#981c4a', rim: '#ffd88a', edge: '#4a0a2c', ink: '#ffffff' },
    paper: '#fff6e6',
    figure: draw.pup(),
    token: draw.token(),
  }),
  ...propIcons({
    [props.FLOUR.id]: icon(draw.flour()),
    [props.BEAN_PASTE.id]: icon(draw.beanPaste()),
    [props.PUMPKIN.id]: icon(draw.pumpkinPaste()),
    [props.YAM.id]: icon(draw.yamPaste()),
    [props.JUJUBE.id]: icon(draw.jujubePaste()),
    [props.FIREWORK.id]: icon(adjust(draw.rocket(), { scale: 0.86 })),
    [props.RICE_DUMPLING.id]: icon(draw.dumpling(rice)),
    [props.BEAN_DUMPLING.id]: icon(draw.dumpling(beans)),
    [props.PUMPKIN_DUMPLING.id]: icon(draw.dumpling(pumpkin)),
    [props.YAM_DUMPLING.id]: icon(draw.dumpling(yam)),
    [props.JUJUBE_DUMPLING.id]: icon(draw.dumpling(jujube)),
  }),
  ...under(`${look}/image/`, {
    yx_zm: draw.nameOf('糯米元宵', '#c89a4a'),
    yx_5: draw.nameOf('绿沙元宵', beans),
    yx_3: draw.nameOf('南瓜元宵', pumpkin),
    yx_4: draw.nameOf('紫薯元宵', yam),
    yx_hz: draw.nameOf('红枣元宵', jujube),
    pot: draw.pot(),
    puff: draw.puff(),
    halo: draw.halo(),
    crown: emoji('crown', 40),
  }),
  ...under(`${look}/fire/`, { sky: draw.sky([760, 484]), ...fromTable(draw.BURSTS, draw.burst) }),
};
