import { Figure, type Looks } from '@game/assets/fish/activity/kit/parts/frames';
import { Icon } from '@game/assets/theme';
import { seasonHallRoomList as SeasonHallRoomList } from '@game/client/handle/Season/hall/seasonHallRoomList';
import { call, type Children } from '@game/engine';
import { POWER_LIMIT_NODES, PowerLimit, SeasonDoor } from './SeasonDoor';
import { SeasonSea } from './SeasonSea';

/** The hall's page on which a season's rooms are chosen. */
export const SeasonRoomList = ({ look, children }: Looks & { children?: Children }) => (
  <node name="seasonNode">
    {children}
    <SeasonSea look={look} />
    <SeasonHallRoomList {...POWER_LIMIT_NODES} />
    <Figure look={look} at={[-248, 10]} scale={0.82} />
    <Icon name="title" picture={`${look}/look/title`} size={[360, 84]} at={[-284, -172]} />
    <SeasonDoor
      look={look}
      name="junior"
      tone="blue"
      title="初级场"
      room={0}
      at={[-10, -34]}
      onClick={call(SeasonHallRoomList, 'onClickCjc')}
    >
      <PowerLimit />
    </SeasonDoor>
    <SeasonDoor
      look={look}
      name="senior"
      tone="purple"
      title="高级场"
      room={1}
      at={[230, -34]}
      onClick={call(SeasonHallRoomList, 'onClickGjc')}
    >
      <PowerLimit />
    </SeasonDoor>
  </node>
);
