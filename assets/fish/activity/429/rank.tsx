/*
 * Offers the ranking page in its standalone, framed form.
 */
import { pages } from './parts/pages';

export default pages.RANK.view;
