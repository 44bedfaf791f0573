/*
 * Exposes the shared cannon preview, with its default bindings, as a prefab.
 */
import { Preview } from './parts/Preview';

export default <Preview />;
