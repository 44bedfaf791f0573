/*
 * Lays out the bounty page as one node tree with `Activity449MainView` at its head. The view
 * receives node names as strings and finds its labels, buttons and marks through them, so a
 * renamed node must be renamed in the view's props too. Clicks go the other way: `call` ties a
 * button to a view method by name, with the stage number as text for the stage awards. Tabs and
 * stages are generated from `BOUNTIES` and `STAGES`, whose indexes become part of node and picture
 * names.
 */
import {
  BACKDROP_SIZE,
  Bar,
  ButtonFace,
  CloseButton,
  colors,
  Digits,
  Glow,
  Icon,
  Outlined,
  RedDot,
  Row,
  SignButton,
  Text,
  TextButton,
  Toast,
} from '@game/assets/theme';
import { Chest } from '@game/assets/widgets/parts/Chest';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { BuyButton, DoneMark } from '@game/assets/widgets/parts/buy';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { Activity449MainView } from '@game/client/handle/layerScript/Activity/449/Activity449MainView';
import { call, type Pair } from '@game/engine';
import { Figure } from '../kit/parts/frames';
import { look } from './parts/look';

/**
 * The index is the tab number and yields `dot0` to `dot2` and `chest0` to `chest2`, so another
 * bounty also needs another entry in `chests` of the drawings.
 */
const BOUNTIES = ['海豚赏金', '蓝鲨赏金', '金鲨赏金'];
/**
 * These numbers index `STAGE_YS`, so both lists must stay equally long; a stage without an entry
 * there would get an undefined height.
 */
const STAGES = [0, 1, 2, 3];
/** The lights of a claimed stage start from these places. */
const STAGE_YS = [69.388, -10.813, -93.328, -171.987];
/**
 * The two award columns lie 86 apart, which leaves 12 between their 74 wide buttons.
 */
const [FREE_X, POOL_X] = [326, 412];
const SCALE_TOP = 150;
/**
 * Length before scaling. At 0.905 the bar is about 321 long, so its centre goes to 150 - 160.6 =
 * -10.6 and its lower end to about -171, level with the last stage.
 */
const SCALE_LENGTH = 355;
/**
 * The frame behind it adds 34 to both measures, which shows as a rim of 17 on each side.
 */
const PAPER: { size: Pair; at: Pair } = { size: [876, 476], at: [34, -30] };

/** `done` names the mark of a claimed one. */
const StageAward = ({ stage, x, done, text }: { stage: number; x: number; done: string; text: string }) => (
  <node name={`${done}Part`} at={[x, 0]}>
    <Glow name="selectEffect" color="#ffb400" size={[112, 112]} active={false} />
    <AwardCell side={66} />
    <node name={done} active={false}>
      <sprite spriteFrame="theme/round" color="#2c1c48" opacity={120} size={[66, 66]} />
      <Outlined text={text} fontSize={18} />
    </node>
    <button
      name="btn"
      size={[74, 74]}
      active={false}
      onClick={call(Activity449MainView, 'onClickAwardBtn', `${stage}`)}
    >
      <ButtonFace active tone="go" text="领取" size={[64, 28]} fontSize={18} at={[0, 30]} />
    </button>
  </node>
);

/**
 * Both awards of a stage send the same stage number on a click; they differ in the `ylq` and `yzr`
 * names of their part and mark. The `need` rows stand beside the stage nodes, not inside them, and
 * their labels are reached by the path `need0/label` and so on.
 */
const Stages = () => (
  <>
    <Text text="免费" fontSize={22} at={[FREE_X, 130]} />
    <Text text="注入奖池" fontSize={22} at={[POOL_X, 130]} />
    <Bar
      name="progress"
      tone="gold"
      vertical
      reverse
      size={[20, SCALE_LENGTH]}
      scale={[1, 0.905]}
      at={[232, SCALE_TOP - (SCALE_LENGTH * 0.905) / 2]}
    />
    {STAGES.map(stage => (
      <node name={`stage${stage}`} at={[0, STAGE_YS[stage]]}>
        <StageAward stage={stage} x={FREE_X} done="ylq" text="已领取" />
        <StageAward stage={stage} x={POOL_X} done="yzr" text="已注入" />
      </node>
    ))}
    {STAGES.map(stage => (
      <Row name={`need${stage}`} size={[50, 30]} at={[264, STAGE_YS[stage]]}>
        <Text name="label" fontSize={20} />
      </Row>
    ))}
  </>
);

/**
 * The pond is drawn 330 by 330 and the mask is 322 by 300, so the rounded window is filled to its
 * edges. `fish` starts empty inside the mask, so whatever is put there is clipped too.
 */
