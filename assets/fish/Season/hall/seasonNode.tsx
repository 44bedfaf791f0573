/*
 * Puts the season's room list in the public look, with SeasonDress as its child.
 */
import { SeasonDress } from '@game/client/handle/Season/SeasonDress';
import { look } from '../public/parts/look';
import { SeasonRoomList } from '../public/parts/SeasonRoomList';

export default (
  <SeasonRoomList look={look}>
    <SeasonDress />
  </SeasonRoomList>
);
