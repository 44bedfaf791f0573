/*
 * Lays out the boat race: the course with boat, water and a scale of distances above, and the
 * stages with their two lanes of awards below. `RACE_NODES` binds the page to the script that the
 * caller makes, and the caller also supplies the boat's parts and the clips that move them.
 * `BoartRaceLayer` fills two lists, the scale through `renderEvent` and the stages through
 * `renderEventBottom`. A stage has its own script, which gets `cell` as the template for awards,
 * so the lanes hold none until it runs.
 */
import {
  Caption,
  colors,
  Icon,
  LEFT,
  Outlined,
  pictureFont,
  RedDot,
  RIGHT,
  Text,
  TextButton,
  Toast,
} from '@game/assets/theme';
import { TicketButton } from '@game/assets/widgets/parts/buy';
import { BoartRaceAwardItem } from '@game/client/handle/layerScript/Activity/314/BoartRaceAwardItem';
import { BoartRaceLayer } from '@game/client/handle/layerScript/Activity/314/BoartRaceLayer';
import { BoartRacePropItem } from '@game/client/handle/layerScript/Activity/314/BoartRacePropItem';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { Animation, call, type Children, type Clip, Skeleton } from '@game/engine';
import type { Looks } from '../../kit/parts/frames';
import { BOAT_AT, RIPPLE, SCENE_SIZE } from './sizes';

/**
 * The width of one mark on the scale, and part of the list's padding: 744 / 2 - 70 - 1.5 × 74 =
 * 191. The first mark is then centred at 191 + 37 - 372 = -144 and the second at -70, right under
 * the boat, while the list is unscrolled. Changing the boat's place or this width keeps that
 * alignment.
 */
const MARK_WIDTH = 74;
/**
 * The side of an award's button. The node around it is 4 larger, so two awards with a gap of 2
 * take 134 of the 144 that a lane's card is wide.
 */
const CELL = 62;
/**
 * The stages' list is 744 - 124 = 620 wide, so four whole stages show and a strip of the fifth
 * hints that it scrolls.
 */
const STAGE_WIDTH = 148;
/**
 * The column at the left that holds the lanes' names. Its centre is (124 - 744) / 2 = -310, and
 * the list of stages is moved right by half of this to start where the column ends.
 */
const NAMES = 124;
/**
 * The block of stages spans -233 to 29 on the page, just under the course, whose lower edge is at
 * 136 - 98 = 38.
 */
const LANES = { height: 262, at: -102 };
const LANE_HEIGHT = 112;
/**
 * Both lane heights count from the middle of the block. With cards 112 high, this lane spans -16
 * to 96 and the luxury one -130 to -18, which leaves 2 between them. `Stage` and `LaneName` share
 * the values so that names and lanes stay level.
 */
const NORMAL_Y = 40;
const LUXURY_Y = -74;

/**
 * Maps the letters of a label's string to the characters drawn, so the string `sycj` reads 剩余船桨.
 * Whoever sets the label has to send these letters.
 */
const OARS_LEFT = pictureFont({ s: '剩', y: '余', c: '船', j: '桨' });
/**
 * Shared by the marks of the scale and the heads of the stages, so both show distances in the same
 * lettering.
 */
const SCALE = pictureFont({ q: '起', d: '点', m: '米' });
const VIP_BONUS = pictureFont({ v: 'V', j: '加', z: '赠' });

/** It fits a whole number of times into a row. */
const FLOW: Clip = { name: 'flow', seconds: 0.5, loop: true, nodes: { ripples: { x: [0, -RIPPLE] } } };

/**
 * The template of one award. `img_bg` is passed to the script by name and must match the button
 * below it. The count is anchored by its bottom right corner at (27, -29), so a longer number
 * grows to the left, inside a cell whose edges are at 31. The highlight, the VIP ribbon and the
 * tick start hidden.
 */
const cell = (
  <node name="award" size={[CELL + 4, CELL + 4]}>
    <BoartRacePropItem bgBtn="img_bg" />
    <button name="img_bg" spriteFrame="theme/cell" size={[CELL, CELL]} onClick={call(BoartRacePropItem, 'onClickItem')}>
      <sprite name="kl" spriteFrame="widgets/highlight" size={[CELL + 14, CELL + 14]} active={false} />
      <Icon name="spr_icon" side={46} at={[0, 3]} />
      <Outlined name="lb_count" fontSize={18} anchor={[1, 0]} at={[CELL / 2 - 4, 2 - CELL / 2]} size={[54, 22]} />
      <sprite name="jiaobiao" spriteFrame="theme/button-red" size={[CELL + 4, 28]} at={[0, CELL / 2]} active={false}>
        <Caption name="vip" tone="red" font={VIP_BONUS} fontSize={18} at={[0, 3]} />
      </sprite>
      <Icon name="yl" picture="theme/tick" side={44} active={false} />
    </button>
  </node>
);

