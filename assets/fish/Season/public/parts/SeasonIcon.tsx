import { IconFace, ROOM_SIDE } from '@game/assets/fish/room/parts/ActivityIcon';
import { SeasonExpressEntrance } from '@game/client/handle/Season/SeasonExpressEntrance';
import { call } from '@game/engine';

type ViewName = SeasonExpressEntrance['p_viewName'];

/** A season's whole icon in its rooms: an "entrance_" prefab. `view` is the key of the play that it opens. */
export const SeasonIcon = ({ picture, view }: { picture: string; view: ViewName }) => (
  <node name="seasonIcon" size={[88, 88]}>
    <SeasonExpressEntrance rp="redDot" p_viewName={view} />
    <IconFace picture={picture} side={ROOM_SIDE} onClick={call(SeasonExpressEntrance, 'clickIconCb')} />
  </node>
);
