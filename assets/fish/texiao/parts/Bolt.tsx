import { Animation, type Clip } from '@game/engine';

/** A bolt crackles by jumping between its mirror images. */
const SHAPES = [
  [1, 1],
  [1, -0.8],
  [-1, 1.15],
  [-1, -1],
  [1, 0.7],
  [-1, -1.2],
] as const;

const CRACKLE: Clip = {
  name: 'crackle',
  seconds: 0.36,
  loop: true,
  drive(line, share) {
    const [across, up] = SHAPES[Math.floor(share * SHAPES.length) % SHAPES.length];
    line.children[0].setScale(across, up);
  },
};

/** A line of lightning that reaches `length` to the right of its place. */
export const Bolt = ({ color, length }: { color: 'blue' | 'green' | 'yellow' | 'red'; length: number }) => (
  <node name={`${color}Line`}>
    <Animation clips={[CRACKLE]} playOnLoad />
    <sprite name="bolt" spriteFrame={`fish/texiao/bolt-${color}`} size={[length, 64]} at={[length / 2, 0]} />
  </node>
);
