/*
 * Lays out the hall in two modes, the choice of a camp and the pair of camp rooms, and hands the
 * script the first as an element. The rooms start inactive. Clicking one passes its camp number,
 * as a string, to a single handler.
 */
import { Figure } from '@game/assets/fish/activity/kit/parts/frames';
import { ButtonFace, Digits, Icon, Outlined, tones } from '@game/assets/theme';
import { GodWarHallRoomScript } from '@game/client/handle/layerScript/GodWar/GodWarHallRoomScript';
import { CAMP_ROOM } from '@game/common/data/godWar';
import { priceInWords } from '@game/common/data/rooms';
import { call, type Pair } from '@game/engine';
import { CampWindow } from './parts/CampWindow';
import { type CampLook, ODIN, ZEUS } from './parts/look';
import { SelectCamp } from './parts/SelectCamp';

const ROOM: Pair = [368, 380];
/**
 * Spread into both the normal and the grey button face, so the grey one covers the other exactly
 * when the enemy node is switched on.
 */
const ENTER = { text: '进入', size: [154, 52], at: [0, -149], active: true } as const;

interface RoomProps {
  look: CampLook;
  hall: string;
  enemy: string;
  x: number;
}

/**
 * The enemy node must stay the last child, as its grey face and red tag have to lie over the rest.
 */
const Room = ({ look, hall, enemy, x }: RoomProps) => (
  <button
    name={`room${look.camp}`}
    size={ROOM}
    at={[x, -16]}
    onClick={call(GodWarHallRoomScript, 'clickRoomCb', String(look.camp))}
  >
    <CampWindow look={look} size={ROOM} scale={0.7} />
    <Figure look={look.look} at={[0, 20]} scale={0.7} />
    <Outlined text={hall} fontSize={42} color="#ffe680" outline={look.edge} at={[0, 136]} />
    <sprite spriteFrame="theme/pill" size={[270, 48]} at={[0, -96]}>
      <Icon picture="theme/coin" side={52} at={[-118, 0]} />
      <Digits name={`pool${look.camp}`} tone="gold" fontSize={32} size={[200, 40]} at={[18, 0]} />
    </sprite>
    <Outlined text={priceInWords(CAMP_ROOM)} fontSize={20} outline={look.edge} at={[0, -60]} />
    <ButtonFace {...ENTER} />
    <node name={enemy} active={false}>
      <ButtonFace tone="grey" {...ENTER} />
      <sprite spriteFrame="theme/button-red" size={[104, 48]} at={[-130, 166]} angle={8}>
        <Outlined text="敌方" fontSize={26} outline={tones.red.edge} at={[0, 2]} />
      </sprite>
    </node>
  </button>
);

/**
 * The pool names must match `pool` plus the camp number that Room builds. The rooms stand 384
 * apart and are 368 wide, which leaves 16 between them.
 */
export default (
  <node name="godWarHallRoomView">
    <GodWarHallRoomScript selectMode={<SelectCamp />} pools={['pool1', 'pool2']} />
    <node name="roomMode" active={false}>
      <Room look={ODIN} hall="英灵神殿" enemy="enemyAd" x={-148} />
      <Room look={ZEUS} hall="宙斯神宫" enemy="enemyZs" x={236} />
    </node>
  </node>
);
