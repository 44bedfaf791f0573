/*
 * Offers the battle pass page in its standalone, framed form.
 */
import { pages } from './parts/pages';

export default pages.BATTLEPASS.view;
