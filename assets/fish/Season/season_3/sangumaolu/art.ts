/*
 * Collects the pictures of the visits event: the common event look with the snowy valley as
 * backdrop, the visiting card's icon under its prop id, and the pieces of the board.
 */
import { adjust, circle, eventLook, lettering, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { liuBei } from '@game/assets/fish/fish/drawings/figures/kingdoms';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { props } from '@game/common/props/seasonPlays';
import * as draw from './drawings';
import { look } from './parts/look';
import { valley } from './valley';

/**
 * The main screen asks for walker, stone, goldStone, gift, flake and claimed by these very names,
 * so a renamed key has to be changed there as well. The scroll serves both as the event's token
 * and as the daily gift.
 */
export default {
  ...eventLook(look, {
    title: '三顾茅庐',
    letters: { fill: ['#ffffff', '#b8e0ff', '#4a9ae8'], edge: '#1a2c6a' },
    backdrop: valley(),
    frame: { top: '#5a8ad8', bottom: '#2a4a9a', rim: '#ffffff', edge: '#12205a', ink: '#ffffff' },
    paper: '#f4f9ff',
    figure: portrait(liuBei()),
    token: draw.scroll(),
  }),
  ...propIcons({ [props.VISITING_CARD.id]: draw.card() }),
  ...under(`${look}/`, {
    // He looks to the right, and the way's first hop to the left.
    walker: adjust(portrait(liuBei()), { scale: 0.46, flip: true }),
    stone: draw.stone(),
    goldStone: draw.goldStone(),
    gift: draw.scroll(),
    flake: circle(10, '#ffffff'),
    claimed: lettering('已领取', 30, { tone: 'silver' }),
  }),
};
