/*
 * Collects the pictures of the temple event into one table of names. `eventLook` makes the common
 * set, `propIcons` the icons of the incense and of the heroes' pieces, and the rest are small
 * portraits, cards and lettering that the prefabs ask for by path. The groups are spread into one
 * object, so a name that occurs twice would keep the later picture.
 */
import { adjust, emoji, eventLook, lettering, type Picture, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { spearMaster, tigerSlayer } from '@game/assets/fish/fish/drawings/figures/marsh';
import { archer, blackWhirlwind, swordswoman, tattooedMonk } from '@game/assets/fish/fish/drawings/figures/outlaws';
import type { Figure } from '@game/assets/fish/fish/drawings/figures/strokes';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { TEMPLE_HEROES } from '@game/common/data/templeHeroes';
import { props } from '@game/common/props/seasonPlays';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * One scale for all six portraits keeps the heroes the same size beside each other.
 */
const small = (figure: Figure): Picture => adjust(portrait(figure), { scale: 0.7 });
/**
 * Taken by position, so the order of `GROUNDS` decides which ground becomes `card0`, `card1` and
 * `card2`.
 */
const [iron, silver, gold] = draw.cards();

/**
 * A piece's icon shows the last character of its hero's name, and a blank tag if the name is
 * empty. The heroes come from `TEMPLE_HEROES`, so a hero added there gets an icon without a change
 * here, but the small portraits are listed by hand and need a new line.
 */
export default {
  ...eventLook(look, {
    title: '岳庙祈福',
    letters: { fill: ['#fff8d8', '#ffd24a', '#f08a1c'], edge: '#6a1018' },
    backdrop: draw.hall(),
    frame: { top: '#a8282a', bottom: '#5a1020', rim: '#ffd86a', edge: '#30080e', ink: '#ffffff' },
    paper: '#fff3dc',
    figure: portrait(spearMaster()),
    token: draw.incense(),
  }),
  ...propIcons({
    [props.INCENSE.id]: draw.incense(),
    ...Object.fromEntries(TEMPLE_HEROES.map(({ pieceId, name }) => [pieceId, draw.token(name.at(-1) ?? '')])),
  }),
  // By the hero's id.
  ...under(`/${look}/small/`, {
    1: small(tattooedMonk()),
    2: small(spearMaster()),
    3: small(tigerSlayer()),
    4: small(archer()),
    5: small(swordswoman()),
    6: small(blackWhirlwind()),
  }),
  ...under(`${look}/`, {
    burner: draw.burner(),
    finger: emoji('backhand-index-pointing-up', 56, { shadow: 3 }),
    card0: iron,
    card1: silver,
    card2: gold,
    asleep: lettering('未激活', 26, { tone: 'silver' }),
    ready: lettering('点击激活', 28, { tone: 'gold' }),
    grow: lettering('可升级', 22, { tone: 'go' }),
    levelUp: lettering('升级', 46, { tone: 'gold', outline: '#ffffff' }),
  }),
};
