/*
 * Builds the bar for messages that run across the hall. The bar starts hidden, and the mask cuts
 * the text off at the edges that the script exports.
 */
import { colors, Icon, LEFT, Rich, Toast } from '@game/assets/theme';
import { MARQUEE_EDGES, SystemMessageScript } from '@game/client/handle/hall/marquee/SystemMessageScript';

const { left, right } = MARQUEE_EDGES;

/**
 * The mask's anchor makes its sides fall exactly on left and right, even when these are not
 * mirrored: with -200 and 300 it would be -200 / -500 = 0.4, so 200 of the 500 lie to the left of
 * zero. The text starts at right, just out of sight.
 */
export const MarqueeBar = () => (
  <node name="sysMsg">
    <SystemMessageScript bgSp="bg" />
    <Toast name="bg" size={[right - left + 50, 44]} at={[(left + right) / 2 - 21, 0]} active={false}>
      <Icon picture="fish/room/btn/notice" side={30} at={[(left - right) / 2 + 1, 0]} />
    </Toast>
    <mask size={[right - left, 40]} anchor={[left / (left - right), 0.5]}>
      <Rich name="msgLab" color={colors.white} lineHeight={40} wrap={false} anchor={LEFT} at={[right, 0]} />
    </mask>
  </node>
);
