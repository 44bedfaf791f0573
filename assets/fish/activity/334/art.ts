/*
 * Collects the pictures of event 334 into one table keyed by asset path. A pack look takes the
 * title, colours and main drawings; the other spreads add prop icons, the centre's row, the
 * snowman's forms and the battle page's pictures.
 */
import { BACKDROP_SIZE, icon, lettering, numbered, oneByOne, trimmed, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/activity334';
import { ice, snowflake } from '../kit/place';
import { centreRow } from '../centre/rowArt';
import { packLook } from '../kit/packLook';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * The battle page asks for snowman and wincing by form number, so both series must cover the same
 * forms. The lake is drawn twice, as the backdrop and as the smaller field.
 */
export default {
  ...packLook(look, {
    title: '冰雪大作战',
    letters: { fill: ['#ffffff', '#b8ecff', '#5ab4ff'], edge: '#0c3c8c' },
    backdrop: draw.frozenLake(BACKDROP_SIZE),
    ground: draw.parapet(),
    drift: snowflake(),
    stuff: ice,
    frame: { top: '#ffac42', bottom: '#dd6a1a', rim: '#fff6dc', edge: '#7a3408', ink: '#ffffff' },
    paper: '#f1f7ff',
    figure: draw.snowman(2),
    token: draw.snowball(),
  }),
  ...propIcons({ [props.SNOWBALL.id]: icon(draw.snowball()), [props.ELK_KEY.id]: icon(draw.iceKey()) }),
  ...oneByOne({ 'fish/common3/mall/xricon': icon(draw.present()) }),
  ...centreRow(334, 'snowman', '冰雪大作战'),
  ...under(`${look}/snowman`, numbered(0, 3, draw.snowman)),
  ...under(
    `${look}/wincing`,
    numbered(0, 3, form => trimmed(draw.wincing(form))),
  ),
  ...under(`${look}/`, {
    field: draw.frozenLake([760, 484]),
    elk: draw.elk(),
    present: draw.present(),
    versus: lettering('VS', 64, { tone: 'gold', shadow: 3 }),
  }),
};