/**
 * One lane of a stage: a card, an empty layout for the awards and a dark, faint veil. The order is
 * that of drawing, so the veil lies over whatever the script adds to the layout. `name` and `mask`
 * become node names and must be those given to the stage's script.
 */
const Lane = ({ name, mask, y, tone }: { name: string; mask: string; y: number; tone: string }) => (
  <>
    <sprite spriteFrame={`theme/card-${tone}`} size={[STAGE_WIDTH - 4, LANE_HEIGHT]} at={[0, y]} />
    <layout name={name} gap={2} at={[0, y - 4]} />
    <sprite
      name={mask}
      spriteFrame="theme/round"
      color="#24304a"
      opacity={45}
      size={[STAGE_WIDTH - 8, LANE_HEIGHT - 4]}
      at={[0, y]}
    />
  </>
);

/**
 * The row of the stages' list. The names given to `BoartRaceAwardItem` must agree with the label
 * and the two lanes below it. The band spans 98 to 130, above the normal lane's top at 96.
 */
const Stage = ({ look }: Looks) => (
  <node name="jingdu_item" size={[STAGE_WIDTH, LANES.height]}>
    <BoartRaceAwardItem
      stepLab="lb_distance"
      normaLayNode="panel_normal"
      rareLayNode="panel_super_1"
      awardPre={cell}
      normalMaskNode="bottomMask"
      rareMaskNode="zhezhaoa"
    />
    <sprite name="spr_bg" spriteFrame={`${look}/look/band`} size={[STAGE_WIDTH, 32]} at={[0, 114]} />
    <Outlined name="lb_distance" font={SCALE} fontSize={20} at={[0, 116]} />
    <Lane name="panel_normal" mask="bottomMask" y={NORMAL_Y} tone="teal" />
    <Lane name="panel_super_1" mask="zhezhaoa" y={LUXURY_Y} tone="gold" />
  </node>
);

/**
 * The title card at the left of a lane. Its text is raised by 30, which leaves the lower half of
 * the luxury card free for the price button of `luxuryLock`, drawn on top.
 */
const LaneName = ({ text, tone, y }: { text: string; tone: string; y: number }) => (
  <sprite spriteFrame={`theme/card-${tone}`} size={[NAMES - 4, LANE_HEIGHT]} at={[(NAMES - SCENE_SIZE[0]) / 2, y]}>
    <Outlined text={text} fontSize={24} at={[0, 30]} />
  </sprite>
);

/**
 * A bare name also reaches a nested node: `gained` lies inside `rowed`, and `price` inside
 * `luxuryLock`. Names used here should therefore stay unique on the page. The `run` button holds
 * two labels on one spot, `ready` shown and `short` hidden at first.
 */
const RACE_NODES = {
  currDistanceLab: 'distance',
  costOarLab: 'cost',
  leftOarLab: 'oarsLeft',
  runDisLab: 'gained',
  runBtn: 'run',
  hlzSpNode: 'run/short',
  hlzLabNode: 'run/ready',
  btnRpNode: 'run/dot',
  oneKeyBtnNode: 'claimAll',
  waterNode: 'water',
  boartNode: 'boat',
  keDuScrollNode: 'scale',
  awardScorllNode: 'stages',
  haoHuaLockNode: 'luxuryLock',
  priceLab: 'price',
  runBoartTipNode: 'rowed',
};

interface RaceProps extends Looks {
  /** The page's script, which binds these nodes. */
  script(nodes: typeof RACE_NODES): Children;
  /** What the boat does at rest, "idle", and under way, "move". Its nodes are `children`. */
  clips: readonly Clip[];
  /**
   * The label of the row button while it can be used; the text for too few oars is fixed.
   */
  verb: string;
  /**
   * The parts of the boat, placed in the `boat` node, whose origin is `BOAT_AT`. Anything meant
   * for the middle of the scene has to take that offset off again, and the paths in `clips` start
   * from the same node.
   */
  children: Children;
}

