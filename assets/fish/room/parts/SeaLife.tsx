import { NewYearSkinScript } from '@game/client/handle/hall/NewYearSkinScript';
import { HallPrefabHandleBg } from '@game/client/handle/hall/screen/HallPrefabHandleBg';
import { Animation, type Clip, type Pair, Particles } from '@game/engine';

/** Where each fish of a shoal swims, behind its leader. */
const SHOAL: Pair[] = [
  [0, 0],
  [44, 16],
  [52, -18],
  [96, 2],
  [128, -22],
];

/** The fish look to the left; a shoal that starts on the left is mirrored. */
function Shoal({ from: [x, y], seconds }: { from: Pair; seconds: number }) {
  const crossing: Clip = {
    name: 'cross',
    seconds,
    loop: true,
    nodes: { '.': { x: [x, -1.4 * x], y: [y, y + 14, y - 8, y] } },
  };
  return (
    <node name="shoal" at={[x, y]} scale={[Math.sign(x), 1]} opacity={110}>
      <Animation clips={[crossing]} playOnLoad />
      {SHOAL.map((at, index) => (
        <sprite spriteFrame="fish/room/res/shoalFish" scale={1 - 0.07 * index} at={at} />
      ))}
    </node>
  );
}

const Rising = ({ name, picture }: { name: string; picture: string }) => (
  <node name={name} size={[1300, 300]} at={[0, -200]}>
    <NewYearSkinScript />
    <Particles
      spriteFrame={picture}
      rate={2.5}
      life={[5, 9]}
      speed={[25, 60]}
      direction={[82, 98]}
      diameter={[8, 24]}
      gravity={-4}
    />
  </node>
);

/** What moves in the sea behind the hall. */
export const SeaLife = () => (
  <node name="seaLife">
    <HallPrefabHandleBg p_animNodeAry={['shoals']} />
    <node name="shoals">
      <Shoal from={[720, 196]} seconds={34} />
      <Shoal from={[-720, -204]} seconds={46} />
    </node>
    <Rising name="bubbles" picture="theme/bubble" />
    <Rising name="newYearSparks" picture="theme/sparkle" />
  </node>
);
