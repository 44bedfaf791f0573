/*
 * Builds the event's picture table from its drawings: the common set, the stepped background and
 * four claim buttons.
 */
import { captioned, eventLook, under, unplated } from '@game/assets/art';
import * as draw from './drawings';
import { look } from './parts/look';

const BUTTON = [190, 68] as const;

/**
 * The digit in `claim0` to `claim3` is the status by which the layout lists the frames, so the
 * order matters: not reached, claimable, claimed, sold out.
 */
export default {
  ...eventLook(look, {
    title: '升级有奖',
    letters: { fill: ['#ffffff', '#fff0b0', '#ffb84a'], edge: '#0a4a5c' },
    backdrop: null,
    frame: { top: '#2ac0c8', bottom: '#0f6a88', rim: '#ffe0b0', edge: '#063a4c', ink: '#ffffff' },
    paper: '#fff8e8',
    figure: draw.crab(),
    token: draw.token(),
    sideType: 308,
  }),
  ...under(`${look}/`, {
    steps: draw.steps([560, 300]),
    claim0: unplated('未达成', BUTTON),
    claim1: captioned('领取', BUTTON, 'go'),
    claim2: captioned('已领取', BUTTON, 'silver'),
    claim3: captioned('已抢光', BUTTON, 'grey'),
  }),
};
