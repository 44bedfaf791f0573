/*
 * The poster page for activity 102, with a slogan, the opening hours and a button that asks the
 * script to join.
 */
import { buttonSizes, Outlined, TextButton, Well } from '@game/assets/theme';
import { Activity102 } from '@game/client/handle/Game/miniGames/luckyBag/Activity102';
import { call } from '@game/engine';
import { COLUMN_WIDTH, COLUMN_X, Poster, Slogan } from '../centre/parts/pages';

/**
 * Three lines at a line height of 38 take 114 units, which fits the well's height of 140. A fourth
 * would not.
 */
const LINES = '每天8、12、15、18、20、22点\n开场后10分钟内都可参加\nVIP等级越高，加成越多';

export default (
  <Poster type={102} isUndated>
    <Activity102 />
    <Slogan text="躲开鱼钩，张嘴吃福袋" />
    <Well size={[COLUMN_WIDTH, 140]} at={[COLUMN_X, -18]}>
      <Outlined text={LINES} fontSize={24} lineHeight={38} />
    </Well>
    <TextButton
      name="go"
      text="立即参加"
      size={buttonSizes.large}
      at={[COLUMN_X, -142]}
      onClick={call(Activity102, 'onClickJoin')}
    />
  </Poster>
);
