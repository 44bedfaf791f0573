/*
 * Gives the artifact views their common parts: the turning seal, the card, the star row, the
 * full-screen backdrop and the showcase. They set defaults first and spread the caller's props
 * after them, so a view can change size, opacity or place. `Sky` puts its close button after the
 * children, so it lies above the view's content.
 */
import { BACKDROP_SIZE, CloseButton, Icon, type SpriteProps } from '@game/assets/theme';
import { StarRow } from '@game/client/handle/layerScript/shenQi/StarRow';
import { range } from '@game/common/range';
import { Animation, type Children, type Clip, type HandlerCall, type NodeProps } from '@game/engine';
import { look, RES } from './look';

/**
 * The '.' stands for the node that carries the animation. A full turn ends where it began, so the
 * loop is seamless, at 9 degrees a second.
 */
const TURN: Clip = { name: 'turn', seconds: 40, loop: true, nodes: { '.': { angle: [0, -360] } } };

export const Seal = (props: SpriteProps) => (
  <sprite name="seal" spriteFrame={`${RES}seal`} opacity={140} {...props}>
    <Animation clips={[TURN]} playOnLoad />
  </sprite>
);

export const Plaque = (props: SpriteProps) => <sprite spriteFrame={`${RES}card`} {...props} />;

/**
 * The stars are named `xing0`, `xing1` and so on beside the `StarRow` script in the same layout.
 * `picture` swaps the image for another one under `RES`.
 */
export const Stars = ({ side, picture = 'star', ...props }: NodeProps & { side: number; picture?: string }) => (
  <layout name="stars" gap={2} {...props}>
    <StarRow />
    {range(0, 4).map(index => (
      <sprite name={`xing${index}`} spriteFrame={RES + picture} size={[side, side]} />
    ))}
  </layout>
);

/** The night sky over the whole screen. Its children are the view's script and its content. */
export const Sky = ({ name, onClose, children }: { name: string; onClose: HandlerCall; children?: Children }) => (
  <blocker name={name} spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
    {children}
    <node name="node">
      <CloseButton name="continueClickBtn" at={[520, 272]} onClick={onClose} />
    </node>
  </blocker>
);

/** Where an `ArtifactPage` shows its artifact. */
export const Showcase = (props: NodeProps) => (
  <node {...props}>
    <Seal />
    <node name="figure" scale={1.25} />
    <Icon name="sqName" size={[260, 64]} at={[0, 240]} />
  </node>
);
