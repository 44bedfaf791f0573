/*
 * Lays out the prize draw: a sideways reel under a pointer, a skip switch, and buttons for one or
 * ten draws. Activity446Lottery gets the reel, the purses and the input shield by node name, plus
 * a template for the reel's cells. Both draw buttons call the same method and differ only in the
 * DrawKind they pass.
 */
import { buttonSizes, Icon, panelSizes, Text, TextButton } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Activity446Lottery, DrawKind } from '@game/client/handle/layerScript/Activity/446/Activity446Lottery';
import { rolling_lottery as RollingLottery } from '@game/client/util/Components/reel/rolling_lottery';
import { call } from '@game/engine';
import { EventPanel, PageHead, Purse } from '../kit/parts/frames';
import { look } from './parts/look';

/**
 * Visible length of the reel, a little over six cells of 100. The pool is built upright, 100 by
 * 625, and turned by -90, so this is its height but the mask's width.
 */
const REEL_LENGTH = 625;
const CELL = 100;

/**
 * Handed over as a template and not placed in the tree here. The 92 wide award leaves a margin of
 * 4 on each side of the cell.
 */
const item = (
  <node size={[CELL, CELL]}>
    <AwardCell side={92} />
  </node>
);

/** It lies on its side. */
const reel = (
  <node name="window" at={[0, 40]}>
    <sprite spriteFrame={`${look}/look/band`} size={[REEL_LENGTH + 34, CELL + 44]} />
    <sprite name="eff2" spriteFrame="theme/rays" size={[240, 240]} active={false} />
    <mask size={[REEL_LENGTH, CELL + 8]} radius={14}>
      <sprite spriteFrame="theme/well" size={[REEL_LENGTH, CELL + 8]} />
      <node name="pool" size={[CELL, REEL_LENGTH]} angle={-90}>
        <RollingLottery max_speed_n={1500} turn_lap_n={4} inertia_n={36} />
      </node>
    </mask>
    <sprite name="selectEff" spriteFrame="widgets/highlight" size={[122, 122]} active={false} />
    <Icon picture={`${look}/pointer`} side={48} at={[0, 74]} />
  </node>
);

/**
 * The shield comes last and covers the panel, so once active it holds back clicks on everything
 * before it. The box of the skip switch stays put, while its tick is a node of its own that the
 * controller can show or hide.
 */
export default (
  <node name="act446Lottery">
    <Activity446Lottery
      lotteryPool="pool"
      lotteryItem={item}
      maskNode="shield"
      costAssets="held"
      onceCost="price"
      dhIcon="skipTick"
      awardSp={[`${look}/plainCell`, `${look}/specialCell`]}
    />
    <EventPanel
      look={look}
      title="庆典抽奖"
      size={[800, panelSizes.medium[1]]}
      onClose={call(Activity446Lottery, 'clickCloseCb')}
    >
      <PageHead look={look} text="伙伴到齐，大奖开抽" at={[0, 164]}>
        <Purse name="held" />
      </PageHead>
      {reel}
      <button name="skip" size={[170, 60]} at={[-280, -140]} onClick={call(Activity446Lottery, 'clickSkipAnimation')}>
        <sprite spriteFrame="theme/box" at={[-60, 0]} />
        <sprite name="skipTick" spriteFrame="theme/tick" size={[38, 38]} at={[-60, 0]} />
        <Text text="跳过动画" at={[20, 0]} />
      </button>
      <TextButton
        name="one"
        text="抽一次"
        size={buttonSizes.medium}
        at={[-40, -140]}
        onClick={call(Activity446Lottery, 'clickLotteryCb', DrawKind.ONE)}
      />
      <Purse name="price" width={96} at={[-40, -86]} />
      <TextButton
        name="ten"
        tone="gold"
        text="抽十次"
        size={buttonSizes.medium}
        at={[170, -140]}
        onClick={call(Activity446Lottery, 'clickLotteryCb', DrawKind.TEN)}
      />
      <blocker name="shield" size={[800, 500]} active={false} />
    </EventPanel>
  </node>
);
