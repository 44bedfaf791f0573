/*
 * Builds the poster and hero icon from one shared tuple; the poster alone gets 'harbour' in front.
 */
import { squid } from '@game/assets/fish/fish/drawings/creatures';
import { heroIcon, type Look, posterArt } from '../centre/pageArt';

const LOOK: Look = ['在线双倍', '#1f9ab0', squid, 'wrapped-gift', 'alarm-clock'];

export default { ...posterArt(425, ['harbour', ...LOOK]), ...heroIcon(425, LOOK) };
