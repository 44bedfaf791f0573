import { squid } from '@game/assets/fish/fish/drawings/creatures';
import { posterArt } from '../centre/pageArt';

export default posterArt(425, ['在线双倍', '#1f9ab0', squid, 'wrapped-gift', 'alarm-clock']);
