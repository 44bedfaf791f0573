/*
 * Exposes the shared multiple number as a prefab of its own.
 */
import { MultipleNumber } from './parts/multiple';

export default <MultipleNumber />;