const Quarry = () => (
  <node name="quarry" at={[-226, -36]}>
    <mask size={[322, 300]} radius={22}>
      <sprite spriteFrame={`${look}/pond`} />
      <node name="fish" />
    </mask>
    <Toast size={[300, 42]} at={[0, 178]}>
      <Outlined text="最高可得" fontSize={20} at={[-92, 0]} />
      <Digits name="maxScore" tone="gold" fontSize={26} at={[46, 0]} />
    </Toast>
    <TextButton name="go" tone="gold" text="前往狩猎" at={[0, -184]} onClick={call(Activity449MainView, 'onGoto')} />
  </node>
);

/**
 * `claimPool` and `poolPaid` share one place and both start hidden, so at most one of them should
 * be shown at a time.
 */
const Pool = () => (
  <node name="pool" at={[64, 0]}>
    <Glow color="#ffd040" size={[220, 180]} at={[-9, 140]} />
    <Chest name="box" picture={`${look}/chest0`} side={150} at={[-9, 140]} />
    <Digits name="poolScore" tone="gold" fontSize={36} at={[0, 58]} />
    <Text text="奖池上限" fontSize={20} color={colors.faded} at={[-46, 28]} />
    <Text name="poolMost" fontSize={20} at={[42, 28]} />
    <TextButton
      name="claimPool"
      text="领取奖池"
      size={[150, 50]}
      at={[0, -8]}
      active={false}
      onClick={call(Activity449MainView, 'getAward')}
    />
    <DoneMark name="poolPaid" text="奖池已领取" at={[0, -8]} active={false} />
  </node>
);

/**
 * The card's upper edge is at -146 + 107 = -39, just under the pool's claim button, which ends at
 * -33. `bought` lies exactly over the buy button and starts hidden.
 */
const Order = () => (
  <Row name="order" look="chosen" size={[240, 214]} at={[64, -146]}>
    <Text text="赏金令" fontSize={24} at={[-58, 84]} />
    <Text text="剩余" fontSize={20} color={colors.faded} at={[38, 84]} />
    <Text name="limit" fontSize={20} color={colors.good} at={[82, 84]} />
    <Text name="giftScore" fontSize={24} at={[-56, -12]}>
      <Icon picture="theme/coin" side={62} at={[0, 46]} />
    </Text>
    <node name="giftAward" at={[60, 20]}>
      <AwardCell side={82} />
    </node>
    <BuyButton icon="theme/ticket" size={[170, 54]} at={[0, -66]} />
    <DoneMark name="bought" text="已购买" at={[0, -66]} active={false} />
  </Row>
);

/**
 * Order matters here, as later nodes lie over earlier ones: `shield` comes after the page content
 * but before the help and close buttons, which therefore stay above it when it is switched on.
 * `lights` sits at the origin like the stage nodes' parent, so stage coordinates hold there
 * unchanged. The light is passed as an element, not as a node name.
 */
export default (
  <node name="449Main">
    <Activity449MainView
      actTime="actTime"
      rps={BOUNTIES.map((_, tab) => `dot${tab}`)}
      p_tagList="tagList"
      p_maxBomScore="maxScore"
      p_currentAwardPool="poolScore"
      p_maxAwardPool="poolMost"
      p_giftScore="giftScore"
      p_limit="limit"
      p_giftAward="giftAward"
      p_buyBtn="buyBtn"
      p_ygmNode="bought"
      p_getBtn="claimPool"
      p_ylq="poolPaid"
      p_progress="progress"
      p_lbAry={STAGES.map(stage => `need${stage}/label`)}
      p_progressAward={STAGES.map(stage => `stage${stage}`)}
      p_lightPreNode={<sprite spriteFrame={`${look}/light`} />}
      p_lightLayer="lights"
      p_fishNode="fish"
      p_spf={BOUNTIES.map((_, tab) => `${look}/chest${tab}`)}
      p_boxSp="box"
      shield="shield"
    />
    <blocker spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE} />
    <sprite spriteFrame={`${look}/look/frame`} size={[PAPER.size[0] + 34, PAPER.size[1] + 34]} at={PAPER.at} />
    <sprite spriteFrame={`${look}/look/paper`} size={PAPER.size} at={PAPER.at} />
    <TabList
      texts={BOUNTIES}
      at={[-486, 130]}
      extra={tab => <RedDot name={`dot${tab}`} at={[-60, 22]} active={false} />}
    />
    <Figure look={look} scale={0.62} at={[-486, -196]} />
    <Quarry />
    <Pool />
    <Order />
    <Stages />
    <Icon picture={`${look}/look/title`} size={[470, 90]} at={[-230, 264]} />
    <Toast size={[340, 40]} at={[200, 244]}>
      <Outlined name="actTime" fontSize={20} size={[316, 32]} />
    </Toast>
    <node name="lights" />
    <blocker name="shield" size={BACKDROP_SIZE} active={false} />
    <SignButton sign="help" at={[440, 272]} onClick={call(Activity449MainView, 'clickRuleCb')} />
    <CloseButton at={[520, 272]} onClick={call(Activity449MainView, 'onClose')} />
  </node>
);
