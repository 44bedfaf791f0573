/*
 * Builds the page that announces tomorrow's gift, with a floating ship, a time label and four
 * places for awards.
 */
import { PropFrame } from '@game/assets/fish/common3/propFrame/parts/PropFrame';
import { Float } from '@game/assets/fish/room/parts/motion';
import { colors, Glow, LEFT, Rich, Text } from '@game/assets/theme';
import { Activity218giftAwardScript } from '@game/client/handle/layerScript/Activity/218/Activity218giftAwardScript';

/**
 * Both the script and the nodes below take their names from this list, so they cannot drift apart.
 */
const SLOTS = ['slot0', 'slot1', 'slot2', 'slot3'];

/**
 * Subtracting 1.5 centres the four places, at x -204, -68, 68 and 204.
 */
export default (
  <node name="giftNode">
    <Activity218giftAwardScript timeRich="time" awardNode={SLOTS} itemPre={<PropFrame />} />
    <Glow size={[320, 280]} color="#7fd6ff" at={[-180, 86]} />
    <sprite spriteFrame="fish/activity/218/ship" at={[-180, 86]}>
      <Float y={86} />
    </sprite>
    <Text text="明日起航礼包" fontSize={44} color="#5a34b8" anchor={LEFT} at={[-20, 126]} />
    <Rich name="time" font="font/display" fontSize={28} anchor={LEFT} at={[-20, 66]} />
    {SLOTS.map((name, index) => (
      <node name={name} at={[(index - 1.5) * 136, -88]} />
    ))}
    <Text text="次日起登录，礼包通过邮件送达" color={colors.faded} at={[0, -176]} />
  </node>
);
