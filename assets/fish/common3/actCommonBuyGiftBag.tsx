/*
 * Asks whether to buy a pack and shows what is in it. The items node starts empty, on top of the
 * row at the same spot, and the script gets it along with the path of the prefab for an item. The
 * dialog texts are moved up to y 105 to leave room for that row.
 */
import { DialogTexts } from '@game/assets/fish/common2/perfab/parts/dialog';
import { Panel, Row, TextButton } from '@game/assets/theme';
import { ActCommonBuyGiftBag } from '@game/client/util/tips/ActCommonBuyGiftBag';
import { call } from '@game/engine';

export default (
  <node name="actCommonBuyGiftBag">
    <ActCommonBuyGiftBag
      okbtn="ok"
      cannelbtn="close"
      ritchLabel="rich"
      itemLayNode="items"
      itemPre="fish/common3/propFrame/propFrame"
    />
    <Panel title="购买礼包" size={[760, 440]} onClose={call(ActCommonBuyGiftBag, 'cannelEvent')} />
    <DialogTexts at={[0, 105]} size={[660, 80]} />
    <Row size={[680, 136]} at={[0, -12]} />
    <layout name="items" gap={14} align="center" at={[0, -12]} />
    <TextButton name="ok" text="购买" at={[0, -140]} onClick={call(ActCommonBuyGiftBag, 'okEvent')} />
  </node>
);
