/*
 * Gives a message with a single button to confirm it. The panel is told the names of both texts,
 * plain and rich, because either may be the one shown and set its height.
 */
import { TextButton } from '@game/assets/theme';
import { TipsLayerOne } from '@game/client/util/tips/TipsLayerOne';
import { call } from '@game/engine';
import { BUTTON_Y, DialogPanel, DialogTexts } from './parts/dialog';

export default (
  <node name="tipsOne">
    <TipsLayerOne okbtn="ok" cannelbtn="close" ritchLabel="rich" />
    <DialogPanel title="温馨提示" texts={['text', 'rich']} onClose={call(TipsLayerOne, 'cannelEvent')} />
    <DialogTexts />
    <TextButton name="ok" text="确定" at={[0, BUTTON_Y]} onClick={call(TipsLayerOne, 'okEvent')} />
  </node>
);
