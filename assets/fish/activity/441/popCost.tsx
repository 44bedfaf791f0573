/*
 * Asks the player to confirm taking a seat. The script receives the names of three texts,
 * question, raise and pay, which stand empty here, and the close and sure buttons call back into
 * it.
 */
import { Text, TextButton } from '@game/assets/theme';
import { Activity441ZwCost } from '@game/client/handle/layerScript/Activity/441/questions';
import { SEAT_HOURS } from '@game/common/data/dragonBoats';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

/**
 * The plus sign is a text of its own, so the value put into raise must come without one. The hours
 * come from SEAT_HOURS, which keeps the wording in step with that constant.
 */
export default (
  <node name="popCost">
    <Activity441ZwCost tipsTitle="question" costTitle="raise" awardTitle="pay" />
    <EventPanel look={look} title="抢占座位" size={[600, 390]} onClose={call(Activity441ZwCost, 'clickClose')}>
      <Text name="question" fontSize={28} size={[520, 40]} at={[0, 102]} />
      <layout gap={6} at={[0, 52]}>
        <Text text="坐下后每次助威人气" fontSize={22} />
        <Text text="+" fontSize={24} color="#2b8a3e" />
        <Text name="raise" fontSize={24} color="#2b8a3e" />
      </layout>
      <layout gap={6} at={[0, 14]}>
        <Text text="并立即获得幸运豆" fontSize={22} />
        <Text name="pay" fontSize={24} color="#d2521b" />
      </layout>
      <Text text={`座位最多保留${SEAT_HOURS}小时。抢座即支持该战船，确定后无法更改`} fontSize={20} at={[0, -26]} />
      <TextButton name="ok" text="确定" at={[0, -92]} onClick={call(Activity441ZwCost, 'clickSure')} />
    </EventPanel>
  </node>
);
