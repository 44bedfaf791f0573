/*
 * Exposes the shared question panel as a standalone view, without a dimmer.
 */
import { Question } from './parts/Question';

export default <Question />;
