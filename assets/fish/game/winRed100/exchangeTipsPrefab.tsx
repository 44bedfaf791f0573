/*
 * Lays out the popup for choosing a prop to exchange for. The prop frame is handed to the script
 * as an element and is not placed in the tree, while the script gets content as the node for its
 * items. That row starts with no width inside a sideways scroll view.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { PropFrame } from '@game/assets/fish/common3/propFrame/parts/PropFrame';
import { TextButton } from '@game/assets/theme';
import { winRed100ExchangeTipsLayer as TipsLayer } from '@game/client/handle/Game/winRed100/winRed100ExchangeTipsLayer';
import { call } from '@game/engine';
import { CLOSE, LOOK, RES } from './parts/look';

export default (
  <node name="winRedExchangeTipsLayer">
    <TipsLayer propFrame={<PropFrame />} itemListNode="content" />
    <EventPanel look={LOOK} title="选择兑换的道具" size={[680, 420]} onClose={CLOSE}>
      <sprite spriteFrame={`${RES}table`} size={[612, 220]} at={[0, 46]} />
      <scrollView direction="horizontal" size={[600, 220]} at={[0, 46]}>
        <layout name="content" type="row" size={[0, 220]} />
      </scrollView>
      <TextButton name="confirm" text="确认兑换" at={[0, -116]} onClick={call(TipsLayer, 'onClickExchange')} />
    </EventPanel>
  </node>
);
