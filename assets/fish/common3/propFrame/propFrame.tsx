/*
 * Exports the shared cell as a prefab with its default name and size.
 */
import { PropFrame } from './parts/PropFrame';

export default <PropFrame />;
