/*
 * Wraps the shared bonus badge as a prefab.
 */
import { BonusBadge } from '../parts/BonusBadge';

export default <BonusBadge name="ShenQiBonusInfoPreV2" />;
