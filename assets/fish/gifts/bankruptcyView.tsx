/*
 * Shows the relief pack that is sold for money: a picture, two lines of what it gives, and a
 * button with the price.
 */
import { Icon, LEFT, Panel, PriceButton, Rays, Text } from '@game/assets/theme';
import { BankRuptcyGiftScript as Script } from '@game/client/handle/layerScript/gifts/bankruptcy/BankRuptcyGiftScript';
import { call } from '@game/engine';

/**
 * The two lines are named from their index, "line0" at y = 70 and "line1" at y = 6, and must match
 * p_lbAry. The button starts with the yuan icon, while the script also holds the ticket's frame
 * for it.
 */
export default (
  <node name="bankruptcy">
    <Script
      p_lbAry={['line0', 'line1']}
      p_moneyLb="buy/price"
      buyClickBtn="buy"
      p_giftIconSprite="buy/icon"
      p_gitIconFrame="theme/ticket"
    />
    <Panel title="救济礼包" size={[660, 420]} onClose={call(Script, 'closeClick')} />
    <Rays size={[280, 280]} at={[-155, -14]} />
    <Icon picture="fish/payGift/bankruptcy/res/06" side={240} at={[-155, -14]} />
    {['立得', '加赠'].map((word, line) => (
      <node at={[0, 70 - 64 * line]}>
        <Text text={word} fontSize={26} color="#e0402f" anchor={LEFT} />
        <Text name={`line${line}`} fontSize={34} size={[220, 44]} anchor={LEFT} at={[64, 0]} />
      </node>
    ))}
    <PriceButton
      name="buy"
      icon="fish/gifts/packs/yuan"
      size={[220, 72]}
      at={[130, -104]}
      onClick={call(Script, 'buyClick')}
    />
  </node>
);
