/*
 * Offers two first-recharge packs of which the player picks one, each on a card with its beans,
 * experience and up to three props. The outer Script gets the cards by name, and a
 * FirstRechargeHalf on each card gets the names inside it. Both cards use the same inner names, so
 * a lookup has to start from the card.
 */
import { Card, Cell, Icon, Outlined, Panel, PriceButton, Rays, Text, Title } from '@game/assets/theme';
import {
  FirstRechargeHalf,
  FirstRechargeLayerScript as Script,
} from '@game/client/handle/layerScript/gifts/firstCharge/FirstRechargeLayerScript';
import { PropSlot } from '@game/client/util/Components/awards/PropSlot';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call } from '@game/engine';
import { AMOUNT_FONT } from './parts/Greeting';

/**
 * These names go to FirstRechargeHalf and onto the cells. The cells start hidden, while the one
 * for experience is visible from the start. With it, a full row takes 4 × 80 + 3 × 8 = 344 of the
 * card's 412.
 */
const SLOTS = ['slot0', 'slot1', 'slot2'];
/**
 * The order decides the names "half0" and "half1" and the index that onClickBuy receives.
 */
const HALVES = [
  { tone: 'teal', picture: 'goodLuck' },
  { tone: 'purple', picture: 'firstCharge' },
] as const;

export default (
  <node name="firstRechargeTwo">
    <Script halves={['half0', 'half1']} />
    <DestroyUnLockPopViewList />
    <Panel title="首充礼包" onClose={call(Script, 'onClickClose')} />
    <layout gap={14} at={[0, -10]}>
      {HALVES.map(({ tone, picture }, index) => (
        <Card name={`half${index}`} tone={tone} size={[412, 430]}>
          <FirstRechargeHalf
            expLab="exp/cnt"
            beansLab="beans"
            slots={SLOTS}
            buyBtn="buy"
            moneySign="buy/icon"
            priceLab="buy/price"
            ticketFrame="theme/ticket"
          />
          <Rays size={[210, 210]} at={[0, 106]} opacity={160} />
          <Icon picture={`fish/gifts/packs/${picture}`} side={180} at={[0, 106]} />
          <layout gap={6} at={[0, -6]}>
            <Title name="beans" font={AMOUNT_FONT} fontSize={44} />
            <Outlined text="幸运豆" fontSize={28} />
          </layout>
          <layout gap={8} at={[0, -80]}>
            <Cell name="exp" icon="fish/gifts/packs/exp" side={80} />
            {SLOTS.map(name => (
              <Cell name={name} side={80} active={false}>
                <PropSlot count="cnt" />
              </Cell>
            ))}
          </layout>
          <PriceButton
            name="buy"
            icon="fish/gifts/packs/yuan"
            size={[220, 66]}
            at={[0, -168]}
            onClick={call(Script, 'onClickBuy', String(index))}
          />
        </Card>
      ))}
    </layout>
    <Text text="两个礼包任选其一" fontSize={22} at={[0, -243]} />
  </node>
);
