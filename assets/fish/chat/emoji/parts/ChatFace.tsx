import { Animation, type Clip } from '@game/engine';

const WOBBLE: Clip = {
  name: 'wobble',
  seconds: 1.6,
  loop: true,
  nodes: { face: { angle: [0, 8, -8, 5, 0, 0, 0, 0], scale: [1, 1.1, 1.1, 1.04, 1, 1, 1, 1] } },
};

/** One of the chat's faces, which wobbles now and then. */
export const ChatFace = ({ name }: { name: string }) => (
  <node name={name} size={[48, 48]}>
    <Animation clips={[WOBBLE]} playOnLoad />
    <sprite name="face" spriteFrame={`fish/chat/emoji/${name}`} />
  </node>
);
