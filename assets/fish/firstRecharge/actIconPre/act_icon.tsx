/*
 * Names the activity icon and points it at its picture.
 */
import { ActivityIcon } from '@game/assets/fish/room/parts/ActivityIcon';

export default <ActivityIcon name="act_icon" picture="fish/room/act_Icon/act_346" />;
