/*
 * Exposes the shared multiple panel as a prefab of its own.
 */
import { MultiplePanel } from './parts/multiple';

export default <MultiplePanel />;
