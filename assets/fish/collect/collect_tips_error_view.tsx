/*
 * Tells the player why composing failed and offers a way on, either to collecting or to a higher
 * VIP level. Both buttons stand at the same spot and neither starts hidden, so which one is seen
 * rests with CollectTipsErrorView, which handles the taps as well.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { panelSizes, Paragraph, TextButton } from '@game/assets/theme';
import { CollectTipsErrorView } from '@game/client/handle/layerScript/collect/CollectTipsErrorView';
import { call } from '@game/engine';

export default (
  <node name="collect_tips_error_view">
    <CollectTipsErrorView />
    <EventPanel
      look="fish/activity/233"
      title="温馨提示"
      size={panelSizes.small}
      onClose={call(CollectTipsErrorView, 'onClickClose')}
    />
    <Paragraph name="lb_error" fontSize={26} align="center" size={[480, 0]} at={[0, 20]} />
    <TextButton name="btn_get" text="去收集" at={[0, -116]} onClick={call(CollectTipsErrorView, 'onClickBtnGet')} />
    <TextButton
      name="btn_vip"
      tone="gold"
      text="提升VIP"
      at={[0, -116]}
      onClick={call(CollectTipsErrorView, 'onClickBtnVip')}
    />
  </node>
);
