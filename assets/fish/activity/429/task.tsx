/*
 * Offers the daily task page in its standalone, framed form.
 */
import { pages } from './parts/pages';

export default pages.TASK.view;
