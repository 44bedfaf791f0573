/*
 * Maps asset paths to pictures for one event: its general look, the icons of three ball props and
 * the pieces of its board. The pictures come from the drawings module, and the look folder is put
 * before the names of the board's pieces. The main view asks for those paths as plain strings, so
 * a key renamed here has to be renamed there too.
 */
import { BACKDROP_SIZE, eventLook, icon, lettering, plate, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/activity340';
import * as draw from './drawings';
import { BOARD_SIZE, look } from './parts/look';

const prizeTitle = (text: string, edge: string) =>
  lettering(text, 72, { fill: ['#ffffff', '#fff0b8'], edge, shadow: 3 });

/**
 * Unpacked by position, so the order of METALS decides which metal gets which prop icon and file
 * name.
 */
const [copper, silver, gold] = draw.METALS;
/**
 * Shared by the event's frame and the drawer plate, which keeps the two in the same colours.
 */
const FRAME = { top: '#f0644a', bottom: '#9a1a28', rim: '#ffd86a', edge: '#4a0810', ink: '#ffffff' };

/**
 * The metal names turn into keys: copper gives ball_copper, collar_copper and tiger_copper.
 */
export default {
  ...eventLook(look, {
    title: '猛虎吐福',
    letters: { fill: ['#ffffff', '#ffe680', '#ffa82a'], edge: '#6a0c18' },
    backdrop: draw.temple(BACKDROP_SIZE),
    frame: FRAME,
    paper: '#fff4dc',
    figure: draw.cub(),
    token: draw.launcher(gold),
    sideType: 340,
  }),
  ...propIcons({
    [props.COPPER.id]: icon(draw.ballPicture(copper)),
    [props.SILVER.id]: icon(draw.ballPicture(silver)),
    [props.GOLD.id]: icon(draw.ballPicture(gold)),
  }),
  ...under(`${look}/`, {
    board: draw.sky(BOARD_SIZE),
    drawer: plate([120, 120], FRAME, { corner: 22, rim: 4, foot: 0, gloss: 0 }),
    pegLit: draw.peg(true),
    peg: draw.peg(false),
    awardPeg: draw.awardPeg(),
    bag: draw.bag(),
    chest1: draw.chest('#3a9cf0'),
    chest2: draw.chest('#9a5af0'),
    chest3: draw.chest('#f0404a'),
    ...Object.fromEntries(
      Object.entries({ copper, silver, gold }).flatMap(([name, metal]) => [
        [`ball_${name}`, draw.ballPicture(metal)],
        [`collar_${name}`, draw.collar(metal)],
        [`tiger_${name}`, draw.launcher(metal)],
      ]),
    ),
  }),
  ...under(`${look}/texture/`, {
    wfxyjz: prizeTitle('福星奖', '#1450a8'),
    wfzjz: prizeTitle('鸿运奖', '#6a24a8'),
    wfdjz: prizeTitle('虎王奖', '#a01428'),
  }),
};
