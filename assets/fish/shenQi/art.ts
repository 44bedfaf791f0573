/*
 * Assembles every picture of the artifact feature into one table keyed by path. The pictures under
 * `RES` are what the views name in `spriteFrame`, so a key changed here must change there as well.
 * `letters` and `frame` are shared by the title, the names, the card and the badge, which keeps
 * them in one style. The prop icons are keyed by prop id instead.
 */
import {
  adjust,
  BACKDROP_SIZE,
  captioned,
  emoji,
  eventLook,
  fromTable,
  icon,
  lettering,
  numbered,
  oneByOne,
  ownSheet,
  plate,
  star,
  under,
} from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { ARTIFACT_NAMES } from '@game/common/data/artifacts';
import { props } from '@game/common/props/artifacts';
import { ARTIFACTS, moon, peaks, seal, stone } from './drawings';
import { look, RES } from './parts/look';

const letters = { fill: ['#fffbd8', '#ffd23c', '#f7a01c'], edge: '#2f1770' };
const frame = { top: '#4a38a8', bottom: '#221660', rim: '#e8c860', edge: '#120a38', ink: '#ffffff' };
/**
 * Picture names count from 1 while the arrays count from 0: `figure1` is `ARTIFACTS[0]`, the
 * staff, and `name1` is `ARTIFACT_NAMES[0]`. Figures and names go through the same helper, so both
 * follow the artifact's id.
 */
const each = (draw: (index: number) => ReturnType<typeof moon>) => numbered(1, ARTIFACTS.length, id => draw(id - 1));

export default {
  ...eventLook(look, {
    title: '上古神器',
    letters,
    backdrop: peaks(BACKDROP_SIZE),
    frame,
    paper: '#f8f2ff',
    figure: ARTIFACTS[2],
    token: ARTIFACTS[8],
  }),
  ...under(RES, {
    ...oneByOne(
      under(
        'figure',
        each(index => ARTIFACTS[index]),
      ),
    ),
    ...under(
      'name',
      each(index => lettering(ARTIFACT_NAMES[index], 44, letters)),
    ),
    card: plate([120, 120], frame, { corner: 22, rim: 2, gloss: 0 }),
    star: star(44, ['#fff3a0', '#ffc21a', '#f08c0a'], { stroke: '#8a4504', strokeWidth: 2 }),
    moon: moon(),
    seal: seal(),
    hand: emoji('backhand-index-pointing-up', 60, { rotate: 30 }),
    libao: icon('wrapped-gift'),
    ...fromTable({ activated: '激活成功', starred: '升星成功', levelled: '强化成功' }, text =>
      lettering(text, 68, { ...letters, shadow: 4 }),
    ),
    ...fromTable({ onlineTitle: '在线奖励加成', reliefTitle: '救济礼包加成' }, text => lettering(text, 36, letters)),
    // Other features' views show these.
    ...ownSheet('badge', {
      badge: plate([120, 44], frame, { corner: 20, rim: 2 }),
      emblem: adjust(ARTIFACTS[2], { scale: 0.22 }),
      times: captioned('暴击', [70, 36], 'red'),
    }),
  }),
  ...propIcons({
    [props.ROUGH_STONE.id]: icon(stone('#3fc59a', 0.7)),
    [props.FINE_STONE.id]: icon(stone('#2f8ad0', 0.85)),
    [props.PURE_STONE.id]: icon(stone('#b04aff', 1)),
    [props.STAR_SAND.id]: icon('glowing-star'),
  }),
};
