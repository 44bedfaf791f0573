/*
 * Wraps the shared WorldMap, which brings its own MeChaWorldMap component, and adds a close button
 * on top.
 */
import { CloseButton } from '@game/assets/theme';
import { MeChaWorldMap } from '@game/client/handle/MeCha/MeChaWorldMap';
import { call } from '@game/engine';
import { WorldMap } from './parts/WorldMap';

export default (
  <WorldMap name="mechaWorldMap">
    <CloseButton at={[372, 236]} onClick={call(MeChaWorldMap, 'clickCloseCb')} />
  </WorldMap>
);
