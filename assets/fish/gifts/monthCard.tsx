/*
 * Lays out one panel with two cards side by side, weekly and monthly, both built by the same
 * template from a small table. Each card holds its own MonthCardHalf, which gets the names of the
 * award rows, the price label and the ticket mark inside that card. The buy button hands the
 * card's key to onClickGoOnBuy, and the close button calls the same script.
 */
import { Caption, Card, CloseButton, Icon, LEFT, Outlined, Panel, Rays, TextButton, Title } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import {
  MonthCardHalf,
  MonthCardLayerScript as Script,
} from '@game/client/handle/layerScript/gifts/cards/MonthCardLayerScript';
import { call } from '@game/engine';

/**
 * `card` does three jobs: it names the card's node, completes the picture path and is the argument
 * of the buy click. 'week' gives fish/gifts/packs/weekCard, so a new key also needs a picture
 * whose name ends in Card.
 */
const CARDS = [
  { card: 'week', title: '周卡', tone: 'teal', days: 7, price: '7元购买' },
  { card: 'month', title: '月卡', tone: 'purple', days: 30, price: '30元购买' },
] as const;

export default (
  <node name="monthCard">
    <Script />
    <Panel name="bg" title="福利卡">
      <CloseButton name="btn_close" at={[448, 266]} onClick={call(Script, 'onClickClose')} />
    </Panel>
    <layout gap={14} at={[0, -18]}>
      {CARDS.map(({ card, title, tone, days, price }) => (
        <Card name={card} tone={tone} size={[412, 430]}>
          <MonthCardHalf dayRow="daily" onceRow="once" priceLab="price" ticketMark="q" />
          <Rays size={[150, 150]} at={[-110, 146]} opacity={160} />
          <Icon picture={`fish/gifts/packs/${card}Card`} side={124} at={[-110, 146]} />
          <Title text={title} fontSize={56} anchor={LEFT} at={[-20, 164]} />
          <Outlined text={`连续${days}天 天天有礼`} fontSize={22} anchor={LEFT} at={[-20, 114]} />
          <Outlined text={'购买\n立得'} fontSize={24} at={[-132, 40]} />
          <AwardRow name="once" count={3} side={76} at={[38, 40]} />
          <Outlined text="每日登录领取" fontSize={24} at={[0, -24]} />
          <AwardRow name="daily" count={4} side={76} at={[0, -82]} />
          <TextButton
            name="buy"
            tone="gold"
            size={[220, 66]}
            at={[0, -168]}
            onClick={call(Script, 'onClickGoOnBuy', card)}
          >
            <layout gap={6} at={[0, 3]}>
              <Icon name="q" picture="theme/ticket" side={38} active={false} />
              <Caption name="price" tone="gold" text={price} fontSize={30} />
            </layout>
          </TextButton>
        </Card>
      ))}
    </layout>
  </node>
);
