/*
 * Shows the daily packs as a scrolling column beside the stage's figure. DayGiftLayerScript gets
 * the row as a template together with the name of the column that takes the rows. Each row has its
 * own DayGiftItemScript, which handles the clicks on that row's buttons.
 */
import { Cry, StagePanel } from '@game/assets/fish/activity/kit/parts/stage';
import { Caption, Cell, colors, Icon, LEFT, Row, Text, TextButton } from '@game/assets/theme';
import { DoneMark } from '@game/assets/widgets/parts/buy';
import { DayGiftItemScript } from '@game/client/handle/layerScript/gifts/daily/DayGiftItemScript';
import { DayGiftLayerScript } from '@game/client/handle/layerScript/gifts/daily/DayGiftLayerScript';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call } from '@game/engine';

const LOOK = 'fish/activity/113';
/**
 * Shared by the buy button and the VIP button, and its position by the "bought" mark too. The
 * three cover each other, so a row may show one of them at a time.
 */
const BUTTON = { size: [150, 58], at: [190, 0] } as const;

/**
 * The description ends at -174 + 280 = 106, just before the buttons, which begin at 190 - 75 =
 * 115.
 */
const row = (
  <Row name="pack" size={[556, 101]}>
    <DayGiftItemScript
      icon="cell/icon"
      buyBtn="buy"
      money="money"
      buyText="price"
      ticketIcon="ticket"
      vipBtn="vip"
      vipText="vip/label"
      boughtMark="bought"
    />
    <Cell side={80} at={[-226, 0]} />
    <Text name="title" fontSize={28} anchor={LEFT} at={[-174, 19]} />
    <Text name="desc" fontSize={20} color={colors.faded} size={[280, 28]} anchor={LEFT} at={[-174, -19]} />
    <TextButton name="buy" {...BUTTON} onClick={call(DayGiftItemScript, 'onClickBuy')}>
      <layout gap={5} at={[0, 3]}>
        <Icon name="ticket" picture="theme/ticket" side={34} />
        <Caption name="money" tone="go" fontSize={24} />
        <Caption name="price" tone="go" fontSize={28} />
      </layout>
    </TextButton>
    <TextButton name="vip" tone="gold" text="VIP购买" {...BUTTON} onClick={call(DayGiftItemScript, 'onClickVip')} />
    <DoneMark name="bought" text="已购买" at={BUTTON.at} />
  </Row>
);

/**
 * Four rows of 101 with gaps of 8 take 428, so they fit the 430 of the view without scrolling.
 */
export default (
  <node name="dayGift">
    <DayGiftLayerScript rows="content" rowPre={row} />
    <DestroyUnLockPopViewList />
    <StagePanel look={LOOK} host={[-284, -6, 1.24]} onClose={call(DayGiftLayerScript, 'onClickClose')}>
      <Cry look={LOOK} text="每个礼包每日限购1次" at={[-286, -200]} />
      <scrollView size={[560, 430]} at={[146, 0]}>
        <layout name="content" type="column" gap={8} />
      </scrollView>
    </StagePanel>
  </node>
);
