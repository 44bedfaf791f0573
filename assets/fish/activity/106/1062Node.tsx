import { Outlined, Well } from '@game/assets/theme';
import { Activity106_2 } from '@game/client/handle/layerScript/Activity/106/Activity106_2';
import { COLUMN_WIDTH, COLUMN_X, Poster, Slogan } from '../centre/parts/pages';

export default (
  <Poster type="106/settled" name="1062Node">
    <Activity106_2 timeLab="time" />
    <Slogan text="本期龙宫夺宝已近尾声" at={[COLUMN_X, 70]} />
    <Well size={[COLUMN_WIDTH, 140]} at={[COLUMN_X, -48]}>
      <Outlined text={'龙王正在清点宝物\n下期再来一决高下'} fontSize={24} lineHeight={38} />
    </Well>
  </Poster>
);
