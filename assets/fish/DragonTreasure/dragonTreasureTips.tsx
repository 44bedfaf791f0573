/*
 * Asks the player whether to use or give up the free draws left in a room, with the two buttons
 * calling `DragonTreasureTips`.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { colors, Text, TextButton, Title } from '@game/assets/theme';
import { DragonTreasureTips } from '@game/client/handle/layerScript/DragonTreasure/DragonTreasureTips';
import { call } from '@game/engine';
import { TREASURE } from './parts/measures';
import { RES } from './parts/ring';

/**
 * The sentence is split over a centred row, so the fixed words move along when `room` or `count`
 * gets longer. The order of the children is the word order.
 */
export default (
  <node name="dragonTreasureTips">
    <DragonTreasureTips roomNameLab="room" cntLab="count" />
    <EventPanel look={TREASURE} title="龙宫夺宝" size={[620, 420]}>
      <sprite spriteFrame={`${RES}dragon`} scale={0.8} at={[0, 96]} />
      <layout type="row" gap={8} align="center" at={[0, 0]}>
        <Text text="您在" fontSize={26} />
        <Text name="room" fontSize={30} color={colors.bad} />
        <Text text="还有" fontSize={26} />
        <Title name="count" fontSize={40} />
        <Text text="次免费夺宝" fontSize={26} />
      </layout>
      <TextButton tone="red" text="放弃" at={[-110, -104]} onClick={call(DragonTreasureTips, 'onClickGiveUp')} />
      <TextButton text="前往" at={[110, -104]} onClick={call(DragonTreasureTips, 'onClickGo')} />
    </EventPanel>
  </node>
);
