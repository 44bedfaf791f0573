import { Figure } from '@game/assets/fish/activity/kit/parts/frames';
import { BACKDROP_SIZE, Dim, grown, Outlined, TextButton, Toast } from '@game/assets/theme';
import { GodWarSelectCamp } from '@game/client/handle/layerScript/GodWar/GodWarSelectCamp';
import { call, type Pair } from '@game/engine';
import { CampWindow } from './CampWindow';
import { type CampLook, ODIN, ZEUS } from './look';

/** They leave room for the hall's top bar and, on the left, for its way back. */
const SIDE: Pair = [420, 356];
const [X, Y] = [228, -4];

interface SideProps {
  look: CampLook;
  name: string;
  desc: string;
  x: number;
}

const Side = ({ name, look, desc, x }: SideProps) => (
  <node at={[x, Y]}>
    <CampWindow look={look} size={SIDE} scale={0.7} />
    <Figure look={look.look} at={[0, 26]} scale={0.74} />
    <Outlined text={name} fontSize={42} color="#ffe680" outline={look.edge} at={[0, 138]} />
    <Outlined name={desc} fontSize={22} outline={look.edge} wrap size={[262, 90]} at={[Math.sign(x) * 50, -128]} />
  </node>
);

/** Around the side at `x`, while the other one lies in the dark. */
const Light = ({ name, x }: { name: string; x: number }) => (
  <node name={name} at={[x, Y]} active={false}>
    <sprite spriteFrame="widgets/highlight" size={grown(SIDE, 26)} />
    <sprite spriteFrame="theme/round" color="#020c20" opacity={150} size={grown(SIDE, 10)} at={[-2 * x, 0]} />
  </node>
);

/** The draw of a camp, over the god war's page. */
export const SelectCamp = () => (
  <node name="godWarSelectCamp" zIndex={10}>
    <GodWarSelectCamp />
    <Dim size={BACKDROP_SIZE} opacity={225} />
    <Side look={ODIN} name="英灵神殿" desc="adDesc" x={-X} />
    <Side look={ZEUS} name="宙斯神宫" desc="zsDesc" x={X} />
    <Light name="adBox" x={-X} />
    <Light name="zsBox" x={X} />
    <Toast size={[292, 50]} at={[0, -102]}>
      <Outlined text="神谕将为你选定阵营" fontSize={28} color="#ffe680" />
    </Toast>
    <TextButton
      name="join"
      text="加入阵营"
      size={[230, 70]}
      at={[0, -164]}
      onClick={call(GodWarSelectCamp, 'clickJoinCampCb')}
    />
  </node>
);
