import { Icon, RedDot } from '@game/assets/theme';
import { Sway } from '@game/assets/fish/room/parts/Sway';
import { HallActIconListScript } from '@game/client/handle/hall/icons/HallActIconListScript';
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

const SMALL_SIDE = 112;

/**
 * An event's whole animated icon for the right column. The lists give it no size, so it takes that of its button, which
 * a room's list adopts by the name "btn".
 */
export const SideEntrance = ({ look, type }: { look: string; type: number }) => (
  <layout name={`enterance_${type}`}>
    <HallActIconListScript newYearBgNode="newYearBg" iconBtn="btn" iconSp="icon" redPointNode={`ACT_${type}`} />
    <button name="btn" size={[SMALL_SIDE, SMALL_SIDE]} onClick={call(HallActIconListScript, 'onClickIcon')}>
      <sprite name="newYearBg" spriteFrame="fish/room/act_Icon/newYearGround" scale={1.25} active={false} />
      <Icon picture={`${look}/look/icon`} side={SMALL_SIDE}>
        <Sway />
      </Icon>
      <RedDot name={`ACT_${type}`} at={[36, 40]} scale={1.25}>
        <RedPointScript />
      </RedDot>
    </button>
  </layout>
);
