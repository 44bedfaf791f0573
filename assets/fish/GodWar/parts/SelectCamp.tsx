import { Figure } from '@game/assets/fish/activity/kit/parts/frames';
import { BACKDROP_SIZE, Dim, grown, Outlined, TextButton } from '@game/assets/theme';
import { GodWarSelectCamp } from '@game/client/handle/layerScript/GodWar/GodWarSelectCamp';
import { call, type Pair } from '@game/engine';
import { CampWindow } from './CampWindow';
import { type CampLook, ODIN, ZEUS } from './look';

const SIDE: Pair = [470, 440];

const [X, Y] = [264, 18];

interface SideProps {
  look: CampLook;
  name: string;
  desc: string;
  x: number;
}

const Side = ({ name, look, desc, x }: SideProps) => (
  <node at={[x, Y]}>
    <CampWindow look={look} size={SIDE} scale={0.76} />
    <Figure look={look.look} at={[0, 34]} scale={0.94} />
    <Outlined text={name} fontSize={44} color="#ffe680" outline={look.edge} at={[0, 186]} />
    <Outlined name={desc} fontSize={22} outline={look.edge} wrap size={[400, 64]} at={[0, -172]} />
  </node>
);

/** Around the side at `x`, while the other one lies in the dark. */
const Light = ({ name, x }: { name: string; x: number }) => (
  <node name={name} at={[x, Y]} active={false}>
    <sprite spriteFrame="widgets/highlight" size={grown(SIDE, 26)} />
    <sprite spriteFrame="theme/round" color="#020c20" opacity={150} size={grown(SIDE, 10)} at={[-2 * x, 0]} />
  </node>
);

/** The draw of a camp, over the whole hall. */
export const SelectCamp = () => (
  <node name="godWarSelectCamp" zIndex={10}>
    <GodWarSelectCamp />
    <Dim size={BACKDROP_SIZE} opacity={225} />
    <Side look={ODIN} name="英灵神殿" desc="adDesc" x={-X} />
    <Side look={ZEUS} name="宙斯神宫" desc="zsDesc" x={X} />
    <Light name="adBox" x={-X} />
    <Light name="zsBox" x={X} />
    <Outlined text="神谕将为你选定阵营" fontSize={34} color="#ffe680" at={[0, 286]} />
    <TextButton
      name="join"
      text="加入阵营"
      size={[240, 76]}
      at={[0, -264]}
      onClick={call(GodWarSelectCamp, 'clickJoinCampCb')}
    />
  </node>
);
