/*
 * Shows the shared activity icon with the fixed picture act_gifts.
 */
import { ActivityIcon } from '../../parts/ActivityIcon';

export default <ActivityIcon name="tehuilibao" picture="fish/room/act_Icon/act_gifts" />;
