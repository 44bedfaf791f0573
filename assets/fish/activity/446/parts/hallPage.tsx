/*
 * Lays out the hall: five guests on pedestals, a row of buttons below, a side sheet of goals that
 * slides in and out, and a set of hearts that start hidden. Clicks and the rendering of the goals
 * go to Activity446Main, which this tree refers to but does not mount itself. The clips address
 * child nodes by name, such as "body", "heart" and "sheet", so those names must stay in step with
 * the markup.
 */
import {
  Bar,
  buttonSizes,
  Glow,
  Icon,
  Outlined,
  RoundButton,
  Row,
  SignButton,
  Text,
  TextButton,
} from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { Activity446Main, HallButton } from '@game/client/handle/layerScript/Activity/446/Activity446Main';
import { Animation, call, type Clip, ease, type Pair, Skeleton } from '@game/engine';
import { Purse } from '../../kit/parts/frames';
import { look } from './look';

/**
 * Each name serves both as the node's name and as the picture's file name, and the position in the
 * list sets the guest's place and the tempo of the dance.
 */
const GUESTS = ['drummer', 'juggler', 'floater', 'conjurer', 'singer'];
const GUEST_PITCH = 134;
const HEARTS: Pair[] = [
  [-250, -60],
  [-96, 10],
  [40, -70],
  [176, 10],
  [-20, 90],
];
/**
 * The widths of the sheet's parts derive from this one: the paper is 232, the frame 266, the list
 * 220, a goal's button 214 and its row 212, each inside the one before it apart from the paper,
 * which lies within the frame.
 */
const REVELRY_WIDTH = 232;
/**
 * Distance the sheet travels to the right of its parent at x 444. At 460 its centre is at 904, and
 * its frame, 133 to each side, begins at 771.
 */
const OFF_SCREEN = 460;

/** Each has a rhythm of its own. */
const dance = (index: number): Clip => ({
  name: 'animation',
  seconds: 1.1 + index * 0.14,
  loop: true,
  nodes: { body: { y: [0, 16, 0, 9, 0], angle: [0, 5, 0, -5, 0], scaleY: [1, 1.04, 0.97, 1.02, 1] } },
});

/**
 * Opacity is 0 at both ends, so a heart neither pops in nor lingers when the clip has run out.
 */
const RISE: Clip = {
  name: 'animation',
  seconds: 1.3,
  nodes: {
    heart: { y: [0, 90, 150], scale: [0.3, 1.25, 1.05, 1], angle: [-10, 12, -8, 0], opacity: [0, 255, 255, 0] },
  },
};

/**
 * Moves only the "sheet" child, so the offsets are relative to the fixed "revelry" node. With
 * equal ends the clip simply holds the sheet in place.
 */
const slide = (name: string, seconds: number, from: number, to: number): Clip => ({
  name,
  seconds,
  nodes: {
    sheet: {
      x: [
        [0, from],
        [seconds, to, ease.sineInOut],
      ],
    },
  },
});

/**
 * In ends at 0, where Idle holds, and Out ends at OFF_SCREEN, where Hide holds. The short holding
 * clips put the sheet in either state without a visible slide.
 */
const REVELRY_CLIPS = [
  slide('helpRevelryIn', 0.35, OFF_SCREEN, 0),
  slide('helpRevelryOut', 0.35, 0, OFF_SCREEN),
  slide('helpRevelryIdle', 0.1, 0, 0),
  slide('helpRevelryHide', 0.1, OFF_SCREEN, OFF_SCREEN),
];

/**
 * Subtracting 2 centres the five guests: their x runs -268, -134, 0, 134, 268, so a different
 * number of guests needs a different offset. The node "mask" is no clipping mask but a tinted copy
 * of the picture, and being outside "icon" it stands still while the body dances.
 */
const Guest = ({ name, index }: { name: string; index: number }) => (
  <node name={name} at={[(index - 2) * GUEST_PITCH, 0]}>
    <sprite name="select" spriteFrame={`${look}/spotlight`} at={[0, 60]} active={false} />
    <sprite spriteFrame={`${look}/pedestal`} at={[0, -98]} />
    <node name="icon">
      <Skeleton clips={[dance(index)]} />
      <sprite name="body" spriteFrame={`${look}/${name}`} />
    </node>
    <sprite name="mask" spriteFrame={`${look}/${name}`} color="#8a9cd8" />
  </node>
);

