/*
 * Leaves the whole layout to TowerPacks, choosing its stamina kind.
 */
import { TowerPacks } from '../parts/TowerPacks';

export default <TowerPacks kind="stamina" />;
