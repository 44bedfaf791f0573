import { Figure } from '@game/assets/fish/activity/kit/parts/frames';
import { Caption, Digits, grown, Icon, Outlined, tones } from '@game/assets/theme';
import { GodWarHallRoomScript } from '@game/client/handle/layerScript/GodWar/GodWarHallRoomScript';
import { call, type Pair } from '@game/engine';
import { type CampLook, ODIN, ZEUS } from './parts/look';
import { SelectCamp } from './parts/SelectCamp';

const ROOM: Pair = [384, 400];

interface RoomProps extends CampLook {
  hall: string;
  enemy: string;
  x: number;
}

const Room = ({ camp, look, edge, hall, enemy, x }: RoomProps) => (
  <button
    name={`room${camp}`}
    size={ROOM}
    at={[x, -6]}
    onClick={call(GodWarHallRoomScript, 'clickRoomCb', String(camp))}
  >
    <sprite spriteFrame={`${look}/look/frame`} size={grown(ROOM, 20)} />
    <mask size={grown(ROOM, -8)} radius={28}>
      <sprite spriteFrame={`${look}/look/backdrop`} scale={0.7} />
    </mask>
    <Figure look={look} at={[0, 20]} scale={0.72} />
    <Outlined text={hall} fontSize={42} color="#ffe680" outline={edge} at={[0, 140]} />
    <sprite spriteFrame="theme/pill" size={[270, 48]} at={[0, -104]}>
      <Icon picture="theme/coin" side={52} at={[-118, 0]} />
      <Digits name={`pool${camp}`} tone="gold" fontSize={32} size={[200, 40]} at={[18, 0]} />
    </sprite>
    <sprite spriteFrame="theme/button-go" size={[160, 58]} at={[0, -160]}>
      <Caption tone="go" text="进入" fontSize={28} at={[0, 3]} />
    </sprite>
    <sprite name={enemy} spriteFrame="theme/button-red" size={[104, 48]} at={[-136, 176]} angle={8} active={false}>
      <Outlined text="敌方" fontSize={26} outline={tones.red.edge} at={[0, 2]} />
    </sprite>
  </button>
);

export default (
  <node name="godWarHallRoomView">
    <GodWarHallRoomScript
      selectMode={<SelectCamp />}
      roomMode="roomMode"
      pools={['pool1', 'pool2']}
      enemyAd="enemyAd"
      enemyZs="enemyZs"
    />
    <node name="roomMode" active={false}>
      <Room {...ODIN} hall="英灵神殿" enemy="enemyAd" x={-162} />
      <Room {...ZEUS} hall="宙斯神宫" enemy="enemyZs" x={242} />
    </node>
  </node>
);
