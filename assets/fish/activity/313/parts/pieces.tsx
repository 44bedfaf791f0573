import {
  Cell,
  colors,
  Glow,
  grown,
  Icon,
  LEFT,
  Outlined,
  pictureFont,
  Rays,
  RIGHT,
  SignButton,
  type SpriteProps,
  type TextProps,
} from '@game/assets/theme';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { RedPointScript } from '@game/client/util/redpoint/RedPointScript';
import { Animation, type Clip, ease, type HandlerCall, type NodeProps, type Pair, type TagProps } from '@game/engine';
import { look, res } from './look';

/** Counts come with the letters "w" and "y" for their units. */
export const UNITS = pictureFont({ w: '万', y: '亿' }, 'white');

export const propIcon = ({ id }: { id: number }) => `fish/bag/icon/${id}`;

export const Golden = (props: TextProps) => <Outlined color={colors.gold} outline="#3a1430" {...props} />;

/** A dark plate on the landscape. */
export const Night = (props: SpriteProps) => <sprite name="night" spriteFrame={res('night')} {...props} />;

const HEAD_HEIGHT = 54;

/** A framed sheet of paper with a strip for its title. Its children count from its middle. */
export function Board({ title, size, children, ...props }: NodeProps & { title?: string; size: Pair }) {
  const [width, height] = size;
  return (
    <node name="board" size={size} {...props}>
      <sprite spriteFrame={`${look}/look/frame`} size={grown(size, 20)} />
      <sprite
        spriteFrame={`${look}/look/paper`}
        size={[width - 22, height - HEAD_HEIGHT - 11]}
        at={[0, (11 - HEAD_HEIGHT) / 2]}
      />
      {title !== undefined && (
        <Golden text={title} fontSize={28} anchor={LEFT} at={[28 - width / 2, (height - HEAD_HEIGHT) / 2]} />
      )}
      {children}
    </node>
  );
}

/** Each page has its own, beside the hub's close button. */
export const RuleButton = ({ onClick }: { onClick: HandlerCall }) => (
  <SignButton sign="help" at={[440, 278]} onClick={onClick} />
);

/** Follows the red point of that key. */
export const Dot = (props: NodeProps & { name: string }) => (
  <sprite spriteFrame="theme/dot" {...props}>
    <RedPointScript />
  </sprite>
);

/** A cell with its `AwardIconComponent`, hidden until it is filled. */
export const Slot = ({ side = 64, dark, ...props }: NodeProps & { side?: number; dark?: boolean }) => (
  <sprite
    name="slot"
    spriteFrame={dark ? 'theme/cell-dark' : 'theme/cell'}
    size={[side, side]}
    active={false}
    {...props}
  >
    <AwardIconComponent AwardBreak />
    <Icon side={side * 0.76} at={[0, side * 0.05]} />
    <label
      name="cnt"
      font={UNITS}
      fontSize={Math.max(18, side / 4)}
      size={[side - 8, 26]}
      anchor={RIGHT}
      at={[side / 2 - 4, 14 - side / 2]}
    />
  </sprite>
);

export const slotNames = (count: number) => Array.from({ length: count }, (_, index) => `slot${index}`);

export const Slots = ({
  count,
  side,
  dark,
  ...props
}: TagProps<'layout'> & { count: number; side?: number; dark?: boolean }) => (
  <layout name="slots" gap={8} {...props}>
    {slotNames(count).map(name => (
      <Slot name={name} side={side} dark={dark} />
    ))}
  </layout>
);

/** What is held of a prop against what is needed: "icon", "layout/have" and "layout/need". */
export const Cost = ({ children, ...props }: SpriteProps) => (
  <sprite name="cost" spriteFrame="theme/round" color="#12103a" size={[176, 44]} {...props}>
    <Icon side={52} at={[-66, 2]} />
    <layout name="layout" at={[16, 0]}>
      <Outlined name="have" fontSize={24} />
      <Outlined name="need" fontSize={24} />
    </layout>
    {children}
  </sprite>
);

/** A prop in the limelight, with its "cnt". */
export const Showpiece = ({ prop, ...props }: NodeProps & { prop: { id: number } }) => (
  <node name="showpiece" {...props}>
    <Rays size={[190, 190]} color="#ffc21a" />
    <Cell icon={propIcon(prop)} side={108} />
  </node>
);

const HOVER: Clip = {
  name: 'hover',
  seconds: 3,
  loop: true,
  easing: ease.sineInOut,
  nodes: { body: { y: [0, 9, 0] }, 'body/arm': { angle: [2, -4, 2] } },
};

/** A hunter who takes blows also has the face of one who is hit. */
export const Hunter = ({ isHittable = false, ...props }: NodeProps & { isHittable?: boolean }) => (
  <node name="hunter" {...props}>
    <Animation clips={[HOVER]} playOnLoad />
    <Glow color="#bff4ff" opacity={130} size={[340, 340]} />
    <sprite name="body" spriteFrame={res('hunter')}>
      {isHittable && <sprite name="caught" spriteFrame={res('caught')} active={false} />}
      <sprite name="arm" spriteFrame={res('arm')} />
    </sprite>
  </node>
);
