/*
 * Shows the rules of the feast, with the close press handled by the NewRulePlus on the same node.
 */
import { PlayRule } from '@game/assets/fish/game/roomPlay/parts/frames';
import { newRulePlus as NewRulePlus } from '@game/client/util/Components/rules/newRulePlus';
import { call } from '@game/engine';
import { look } from './parts/look';

/**
 * The first rule speaks of four rooms, the number of entries in ROOMS.
 */
const RULES = [
  '1. 快活林有四个雅间，每个雅间每日可享用一次。',
  '2. 先选一道佳肴，得到基础幸运豆；再选一杯美酒，得到倍数。',
  '3. 两者相乘，再加上神器的幸运豆加成，即为总额，购买该雅间的礼包，即可获得全部幸运豆。',
  '4. 未购买的席面每日0点撤下。',
];

export default (
  <node name="feastRule">
    <NewRulePlus text="text" />
    <PlayRule look={look} lines={RULES} onClose={call(NewRulePlus, 'clickCloseCb')} />
  </node>
);
