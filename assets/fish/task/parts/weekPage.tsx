/*
 * Builds the weekly page of the task window and the gift panel that opens over it. The page lists
 * milestones next to a card selling the weekly pass, and the panel compares ordinary rewards with
 * those of the pass. Both are plain elements for the task window to place, and both start
 * inactive. Rows and cells are templates: the scripts fill them, finding their parts by node name.
 */
import { PropFrame } from '@game/assets/fish/common3/propFrame/parts/PropFrame';
import { Card, colors, Dim, Icon, LEFT, Outlined, Row, Text, TextButton, Well } from '@game/assets/theme';
import { AwardCell, awardNames } from '@game/assets/widgets/parts/awards';
import { BuyButton } from '@game/assets/widgets/parts/buy';
import { TaskButton } from '@game/assets/widgets/parts/taskRows';
import { TaskHallGift } from '@game/client/handle/layerScript/task/TaskHallGift';
import { TaskLayerWeakScript } from '@game/client/handle/layerScript/task/TaskLayerWeakScript';
import { TaskWeekRow } from '@game/client/handle/layerScript/task/TaskWeekRow';
import { call } from '@game/engine';

/**
 * Must equal the key under which the task art exports this emblem.
 */
const EMBLEM = 'fish/common3/mall/haiwangling';

/**
 * The row has a script of its own for its rewards, yet its button calls the page's script, which
 * also renders the list. The first reward cell is light and the other two are dark, the same split
 * as between ordinary and pass rewards in the gift panel.
 */
const milestone = (
  <Row name="milestone" size={[494, 84]}>
    <TaskWeekRow awards={awardNames(3)} />
    <Icon picture="fish/bag/icon/-4" side={44} at={[-212, 2]} />
    <Text name="score" fontSize={26} anchor={LEFT} at={[-186, 2]} />
    {[-84, 4, 76].map((x, index) => (
      <AwardCell name={`award${index}`} side={68} dark={index > 0} at={[x, 1]}>
        <Icon name="bg_sd" picture="theme/lock" side={30} at={[-24, 24]} />
        <Icon name="dg" picture="theme/tick" side={44} />
      </AwardCell>
    ))}
    <TaskButton name="btn" scale={0.9} at={[180, 0]} onClick={call(TaskLayerWeakScript, 'onGetClick')} />
  </Row>
);

/**
 * The corner badge marks a reward as a free extra; dark is the variant for the pass column.
 */
const giftCell = (dark: boolean) => (
  <AwardCell side={64} dark={dark}>
    <sprite name="free" spriteFrame="theme/button-red" size={[34, 32]} at={[-20, 22]}>
      <Outlined text="赠" fontSize={18} at={[0, 2]} />
    </sprite>
  </AwardCell>
);

/**
 * Both variants keep the same node names, so a script can fill either in the same way; they differ
 * in look alone.
 */
const levelRow = (look?: 'chosen') => (
  <Row name="level" look={look} size={[370, 76]}>
    <Text name="label" anchor={LEFT} at={[-168, 2]} />
    <layout name="content" gap={6} anchor={LEFT} at={[-30, 1]} />
  </Row>
);

/**
 * Holds one reward track: allAwards on the strip at the top, and the level rows in the scrolling
 * content below. With a width of 410 and centres at -214 and 214, the two columns leave a gap of
 * 18 between them.
 */
const Column = ({ name, title, tone, x }: { name: string; title: string; tone: 'blue' | 'purple'; x: number }) => (
  <blocker name={name} size={[410, 540]} at={[x, 0]}>
    <Card tone={tone} size={[410, 540]} />
    <Outlined text={title} fontSize={34} color={colors.gold} at={[0, 232]} />
    <Well size={[380, 86]} at={[0, 160]} />
    <layout name="allAwards" gap={6} at={[0, 160]} />
    <scrollView name="lvAwards" size={[380, 282]} at={[0, -34]}>
      <layout name="content" type="column" gap={4} />
    </scrollView>
  </blocker>
);

/**
 * The order of temps carries meaning, as the templates are passed without names: light cell, dark
 * cell, plain row, chosen row. The content names likewise run ordinary first, then pass. The mask
 * lies above the dimming but below the columns, which leaves the area around them as the place to
 * tap for closing.
 */
export const giftPanel = (
  <node name="giftView" active={false}>
    <TaskHallGift
      content={['ordinary', 'seaKing']}
      temps={[giftCell(false), giftCell(true), levelRow(), levelRow('chosen')]}
    />
    <Dim />
    <node name="mask" size={[1400, 700]} />
    <Column name="ordinary" title="普通奖励" tone="blue" x={-214} />
    <Column name="seaKing" title="本周海王奖励" tone="purple" x={214} />
    <Outlined text="人人可领" fontSize={26} at={[-214, -218]} />
    <Icon picture={EMBLEM} side={96} at={[70, 246]} />
    <TextButton
      name="unlock"
      tone="gold"
      text="立即解锁"
      size={[200, 56]}
      at={[214, -208]}
      onClick={call(TaskHallGift, 'buyGift')}
    />
    <Outlined text="周一0点重置" fontSize={18} at={[214, -251]} />
    <sprite spriteFrame="theme/button-red" size={[124, 42]} at={[350, -190]} angle={-23}>
      <Outlined name="price" at={[0, 2]} />
    </sprite>
    <Outlined text="点击空白处关闭" fontSize={20} at={[0, -296]} />
  </node>
);

/**
 * The paths beginning with ../ lead out to siblings, so this page must be placed next to tagList
 * and giftView in the same parent. Its render callbacks belong to the page's script: one fills the
 * milestones, the other the small strip of rewards on the card.
 */
export const weekPage = (
  <node name="week" at={[82, -18]} active={false}>
    <TaskLayerWeakScript
      p_itemList="milestones"
      p_awardList="packAwards"
      p_weekActivtyLb="points"
      p_getAwardLb="about"
      p_buyBtn="buyBtn"
      p_tagList="../tagList"
      giftView="../giftView"
    />
    <Card tone="purple" size={[196, 464]} at={[-250, 0]}>
      <Outlined text="海王令" fontSize={30} color={colors.gold} at={[0, 192]} />
      <Icon picture={EMBLEM} side={150} at={[0, 92]} />
      <Outlined text={'解锁本周海王奖励\n并立即获得'} fontSize={20} lineHeight={28} align="center" at={[0, -22]} />
      <list
        name="packAwards"
        direction="horizontal"
        size={[182, 64]}
        at={[0, -94]}
        lackCenter
        row={
          <node size={[60, 60]}>
            <PropFrame />
          </node>
        }
        render={call(TaskLayerWeakScript, 'awardCallBack')}
      />
      <BuyButton icon="theme/ticket" dark size={[156, 58]} at={[0, -180]} />
    </Card>
    <Text text="本周活跃度" fontSize={24} anchor={LEFT} at={[-136, 212]} />
    <Text name="points" fontSize={30} color={colors.bad} anchor={LEFT} at={[-4, 213]} />
    <Text name="about" fontSize={20} color={colors.faded} anchor={LEFT} size={[480, 26]} at={[-136, 180]} />
    <list
      name="milestones"
      size={[500, 392]}
      at={[102, -36]}
      gap={4}
      row={milestone}
      render={call(TaskLayerWeakScript, 'itemCallBack')}
    />
  </node>
);
