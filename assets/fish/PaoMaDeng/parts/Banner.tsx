/*
 * Frames an icon and one unwrapped line of rich text, whose mask cuts off whatever runs past the
 * window.
 */
import { colors, Icon, LEFT, Rich, type ToneName } from '@game/assets/theme';
import type { Children } from '@game/engine';

/**
 * The frame is 100 wider. The window spans x = -252 to 308, which leaves 8 units between it and
 * the icon's right edge at -260.
 */
const TEXT_WIDTH = 560;

/** An activity's banner; its script comes as a child. */
export const Banner = ({ name, tone, children }: { name: string; tone: ToneName; children?: Children }) => (
  <sprite name={name} spriteFrame={`theme/button-${tone}`} size={[TEXT_WIDTH + 100, 64]} at={[0, 160]} zIndex={10}>
    {children}
    <Icon picture="fish/room/btn/activity" side={60} at={[-TEXT_WIDTH / 2 - 10, 8]} />
    <mask size={[TEXT_WIDTH, 48]} at={[28, 3]}>
      <layout name="content" type="row" anchor={LEFT} at={[-TEXT_WIDTH / 2, 0]}>
        <Rich name="label" color={colors.white} fontSize={22} outline={colors.night} outlineWidth={2} wrap={false} />
      </layout>
    </mask>
  </sprite>
);
