/*
 * Builds the treasure hunt page as two separate elements, a script and its content, which the page
 * table later puts under one root. They are tied by node names alone: the script is told names
 * such as prizes and hunts, and the content carries nodes so called. Clicks go the other way,
 * bound by the method's name to the same script class. A name changed on one side must be changed
 * on the other.
 */
import { Glow, Icon, Outlined, RIGHT, Row, Text, TextButton } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { BuyButton } from '@game/assets/widgets/parts/buy';
import { TaskButton } from '@game/assets/widgets/parts/taskRows';
import { Activity429Lottery } from '@game/client/handle/layerScript/Activity/429/Activity429Lottery';
import { call } from '@game/engine';
import { PageHead } from '../../kit/parts/frames';
import { MILESTONE_NODES, Milestones, StageTasks } from '../../kit/parts/milestones';
import { look } from './look';

/** The script spreads the stages along this stretch, and seats them on this line. */
const TRACK = { start: -255, length: 398 };
/**
 * The bar is placed 18 lower, at -155, so that the stages themselves come to stand at -137.
 */
const STAGES_Y = -137;
/** They stand this much above their bar. */
const ABOVE_BAR = 18;

/**
 * The shared milestone names are spread first, so a property written below would win over one of
 * the same name. The birds node is empty in the page and merely marks where the animation goes,
 * over the nest.
 */
export const huntScript = (
  <Activity429Lottery
    {...MILESTONE_NODES}
    p_buyBtn="buyBtn"
    p_leftNode="prizes"
    p_unLockAwardNode="unlocked"
    p_lotteryLb="hunts"
    p_lfetlotteryLb="left"
    p_animNode="birds"
    p_offer="offer"
  />
);

/**
 * Siblings paint in order, so the glow must stay before the nest and the panel row before the
 * milestones laid on it. The prize grid holds four cells a row: 4 * 58 + 3 * 18 = 286 fits its
 * width of 290, while a fifth cell would not, so the eight prizes make two rows.
 */
export const huntPage = (
  <>
    <PageHead look={look} text="喜鹊衔宝，每次寻宝必得奖励">
      <Outlined name="left" color="#ffe680" anchor={RIGHT} at={[350, 2]} />
    </PageHead>
    <Glow color="#ffffff" size={[260, 190]} at={[-274, 112]} />
    <sprite name="nest" spriteFrame={`${look}/nest`} at={[-274, 118]} scale={0.54} />
    <node name="birds" at={[-274, 99]} scale={0.62} />
    <TextButton
      name="hunt"
      text="寻宝"
      size={[164, 64]}
      at={[-92, 116]}
      onClick={call(Activity429Lottery, 'onClikLottery')}
    />
    <AwardRow name="prizes" count={8} type="grid" side={58} gap={[18, 6]} size={[290, 0]} at={[-188, 2]} />
    <StageTasks
      button={<TaskButton name="btn" scale={0.84} onClick={call(Activity429Lottery, 'onItemClick')} />}
      size={[364, 226]}
      at={[190, 54]}
    />
    <Row look="chosen" size={[744, 168]} at={[0, -152]}>
      <Text text="累计寻宝" fontSize={20} at={[-318, 12]} />
      <Text name="hunts" fontSize={34} color="#d2521b" at={[-318, -18]} />
      <Text text="解锁即得" fontSize={20} at={[278, 48]} />
      <AwardRow name="unlocked" count={2} side={48} at={[278, 12]} />
      <BuyButton icon="theme/ticket" size={[150, 50]} at={[278, -40]} />
    </Row>
    <Text name="offer" text="购买寻宝礼盒，即可领取累计寻宝奖励" fontSize={20} at={[-56, -206]} />
    <Milestones
      track={TRACK}
      tone="purple"
      at={[0, STAGES_Y - ABOVE_BAR]}
      inStage={<Icon name="lock" picture="theme/lock" side={26} at={[-24, 46]} />}
    />
  </>
);
