import { Icon, RedDot } from '@game/assets/theme';
import { Sway } from '@game/assets/fish/room/parts/Sway';
import { ActivityEntrance } from '@game/client/handle/layerScript/Activity/ActivityEntrance';
import { RedPointScript } from '@game/client/util/redpoint/RedPointScript';
import { call, type Children } from '@game/engine';

const SIDE = 132;

/** An event's whole large entrance. One with a script of its own passes that as a child. */
export const EventEntrance = ({
  look,
  type,
  side = SIDE,
  children = <ActivityEntrance />,
}: {
  look: string;
  type: number;
  /** Less, for one that the hall scales down less than most. */
  side?: number;
  children?: Children;
}) => (
  <button name={`entrance${type}`} size={[side, side]} onClick={call(ActivityEntrance, 'onClickIcon')}>
    {children}
    <Icon picture={`${look}/look/icon`} side={side}>
      <Sway />
    </Icon>
    <RedDot name={`ACT_${type}`} at={[side * 0.32, side / 3]} scale={1.25}>
      <RedPointScript />
    </RedDot>
  </button>
);
