/*
 * The poster shown for activity 106 in its settled state, telling players that cards in the bag
 * still work.
 */
import { Outlined, Well } from '@game/assets/theme';
import { Activity106_2 } from '@game/client/handle/layerScript/Activity/106/Activity106_2';
import { COLUMN_WIDTH, COLUMN_X, Poster, Slogan } from '../centre/parts/pages';

/**
 * The type is a path rather than a number. The `time` label is not declared in this tree, so the
 * script relies on the poster to provide it.
 */
export default (
  <Poster type="106/settled" name="1062Node">
    <Activity106_2 timeLab="time" />
    <Slogan text="龙宫夺宝仍可继续" at={[COLUMN_X, 70]} />
    <Well size={[COLUMN_WIDTH, 140]} at={[COLUMN_X, -48]}>
      <Outlined text={'在背包中使用夺宝卡即可夺宝\n每日排行奖励照旧'} fontSize={24} lineHeight={38} />
    </Well>
  </Poster>
);
