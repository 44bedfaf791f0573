/*
 * Shows the drinking rule as a single line in the shared rule frame, with closing passed on to the
 * Rule component.
 */
import { PlayRule } from '@game/assets/fish/game/roomPlay/parts/frames';
import { season2DrinkRule as Rule } from '@game/client/handle/Season/season_2/season2DrinkRule';
import { call } from '@game/engine';
import { look } from './parts/look';

export default (
  <node name="drinkRule">
    <Rule ruleContent="text" />
    <PlayRule look={look} lines={['用渔场掉落的佳酿与行者武松对饮，赢取奖励。']} onClose={call(Rule, 'clickCloseCb')} />
  </node>
);
