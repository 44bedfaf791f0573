/*
 * Exposes the arena row as a prefab of its own, with default props.
 */
import { ArenaRow } from './parts/pieces';

export default <ArenaRow />;