/** A `BoartRaceLayer`: the boat on its water, and the stages below. */
export const RacePage = ({ look, script, clips, verb, children }: RaceProps) => (
  <node name="racePage">
    {script(RACE_NODES)}
    <mask name="course" size={SCENE_SIZE} at={[0, 136]}>
      <sprite spriteFrame={`${look}/course`} />
      <node name="boat" at={BOAT_AT}>
        <ClipSound />
        <Skeleton clips={[...clips]} defaultAnimation="idle" />
        {children}
      </node>
      <node name="water" at={[0, -52]}>
        <Animation clips={[FLOW]} />
        <sprite name="ripples" spriteFrame={`${look}/ripples`} />
      </node>
      <sprite spriteFrame="theme/white" color="#0a2a4a" opacity={130} size={[SCENE_SIZE[0], 32]} at={[0, -82]} />
      <list
        name="scale"
        direction="horizontal"
        followsTouch={false}
        size={[SCENE_SIZE[0], 32]}
        at={[0, -82]}
        padding={[SCENE_SIZE[0] / 2 + BOAT_AT[0] - 1.5 * MARK_WIDTH, 0]}
        row={
          <node size={[MARK_WIDTH, 32]}>
            <sprite spriteFrame="theme/white" size={[2, 8]} at={[0, 12]} />
            <Outlined name="lab" font={SCALE} fontSize={18} at={[0, -4]} />
          </node>
        }
        render={call(BoartRaceLayer, 'renderEvent')}
      />
      <sprite spriteFrame="theme/white" color={colors.gold} size={[4, 14]} at={[BOAT_AT[0], -70]} />
    </mask>
    <Toast size={[180, 40]} at={[-276, 208]}>
      <Outlined name="distance" fontSize={26} color={colors.gold} />
    </Toast>
    <Toast size={[180, 36]} at={[276, 210]}>
      <Outlined name="oarsLeft" font={OARS_LEFT} fontSize={20} size={[164, 30]} />
    </Toast>
    <TextButton name="run" autoGrey size={[160, 62]} at={[276, 148]} onClick={call(BoartRaceLayer, 'onClickRun')}>
      <Outlined name="ready" text={verb} fontSize={28} at={[0, 3]} />
      <Outlined name="short" text="船桨不足" fontSize={26} color="#e4e8ee" at={[0, 3]} active={false} />
      <RedDot name="dot" at={[74, 26]} />
    </TextButton>
    <sprite spriteFrame="theme/paper" size={[172, 30]} at={[276, 98]}>
      <Text name="cost" fontSize={20} />
    </sprite>
    <node at={[0, LANES.at]}>
      <TextButton
        name="claimAll"
        tone="gold"
        text="一键领取"
        autoGrey
        size={[NAMES - 12, 36]}
        fontSize={20}
        at={[(NAMES - SCENE_SIZE[0]) / 2, 116]}
        onClick={call(BoartRaceLayer, 'onClickOneKeyGet')}
      />
      <LaneName text="普通奖励" tone="teal" y={NORMAL_Y} />
      <LaneName text="豪华奖励" tone="gold" y={LUXURY_Y} />
      <list
        name="stages"
        direction="horizontal"
        size={[SCENE_SIZE[0] - NAMES, LANES.height]}
        at={[NAMES / 2, 0]}
        row={<Stage look={look} />}
        render={call(BoartRaceLayer, 'renderEventBottom')}
      />
      <node name="luxuryLock" at={[(NAMES - SCENE_SIZE[0]) / 2, LUXURY_Y]}>
        <Icon picture="theme/lock" side={34} at={[NAMES / 2 - 8, LANE_HEIGHT / 2 - 10]} />
        <TicketButton
          name="price"
          size={[NAMES - 18, 46]}
          at={[0, -20]}
          onClick={call(BoartRaceLayer, 'onClickRecharge')}
        />
      </node>
    </node>
    <button
      name="rowed"
      active={false}
      spriteFrame="theme/toast"
      size={[146, 44]}
      at={[-293, 162]}
      onClick={call(BoartRaceLayer, 'onClickTipBtnEvent')}
    >
      <Outlined text="前进" fontSize={20} anchor={RIGHT} at={[-18, 0]} />
      <Outlined name="gained" fontSize={26} color={colors.gold} anchor={LEFT} at={[-13, 0]} size={[80, 32]} />
    </button>
  </node>
);
