import { clownfish } from '@game/assets/fish/fish/drawings/reefFish';
import { posterArt } from '../centre/pageArt';

export default posterArt(425, ['在线双倍', '#1f9ab0', clownfish, 'wrapped-gift', 'alarm-clock']);
