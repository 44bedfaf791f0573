/*
 * Offers the meeting page in its standalone, framed form.
 */
import { pages } from './parts/pages';

export default pages.QUEQIAO.view;