/**
 * Template for a row of the goals list. The click binds no index, so the handler has to learn from
 * elsewhere which goal was pressed.
 */
const Goal = () => (
  <button
    name="btn"
    size={[REVELRY_WIDTH - 18, 98]}
    dips={false}
    onClick={call(Activity446Main, 'initSelectRevelryItemByIndex')}
  >
    <Row size={[REVELRY_WIDTH - 20, 94]} />
    <sprite name="eff" spriteFrame="theme/chosen" size={[REVELRY_WIDTH - 14, 102]} active={false} />
    <Bar tone="gold" size={[130, 16]} at={[-30, 32]} />
    <Text name="num" fontSize={20} color="#d2521b" at={[72, 32]} />
    <AwardRow count={2} side={56} at={[0, -10]} />
    <Icon name="already" picture="theme/tick" side={52} at={[66, -14]} active={false} />
  </button>
);

const revelry = (
  <node name="revelry" at={[444, -36]}>
    <Animation clips={REVELRY_CLIPS} />
    <node name="sheet">
      <blocker spriteFrame={`${look}/look/frame`} size={[REVELRY_WIDTH + 34, 470]} />
      <sprite spriteFrame={`${look}/look/paper`} size={[REVELRY_WIDTH, 360]} at={[0, -30]} />
      <Outlined text="狂欢值" fontSize={26} color="#ffe680" at={[-42, 186]} />
      <Outlined name="curExp" fontSize={28} at={[46, 186]} />
      <list
        name="goals"
        size={[REVELRY_WIDTH - 12, 346]}
        at={[0, -30]}
        gap={4}
        row={<Goal />}
        render={call(Activity446Main, 'listCall')}
      />
      <SignButton
        name="hideRevelry"
        sign="right"
        side={56}
        at={[-REVELRY_WIDTH / 2 - 14, 0]}
        onClick={call(Activity446Main, 'clickHideRevelry')}
      />
    </node>
  </node>
);

/**
 * Help and lottery have no position of their own and so lie on the same spot. Lottery starts
 * hidden, and whoever shows it must hide help.
 */
const buttons = (
  <node at={[-46, -256]}>
    <Purse name="held" at={[-186, 0]} />
    <node name="btns">
      <TextButton
        name="help"
        text="为TA助力"
        size={buttonSizes.large}
        onClick={call(Activity446Main, 'clickBtnCb', HallButton.HELP)}
      />
      <TextButton
        name="lottery"
        tone="gold"
        text="庆典抽奖"
        size={buttonSizes.large}
        active={false}
        onClick={call(Activity446Main, 'clickBtnCb', HallButton.LOTTERY)}
      />
    </node>
    <RoundButton
      name="gifts"
      icon="widgets/chest"
      tone="purple"
      at={[168, 0]}
      onClick={call(Activity446Main, 'clickBtnCb', HallButton.GIFT)}
    />
  </node>
);

/** What the event opens on: the guests on their stage, the goals of the revelry, and the button that cheers them on. */
export const hallPage = (
  <node name="hall">
    <node name="roles" at={[-46, -70]}>
      {GUESTS.map((name, index) => (
        <Guest name={name} index={index} />
      ))}
    </node>
    {buttons}
    <RoundButton
      name="showRevelry"
      icon={`${look}/heart`}
      tone="red"
      at={[500, -40]}
      onClick={call(Activity446Main, 'clickBtnCb', HallButton.REVELRY)}
    />
    {revelry}
    <node name="hearts" active={false}>
      {HEARTS.map(at => (
        <node at={at} active={false}>
          <Skeleton clips={[RISE]} />
          <node name="heart">
            <Glow color="#ff8ab0" size={[170, 160]} />
            <sprite spriteFrame={`${look}/heart`} scale={1.3} />
          </node>
        </node>
      ))}
    </node>
  </node>
);
