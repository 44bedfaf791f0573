import { Poster, POSTER_SIZE, type PosterLook } from '@game/assets/fish/room/parts/Poster';
import { Float } from '@game/assets/fish/room/parts/motion';
import { colors, Outlined } from '@game/assets/theme';
import type { HandlerCall, TagProps } from '@game/engine';

type DoorProps = TagProps<'button'> & PosterLook & { trophy: 'junior' | 'senior'; onClick: HandlerCall };

/** The way into one of a season's two rooms. Its children lie on the poster. */
export const SeasonDoor = ({ tone, title, trophy, children, ...props }: DoorProps) => (
  <button size={POSTER_SIZE} {...props}>
    <Poster tone={tone} title={title}>
      <sprite spriteFrame={`fish/Season/hall/res/${trophy}`} at={[0, 72]}>
        <Float y={72} seconds={3} />
      </sprite>
      {children}
    </Poster>
  </button>
);

/** The bindings of a `seasonHallRoomList` whose doors "junior" and "senior" each hold a `PowerLimit`. */
export const POWER_LIMIT_NODES = {
  p_noLimit: ['junior/poster/noLimit', 'senior/poster/noLimit'],
  p_limitLb: ['junior/poster/limit', 'senior/poster/limit'],
};

export const PowerLimit = () => (
  <>
    <Outlined name="noLimit" text="无战力限制" fontSize={20} color={colors.gold} at={[0, -68]} active={false} />
    <Outlined name="limit" fontSize={24} color={colors.gold} at={[30, -68]} active={false}>
      <Outlined text="战力" fontSize={20} at={[-54, 0]} />
    </Outlined>
  </>
);
