/*
 * Offers the gift pack page in its standalone, framed form.
 */
import { pages } from './parts/pages';

export default pages.GIFT.view;
