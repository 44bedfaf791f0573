/*
 * Shows the shared activity icon without a picture, under its own name.
 */
import { ActivityIcon } from './parts/ActivityIcon';

export default <ActivityIcon name="act_iconNode" />;
