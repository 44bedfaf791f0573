import { BACKDROP_SIZE, eventLook, icon, lettering, numbered, oneByOne, trimmed, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/activity334';
import { centreRow } from '../centre/rowArt';
import * as draw from './drawings';
import { look } from './parts/look';

export default {
  ...eventLook(look, {
    title: '冰雪大作战',
    letters: { fill: ['#ffffff', '#b8ecff', '#5ab4ff'], edge: '#1a1f7a' },
    backdrop: draw.polarNight(BACKDROP_SIZE),
    frame: { top: '#8f9cf8', bottom: '#3d42b4', rim: '#e4f4ff', edge: '#171a5e', ink: '#ffffff' },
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
    field: draw.polarNight([760, 484]),
    elk: draw.elk(),
    present: draw.present(),
    versus: lettering('VS', 64, { tone: 'gold', shadow: 3 }),
  }),
};
