/*
 * Gathers every picture of the sea god event into one table keyed by path. The drawings come from
 * `drawings.ts`; this code names them, adds lettering and plates, and groups them by page. Nested
 * `under` calls build up the path prefix, and `ownSheet` marks off the pictures of one page. The
 * prefabs ask for the same paths through `res` and `look`, so a key changed here has to change
 * there too.
 */
import {
  captioned,
  emoji,
  eventLook,
  fromTable,
  icon,
  lettering,
  numbered,
  oneByOne,
  ownSheet,
  path,
  plate,
  type ToneName,
  under,
  unplated,
} from '@game/assets/art';
import { medal } from '@game/assets/art/players/medal';
import { propIcons, shiny } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/seaGodRoad';
import * as draw from './drawings';
import { look, res } from './parts/look';

/**
 * Used for both the event's frame and the unchosen tab plates, which keeps the two in step.
 */
const TIDE = { top: '#35c4d8', bottom: '#0d5a98', rim: '#ffe9a0', edge: '#06305c', ink: '#ffffff' };
/**
 * Shared by the event title and the area names.
 */
const SUNLIT = { fill: ['#fffbe0', '#ffe27a', '#ff9d2c'], edge: '#0b3a78' };

/**
 * In the order of the tabs in `mainView.tsx`: entry 0 becomes `tab0`, the icon of the first tab.
 * Adding or moving a tab means changing both lists.
 */
const TAB_GLYPHS = ['scroll', 'open-book', 'compass', 'sailboat', 'glowing-star', 'admission-tickets', 'wrapped-gift'];

const word = (text: string, tone: ToneName) => lettering(text, 26, { tone, outline: '#ffffff' });
/**
 * Larger than `word` and tilted by 8, for the two closing states of a task, failed and completed.
 */
const stamp = (text: string, tone: ToneName) => lettering(text, 30, { tone, outline: '#ffffff', rotate: -8 });
const areaName = (text: string) => lettering(text, 40, { ...SUNLIT, shadow: 3 });

/**
 * Where two spreads yield the same key, the later one wins, so the order of the groups matters if
 * paths ever overlap. The `action` pictures are numbered by state, and the area pictures and area
 * names share one numbering.
 */
export default {
  ...eventLook(look, {
    title: '海神之路',
    letters: SUNLIT,
    backdrop: draw.strait(),
    frame: TIDE,
    paper: '#f2fbf4',
    figure: draw.whole(draw.seaGod()),
    sideType: 321,
    token: draw.token(),
  }),
  ...propIcons({
    [props.CREDIT.id]: shiny(draw.token()),
    [props.COMPASS.id]: icon(draw.compass()),
    [props.HEART.id]: shiny(draw.seaHeart()),
    [props.SAIL.id]: icon(draw.gale()),
  }),
  ...oneByOne({ 'fish/common3/mall/haishenzhilulibao': icon(draw.chest('#b8682c', '#35c8ff')) }),
  ...under(res(''), {
    ...under(
      'tab',
      numbered(0, TAB_GLYPHS.length - 1, index => emoji(TAB_GLYPHS[index], 38, { shadow: 2 })),
    ),
    tabPlate: plate([120, 62], TIDE, { corner: 20, gloss: 0.12, rim: 2 }),
    star: emoji('star', 34),
    tabChosen: plate([120, 62], 'gold', { corner: 20 }),
    ...ownSheet('voyage', {
      seaRoad: draw.seaRoad(),
      palace: draw.palace(),
      ...under('hanghairenwu/', {
        shitou_0: draw.stones.sand(),
        shitou_1: draw.stones.coral(),
        shitou_2: draw.stones.gold(),
        wz_weijiesuo: word('未解锁', 'silver'),
        wz_renwushibai: word('任务失败', 'red'),
        wz_yiwancheng: word('已完成', 'blue'),
        wz_kelingjiang: word('可领奖', 'gold'),
        scoreicon: draw.token(),
        btn_lipinshangcheng: emoji('wrapped-gift', 64, { shadow: 2 }),
        naozhong: emoji('alarm-clock', 60, { shadow: 2 }),
      }),
      ...under('action', {
        0: unplated('未解锁', [170, 60], 'picture'),
        1: captioned('前往', [170, 60], 'gold'),
        2: captioned('领取', [170, 60], 'go'),
        3: stamp('任务失败', 'red'),
        4: stamp('已完成', 'go'),
      }),
    }),
    ...ownSheet('hunting', {
      chart: draw.chart(),
      galleon: draw.galleon(),
      ...under(
        'area',
        numbered(0, draw.areas.length - 1, index => draw.areas[index]()),
      ),
      ...under('areaName', fromTable({ 0: '中央渔港', 1: '浅滩暗礁', 2: '炼狱孤岛', 3: '海神秘境' }, areaName)),
    }),
    ...ownSheet('wishes', { shrine: draw.shrine(), urn: draw.urn(), heart: draw.seaHeart(1.6) }),
    ...ownSheet('gifts', {
      arrow: path([34, 26], 'M3 24L17 3L31 24Z', ['#fff3a0', '#ff9d2c'], { stroke: '#a85a08', strokeWidth: 3 }),
      ...under(
        'chest',
        numbered(0, 4, rank => draw.chests[rank]),
      ),
    }),
    ...under('xingyunfucai/rank_', numbered(1, 3, medal)),
  }),
};
