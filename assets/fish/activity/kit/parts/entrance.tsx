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
  children = <ActivityEntrance />,
}: {
  look: string;
  type: number;
  children?: Children;
}) => (
  <button name={`entrance${type}`} size={[SIDE, SIDE]} onClick={call(ActivityEntrance, 'onClickIcon')}>
    {children}
    <Icon picture={`${look}/look/icon`} side={SIDE}>
      <Sway />
    </Icon>
    <RedDot name={`ACT_${type}`} at={[42, 44]} scale={1.25}>
      <RedPointScript />
    </RedDot>
  </button>
);
