/*
 * Supplies the parts that the guide prefabs share. Stage stacks them from back to front: the dark
 * with its hole, the caller's children, the ring, the mermaid, the words and the finger. Apart
 * from the children these start hidden, and a layer script reaches them through the names in
 * STAGE_NODES, so a rename must be made in both. The small movements run as looping clips that
 * start on load.
 */
import { CloseButton, colors, Glow, Icon, Outlined, Rays, Rich, Title, Toast } from '@game/assets/theme';
import { ShowTipsAni } from '@game/client/handle/NewPlayerGuide/ShowTipsAni';
import { Animation, type Clip, ease, type TagProps, Widget } from '@game/engine';

/**
 * Ends with a slash, because picture names are appended to it directly.
 */
export const RES = 'fish/newPlayerGuide/res/';
/** The dark reaches every edge from wherever its hole is. */
const DARK_SIZE = [5000, 2000] as const;

/**
 * Wraps a single clip in the list that Animation takes. Tracks should end as they begin, as 22, 6,
 * 22 does, or the repeat shows a jump; the finger's ripple may differ in scale because its opacity
 * is 0 at both ends.
 */
const loop = (seconds: number, nodes: Clip['nodes']): Clip[] => [
  { name: 'idle', seconds, loop: true, easing: ease.sineInOut, nodes },
];

/** The bound fields of `GuideLayer`, for a prefab that holds the `Stage`. */
export const STAGE_NODES = {
  maskNode: 'maskNode',
  maskRectNode: 'hole',
  ringNode: 'ring',
  fingerNode: 'finger',
  frameNode: 'frameNode',
  npcNode: 'npcNode',
  npcRightNode: 'npcRightNode',
};

/** Its tip taps on the node's own place. */
export const Finger = (props: TagProps<'node'>) => (
  <node name="finger" {...props}>
    <Animation
      clips={loop(0.9, {
        hand: { x: [22, 6, 22], y: [-26, -6, -26] },
        ripple: { scale: [0, 0, 0.3, 1, 1.3], opacity: [0, 0, 255, 150, 0] },
      })}
      playOnLoad
    />
    <sprite name="ripple" spriteFrame="theme/bubble" size={[80, 80]} />
    <sprite name="hand" spriteFrame={`${RES}finger`} anchor={[0.3, 0.9]} />
  </node>
);

/**
 * The clip moves the inner figure and not the outer node. Otherwise it would overwrite the place
 * that the caller gives, and the glow would sway along.
 */
export const Mermaid = (props: TagProps<'node'>) => (
  <node {...props}>
    <Animation clips={loop(2.6, { figure: { y: [0, 10, 0], angle: [-2, 2, -2] } })} playOnLoad />
    <Glow size={[420, 420]} color="#9fe8ff" opacity={150} />
    <Icon name="figure" picture={`${RES}guide`} side={360} />
  </node>
);

/**
 * Width and line height follow the font: size 23 gives a frame 414 wide with lines of 29, size 27
 * gives 486 and 33. A size among the props replaces the computed one. The widget holds the shell
 * just outside the top left corner.
 */
export const TipFrame = ({ fontSize = 23, children, ...props }: TagProps<'sprite'> & { fontSize?: number }) => (
  <sprite spriteFrame={`${RES}bubble`} size={[fontSize * 18, 100]} {...props}>
    <ShowTipsAni tipsLab="words" />
    <sprite name="shell" spriteFrame={`${RES}shell`}>
      <Widget left={-18} top={-22} />
    </sprite>
    <Rich name="words" font="font/display" fontSize={fontSize} lineHeight={fontSize + 6} align="center" at={[0, 2]} />
    {children}
  </sprite>
);

/**
 * The negative bottom hangs the hint 38 below the frame that holds it, wherever that frame is.
 * Only the words pulse, down to 150, while the toast behind them stays steady.
 */
const TouchHint = () => (
  <Toast name="img_djjx" size={[200, 30]}>
    <Widget bottom={-38} />
    <Animation clips={loop(1.6, { line: { opacity: [255, 150, 255] } })} playOnLoad />
    <Outlined name="line" text="点击屏幕继续" fontSize={20} />
  </Toast>
);

/** The dark with its hole, what a layer shows on it, and over that the pointer and the words. */
export const Stage = ({ children }: Pick<TagProps<'node'>, 'children'>) => (
  <>
    <node name="maskNode" active={false}>
      <mask name="hole" inverted radius={18} size={[2, 2]}>
        <sprite spriteFrame="theme/white" color="#020c20" opacity={170} size={DARK_SIZE} />
      </mask>
    </node>
    {children}
    <sprite name="ring" spriteFrame={`${RES}ring`} size={[64, 64]} active={false}>
      <Animation clips={loop(0.9, { '.': { opacity: [255, 140, 255] } })} playOnLoad />
    </sprite>
    <Mermaid name="npcNode" at={[390, -150]} active={false} />
    <node name="npcRightNode" at={[-10, -170]} active={false}>
      <TipFrame name="frame_blue" fontSize={27}>
        <TouchHint />
      </TipFrame>
    </node>
    <TipFrame name="frameNode" active={false}>
      <TouchHint />
    </TipFrame>
    <Finger active={false} />
  </>
);

/**
 * The icon and title may be left out, as moduleGuide does. The closing handler is required, since
 * the close button is drawn in any case.
 */
type PropShowProps = TagProps<'node'> & { icon?: string; title?: string; onClose: TagProps<'button'>['onClick'] };

/** A new prop in the light. Its buttons belong at y -150. */
export const PropShow = ({ icon, title = '', onClose, children, ...props }: PropShowProps) => (
  <node at={[0, 70]} active={false} {...props}>
    <Rays size={[420, 420]} color={colors.gold} at={[0, 30]} />
    <sprite spriteFrame="theme/disc-navy" size={[168, 168]} at={[0, 30]} />
    <Title text="获得新道具" fontSize={46} at={[0, 170]} />
    <Icon name="iconSp" picture={icon} side={120} at={[0, 32]} />
    <Outlined name="iconName" text={title} fontSize={30} at={[0, -82]} />
    <CloseButton at={[230, 170]} onClick={onClose} />
    {children}
  </node>
);
