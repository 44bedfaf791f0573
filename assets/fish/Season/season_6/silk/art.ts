/*
 * Collects the pictures of the silk bag event under the keys by which the views ask for them: the
 * common event look, the icon of the order item, and the ring, tray and bags of the rows.
 */
import { eventLook, icon, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/seasonSix';
import { heroFigure } from '../../heroes/heroCard';
import { BAGS, silk, TIERS, TRAY } from '../parts/look';
import * as draw from './drawings';

/**
 * The bags are keyed from 1, bag1 for TIERS[0], and the view builds the same names from its tier
 * index, so both sides must count alike.
 */
export default {
  ...eventLook(silk, {
    title: '锦囊妙计',
    letters: { fill: ['#ffffff', '#ffe0f8', '#d89aff'], edge: '#3a1458' },
    backdrop: draw.study(),
    frame: { top: '#8a56c0', bottom: '#3a1c62', rim: '#f0c8ff', edge: '#1c0a34', ink: '#ffffff' },
    paper: '#fbf2ff',
    figure: heroFigure('simayi'),
    token: draw.bag(TIERS[1].colour, '计'),
  }),
  ...propIcons({ [props.SILK_ORDER.id]: icon(draw.order()) }),
  ...under(`${silk}/`, {
    ring: draw.ring(),
    tray: draw.tray(TRAY, BAGS),
    ...Object.fromEntries(TIERS.map(({ colour, sign }, index) => [`bag${index + 1}`, draw.bag(colour, sign)])),
  }),
};
