/*
 * Eighteen coins, slower, smaller and shorter-lived than the fountain's usual ones.
 */
import { CoinFountain } from './parts/sprays';

export default <CoinFountain burst={18} speed={[260, 560]} diameter={[20, 36]} life={[0.7, 1.1]} />;
