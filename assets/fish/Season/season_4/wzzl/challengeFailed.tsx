/*
 * Shows the shared result view for a lost challenge; the verdict selects its line, sound and title
 * picture.
 */
import { ResultView } from './parts/ResultView';

export default <ResultView verdict="failed" />;
