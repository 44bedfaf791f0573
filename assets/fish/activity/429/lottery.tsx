/*
 * Offers the treasure hunt page in its standalone, framed form.
 */
import { pages } from './parts/pages';

export default pages.LOTTERY.view;
