import { BACKDROP_SIZE, Dim, Text } from '@game/assets/theme';
import { type Clip, ease, Skeleton } from '@game/engine';
import { look } from './look';

/** The letter comes flying. */
const ARRIVE: Clip = {
  name: 'animation1',
  seconds: 1.3,
  nodes: {
    letter: {
      opacity: [0, 255, 255],
      x: [
        [0, -620],
        [0.9, 0, ease.quadOut],
      ],
      y: [
        [0, 260],
        [0.9, 0, ease.quadOut],
      ],
      angle: [0, -340, -360, -354, -366, -360],
    },
  },
};

/** It opens, and can be read. */
const OPEN: Clip = {
  name: 'animation3',
  seconds: 2.6,
  nodes: {
    letter: {
      opacity: [
        [0, 255],
        [0.3, 0],
      ],
      scale: [
        [0, 1],
        [0.3, 1.5],
      ],
    },
    paper: {
      opacity: [
        [0.1, 0],
        [0.35, 255],
        [2.2, 255],
        [2.6, 0],
      ],
      scale: [
        [0.1, 0.3],
        [0.6, 1, ease.backOut],
      ],
    },
  },
};

/** The "mask" and the letter "email", which greet a player once. */
export const Welcome = () => (
  <>
    <blocker name="mask" size={BACKDROP_SIZE} active={false}>
      <Dim />
    </blocker>
    <node name="email" active={false}>
      <Skeleton clips={[ARRIVE, OPEN]} />
      <sprite name="letter" spriteFrame={`${look}/letter`} opacity={0} />
      <sprite name="paper" spriteFrame={`${look}/paper`} opacity={0}>
        <sprite spriteFrame={`${look}/welcome`} at={[0, 60]} />
        <Text
          text={'海风一直记得你\n这一周的礼物，天天有一份'}
          fontSize={26}
          lineHeight={40}
          align="center"
          at={[0, -16]}
        />
      </sprite>
    </node>
  </>
);
