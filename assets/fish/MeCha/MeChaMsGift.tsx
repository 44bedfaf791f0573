/*
 * Lays out a gift-pack panel: a horizontal list whose rows are copies of one card template.
 * MeChaMsGift finds the list by the node name given in giftList, and the list calls back its
 * listCall to render rows. Purchases and closing go to the same component through call.
 */
import { colors, Glow, Row, Text } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { CostButton } from '@game/assets/widgets/parts/buy';
import { chestOf } from '@game/client/handle/layerScript/Activity/kit/PackPage';
import { MeChaMsGift } from '@game/client/handle/MeCha/MeChaMsGift';
import { call } from '@game/engine';
import { EventPanel } from '../activity/kit/parts/frames';
import { look } from './parts/look';

/**
 * Both limit labels start inactive, so a fresh card shows neither the daily nor the weekly wording
 * until one is switched on. Renaming a node here can break code that finds it by name.
 */
const card = (
  <Row name="pack" size={[212, 326]}>
    <Glow size={[210, 190]} at={[0, 42]} />
    <Text name="name" fontSize={24} at={[0, 130]} size={[196, 34]} />
    <AwardCell side={128} at={[0, 42]} />
    <layout name="limitLayout" gap={4} at={[0, -58]}>
      <node name="state" size={[94, 28]}>
        <Text name="day" text="每日限购:" fontSize={20} color={colors.faded} active={false} />
        <Text name="week" text="每周限购:" fontSize={20} color={colors.faded} active={false} />
      </node>
      <Text name="count" fontSize={20} color={colors.good} />
    </layout>
    <CostButton
      name="buyBtnPlus"
      autoGrey
      size={[160, 58]}
      at={[0, -114]}
      onClick={call(MeChaMsGift, 'clickBuyMsGift')}
    />
  </Row>
);

/**
 * Three cards fit without scrolling: 3 × 212 plus two gaps of 12 makes 660, within the list's 680.
 */
export default (
  <node name="mechaMsGift">
    <MeChaMsGift giftList="list" propIcons={[0, 1, 2].map(chestOf)} />
    <EventPanel look={look} title="歼灭礼包" size={[740, 440]} onClose={call(MeChaMsGift, 'onClose')}>
      <list
        name="list"
        direction="horizontal"
        size={[680, 334]}
        gap={12}
        lackCenter
        row={card}
        render={call(MeChaMsGift, 'listCall')}
      />
    </EventPanel>
  </node>
);
