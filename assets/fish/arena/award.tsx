import { Cell, RIGHT } from '@game/assets/theme';
import { ArenaGameAwardView } from '@game/client/handle/layerScript/arena/ArenaGameAwardView';
import { Gold } from './parts/pieces';

/** Its origin is the point of the bar that it marks. */
export default (
  <node name="award">
    <ArenaGameAwardView p_game_zhizhen="pointer" p_needScore="need" p_awardCount="cnt" p_awardImg="icon" />
    <sprite name="pointer" spriteFrame="fish/arena/game/pointer" at={[-34, 0]}>
      <Gold name="need" fontSize={20} anchor={RIGHT} at={[-14, 0]} />
    </sprite>
    <Cell side={46} dark />
  </node>
);
