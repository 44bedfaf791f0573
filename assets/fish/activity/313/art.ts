/*
 * Assembles the picture table of activity 313 by spreading several groups into one object: the
 * shared event look, icons keyed by prop id, and the hunt's own pictures under its res path.
 * Shapes come from the drawings module, and this code dresses them as icons, cards, plates and
 * captions. The views ask for the results by name through the same res function, so a key renamed
 * here must be renamed there too.
 */
import {
  adjust,
  alpha,
  captioned,
  clip,
  circle,
  emoji,
  eventLook,
  fromTable,
  icon,
  layers,
  lettering,
  numbered,
  oneByOne,
  ownSheet,
  type Picture,
  plate,
  rect,
  sliced,
  trimmed,
  under,
} from '@game/assets/art';
import { card, propIcons, shiny } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/demonHunt';
import { portrait } from '../../club/drawings';
import { DEMONS } from '../../common3/boss/drawings';
import { whenCaught } from '@game/assets/fish/fish/drawings/figures/strokes';
import * as draw from './drawings';
import { look, res } from './parts/look';

/**
 * Colours the window frame and the tab plates alike; its edge and rim, made translucent, also
 * colour the night panel.
 */
const INDIGO = { top: '#5a54b8', bottom: '#24235e', rim: '#ffd98a', edge: '#12103a', ink: '#ffffff' };
const GOLDEN = { fill: ['#fffbe0', '#ffd65a', '#ff8a2a'], edge: '#5a1230' };

/**
 * The keys are tab positions, counted from 0, and the main view asks for tab0, tab1 and so on.
 * Their order must follow its list of tabs: key 2, the crossed swords, belongs to the third tab.
 */
const TAB_GLYPHS = {
  0: 'scroll',
  1: 'yin-yang',
  2: 'crossed-swords',
  3: 'gem-stone',
  4: 'crystal-ball',
  5: 'red-paper-lantern',
  6: 'trophy',
};

/**
 * Drawn once and split, so that the event figure can stack the four parts while the hunter picture
 * leaves out the arm, which gets a picture of its own.
 */
const { back, body, head, arm } = draw.hunter();

/**
 * The offset sets the emblem on the manual's pale disc, which lies at 3, -2 in a drawing whose y
 * runs downwards.
 */
const manual = (colour: string, glyph: string) => icon(layers(draw.manual(colour), emoji(glyph, 36, { at: [3, 2] })));
const heading = (text: string) => lettering(text, 76, { ...GOLDEN, outline: '#ffffff', shadow: 4 });
const flag = (text: string, tone: 'purple' | 'red' | 'go') => captioned(text, [50, 28], tone, { corner: 9, foot: 2 });

/**
 * Image numbers start at 1 and the list at 0, so image 1 shows DEMONS[0]. The portrait is larger
 * than the disc, and the clip trims it to the round edge.
 */
const demonHead = (image: number): Picture =>
  layers(
    circle(96, { radial: ['#ff9a7a', '#8a1c4a'] }),
    clip(portrait(DEMONS[image - 1](), 124, 56), circle(96, '#fff')),
  );

/**
 * The slice margins of night and light, 22 and 26, are wider than their corners of 18, so the
 * corners keep their shape when a panel is stretched. The seals are drawn at 150 and shrunk to 45
 * for the won and lost marks, while the fight sheet keeps its defeat seal at full size.
 */
export default {
  ...eventLook(look, {
    title: '山海除魔',
    letters: GOLDEN,
    backdrop: draw.mountainSea(),
    frame: INDIGO,
    paper: '#fcf2dc',
    figure: draw.layer(back, body, head, arm),
    sideType: 313,
    token: draw.demonGourd(),
  }),
  ...propIcons({
    [props.PILL.id]: icon(draw.pill()),
    [props.STRENGTH.id]: icon('high-voltage'),
    [props.CREDIT.id]: shiny(draw.coin('#e2383c', '宝')),
    [props.POINT.id]: icon(draw.coin('#3f7be0', '炼')),
    [props.STONE.id]: icon(draw.stone()),
    [props.TICKET.id]: card('purple', 'crystal-ball', ''),
    [props.SWORD_ART.id]: manual('#3f7be0', 'dagger'),
    [props.BELL_ART.id]: manual('#d8902c', 'bell'),
    [props.SPRING_ART.id]: manual('#2fa868', 'herb'),
    [props.FLAME_ART.id]: manual('#e2383c', 'fire'),
    [props.FROST_ART.id]: manual('#35b8e0', 'snowflake'),
    [props.THUNDER_ART.id]: manual('#7a4ad8', 'high-voltage'),
  }),
  ...oneByOne({
    'fish/common3/mall/hhjl': card('gold', 'crown', ''),
    'fish/common3/mall/tongzi': icon(adjust(draw.lotTube(), { scale: 0.3 })),
    ...under(res('challenge/head/'), numbered(1, DEMONS.length, demonHead)),
  }),
  ...under(res(''), {
    ...under(
      'tab',
      fromTable(TAB_GLYPHS, glyph => emoji(glyph, 44, { shadow: 2 })),
    ),
    tabPlate: plate([120, 62], INDIGO, { corner: 20, gloss: 0.12, rim: 2 }),
    tabChosen: plate([120, 62], 'gold', { corner: 20 }),
    night: sliced(
      rect(80, alpha(INDIGO.edge, 0.78), { corner: 18, stroke: alpha(INDIGO.rim, 0.7), strokeWidth: 2 }),
      22,
    ),
    shelf: plate([80, 16], 'bronze', { corner: 6, foot: 4 }),
    light: sliced(rect(80, '#fff3a055', { corner: 18, stroke: '#ffb400', strokeWidth: 7 }), 26),
    raise: captioned('升级', [190, 68], 'go'),
    breakThrough: captioned('突破', [190, 68], 'purple'),
    new: flag('新', 'red'),
    rare: flag('稀有', 'purple'),
    supreme: flag('极品', 'red'),
    promotable: emoji('up-arrow', 28, { hue: -80, saturate: 1.6 }),
    won: adjust(draw.seal('胜', '#e2383c'), { scale: 0.3 }),
    lost: adjust(draw.seal('败', '#6a6a8c'), { scale: 0.3 }),
    hunter: draw.layer(back, body, head),
    arm: draw.layer(arm),
    sigil: draw.sigil(),
    lair: draw.lair(),
    censer: draw.censer(),
    ...ownSheet('fight', {
      sword: draw.flyingSword(),
      claws: draw.claws(),
      burst: draw.burst(),
      caught: trimmed(draw.layer(whenCaught(head))),
      defeat: draw.seal('败', '#b0202c'),
      versus: heading('VS'),
    }),
    ...oneByOne({
      lotTube: draw.lotTube(),
      lot: draw.lot(),
      risen: heading('修为提升'),
      mastered: heading('功法精进'),
      victory: heading('挑战胜利'),
      brokeThrough: heading('境界突破'),
    }),
  }),
};
