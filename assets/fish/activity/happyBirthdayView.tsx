/*
 * Shows the anniversary pop-up: two sentences with a number in each, and a button that hands the
 * claim to HappyBirthDayScript.
 */
import { colors, Icon, Panel, Rays, Text, TextButton } from '@game/assets/theme';
import { HappyBirthDayScript } from '@game/client/handle/hall/rewards/HappyBirthDayScript';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call } from '@game/engine';

/**
 * Only the middle text carries the name, so the script can replace the number while the words
 * around it stay; the row layout then makes room for its width.
 */
const Count = ({ name, before, after, y }: { name: string; before: string; after: string; y: number }) => (
  <layout type="row" gap={8} at={[0, y]}>
    <Text text={before} fontSize={26} />
    <Text name={name} fontSize={38} color={colors.bad} />
    <Text text={after} fontSize={26} />
  </layout>
);

/**
 * The script's `days` and `years` must match the names of the two Count rows.
 */
export default (
  <node name="happyBirthdayView">
    <HappyBirthDayScript p_dayLb="days" p_yearLb="years" />
    <DestroyUnLockPopViewList />
    <Panel title="周年快乐" size={[600, 480]} />
    <Rays size={[260, 260]} at={[0, 72]} />
    <Icon picture="fish/room/res/hero-birthday" side={170} at={[0, 80]} />
    <Count name="days" before="你已陪伴我们" after="天" y={-34} />
    <Count name="years" before="这份" after="周年礼物请收下" y={-84} />
    <TextButton
      name="claim"
      text="领取"
      size={[220, 68]}
      at={[0, -162]}
      onClick={call(HappyBirthDayScript, 'onGetClick')}
    />
  </node>
);
