import type { Looks } from '@game/assets/fish/activity/kit/parts/frames';
import { Poster, POSTER_SIZE, type PosterLook } from '@game/assets/fish/room/parts/Poster';
import { Float } from '@game/assets/fish/room/parts/motion';
import { colors, Outlined, type TextProps } from '@game/assets/theme';
import type { HandlerCall, TagProps } from '@game/engine';

const GUEST_Y = 86;

type DoorProps = TagProps<'button'> &
  Looks &
  PosterLook & {
    room: 0 | 1;
    /** What awaits the player there. */
    promise?: string;
    onClick: HandlerCall;
  };

/** The line between a door's title and its button. */
const DoorNote = (props: TextProps) => <Outlined fontSize={20} color={colors.gold} at={[0, -68]} {...props} />;

/** The way into a season's junior or senior room, with a guest who is met there. Its children lie on the poster. */
export const SeasonDoor = ({ look, tone, title, room, promise, children, ...props }: DoorProps) => (
  <button size={POSTER_SIZE} {...props}>
    <Poster tone={tone} title={title} spriteFrame={`${look}/hall/door${room}`}>
      <sprite spriteFrame={`${look}/hall/guest${room}`} at={[0, GUEST_Y]}>
        <Float y={GUEST_Y} seconds={3 + 0.4 * room} />
      </sprite>
      {promise !== undefined && <DoorNote text={promise} />}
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
    <DoorNote name="noLimit" text="无战力限制" active={false} />
    <DoorNote name="limit" fontSize={24} at={[30, -68]} active={false}>
      <Outlined text="战力" fontSize={20} at={[-54, 0]} />
    </DoorNote>
  </>
);
