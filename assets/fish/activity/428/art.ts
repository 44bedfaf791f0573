/*
 * Builds the picture table of event 428 from the drawings beside it and a few emoji. The shared
 * event look, the prop icons and the event's own pictures are spread into one object, the last
 * group under the look folder that the views use in their paths.
 */
import { adjust, BACKDROP_SIZE, emoji, icon, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { props } from '@game/common/props/activity428';
import { packLook } from '../kit/packLook';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * Drawn once and used for both the coloured and the faded set, so the two keep the same order.
 */
const parts = draw.parts();
/**
 * Names count from 1 while the array counts from 0: the first part becomes part1 and lost1, the
 * names the lottery view asks for.
 */
const numbered = (name: string, picture: (part: (typeof parts)[number]) => (typeof parts)[number]) =>
  Object.fromEntries(parts.map((part, index) => [`${name}${index + 1}`, picture(part)]));

export default {
  ...packLook(look, {
    title: '机械冰河',
    letters: { fill: ['#ffffff', '#9fe8ff', '#3aa8f0'], edge: '#12245a' },
    backdrop: draw.glacier(BACKDROP_SIZE),
    frame: { top: '#4a8ae0', bottom: '#1c3c8c', rim: '#ffc88a', edge: '#0c1c4c', ink: '#ffffff' },
    paper: '#eaf6ff',
    figure: portrait(draw.smith()),
    token: draw.token(),
  }),
  ...propIcons({ [props.ORE.id]: icon(draw.ore()), [props.GEAR.id]: icon(draw.token()) }),
  ...under(`${look}/`, {
    '428Icon': adjust(emoji('gear', 120), { glow: '#9fe8ff' }),
    workshop: draw.workshop([900, 484]),
    plaque: draw.plaque(),
    signIn: emoji('spiral-calendar', 70),
    chores: emoji('clipboard', 70),
    pass: emoji('admission-tickets', 70),
    anvil: draw.anvil(),
    ...Object.fromEntries(Object.entries(draw.smithLayers()).map(([layer, picture]) => [`smith-${layer}`, picture])),
    ...numbered('part', part => part),
    ...numbered('lost', part => adjust(part, { saturate: 0.1, brightness: 0.62, opacity: 0.7 })),
  }),
};
