/*
 * Lets the player choose a payment method for the order named at the top. The buttons are built
 * from one table, and a click goes to the matching method of PayTypeSelectView.
 */
import { call } from '@game/engine';
import { Card, Icon, Outlined, Panel, panelSizes, Text, tones, typeSizes } from '@game/assets/theme';
import { PayTypeSelectView } from '@game/client/sdk/pay/PayTypeSelectView';

/**
 * The name serves as both node name and picture file, so it must match a key in art.ts. Centres at
 * -120 and 120 leave a gap of 40 between buttons 200 wide.
 */
const WAYS = [
  { name: 'wx', text: '微信支付', tone: 'go', method: 'wxClick', x: -120 },
  { name: 'ali', text: '支付宝', tone: 'blue', method: 'aliClick', x: 120 },
] as const;

export default (
  <node name="PAYSELECTTYPEVIEW">
    <PayTypeSelectView orderLabel="order" />
    <Panel title="选择支付方式" size={panelSizes.small} onClose={call(PayTypeSelectView, 'closeClick')} />
    <Text name="order" fontSize={typeSizes.button} size={[500, 40]} at={[0, 102]} />
    {WAYS.map(({ name, text, tone, method, x }) => (
      <button name={name} size={[200, 210]} at={[x, -46]} onClick={call(PayTypeSelectView, method)}>
        <Card tone={tone} size={[200, 210]} />
        <Icon picture={`fish/mall/payView/${name}`} side={104} at={[0, 28]} />
        <Outlined text={text} fontSize={typeSizes.heading} outline={tones[tone].edge} at={[0, -62]} />
      </button>
    ))}
  </node>
);
