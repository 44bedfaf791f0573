/*
 * Builds two sample screens, one of awards and progress towards them, one of gift offers and buy
 * buttons. The layouts only place the widgets; the fill functions then give each its data, either
 * by node name or by its position among components of the same type. The award screen goes on
 * changing through a scheduled pool score. The price screen takes its goods from the game's global
 * charge table and also adds awards to one entry there.
 */
import type { Samples } from '@game/assets/Sample';
import { LEFT } from '@game/assets/theme';
import { AnimationProgressBar } from '@game/client/util/Components/animation/AnimationProgressBar';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { AwardPool } from '@game/client/util/Components/awards/AwardPool';
import { LockAward } from '@game/client/util/Components/awards/LockAward';
import { ShowAwardBox } from '@game/client/util/Components/awards/ShowAwardBox';
import { ShowAwardPanel } from '@game/client/util/Components/awards/ShowAwardPanel';
import { StateBtn } from '@game/client/util/Components/buttons/StateBtn';
import { BuyBtn } from '@game/client/util/Components/buy/BuyBtn';
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { CustomGiftItem } from '@game/client/util/Components/buy/CustomGiftItem';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { PropId } from '@game/common/data/props';
import { AwardCell, AwardPopOver, AwardRow, PassAward, PrizePool, StageBox } from '../../parts/awards';
import { BuyButton, CostButton, GiftOffer, TicketButton } from '../../parts/buy';
import { StateButton } from '../../parts/choices';
import { GlidingBar, TurningLight } from '../../parts/motion';
import { AWARDS, sheet, STATES } from '../parts/sheet';

/**
 * The x positions count on `STATES` starting at 1: the passes stand at 40 + 110 = 150, then 260
 * and 370.
 */
const awards = sheet(
  '奖励',
  [
    <AwardRow count={5} side={84} anchor={LEFT} at={[-410, 150]} />,
    STATES.map(state => <PassAward at={[40 + state * 110, 150]} />),
    <GlidingBar size={[480, 22]} at={[-170, 25]} />,
    STATES.map(state => <StageBox at={[-410 + state * 160, 25]} />),
    <AwardPopOver at={[285, 10]} />,
    <PrizePool digits={9} at={[-180, -150]} height={64} />,
    <TurningLight at={[285, -150]} color="#ffb400" />,
    <AwardCell name="prize" side={96} dark at={[285, -150]} />,
  ],
  root => {
    const pool = root.get('pool', AwardPool);
    let score = 12_345_670;
    // Cells and awards are passed as two parallel lists. The row has five cells and `AWARDS` four
    // entries, so the last cell has no award to match.
    GameUtil.setAwardIconComponent(root.get('awards').children, AWARDS);
    root.get('prize', AwardIconComponent).setIconCustomCountPrefix(PropId.NUCLEAR_MISSILE, 2, { prefix: 'x' });
    // Pairs cell, award and state by index, which takes as many states as there are cells: three
    // of each here.
    root.getComponentsInChildren(LockAward).forEach((cell, index) => cell.initLockAward(AWARDS[index], STATES[index]));
    // The boxes get states 3, 1 and 2 with scores 100, 200 and 300, so each state can be seen
    // once.
    root
      .getComponentsInChildren(ShowAwardBox)
      .forEach((box, index) => box.setStatus({ state: [3, 1, 2][index], score: 100 * (index + 1) }));
    root.get('progressBar', AnimationProgressBar).setProgress(230, 300);
    // The data goes in before `onClickShow`, which opens the panel on it.
    root.get('awardPanel', ShowAwardPanel).setData(AWARDS.slice(1));
    root.get('awardPanel', ShowAwardPanel).onClickShow();
    pool.setPoolScore(MathUtil.getNumberStrByLength(score, 9), false);
    // The assignment yields the new score, so the first tick shows 12345670 + 1357 = 12347027. The
    // length 9 is the same as the `digits` of the `PrizePool`.
    pool.schedule(() => pool.setPoolScore(MathUtil.getNumberStrByLength((score += 1357), 9)), 2);
  },
);

const prices = sheet(
  '礼包',
  [
    [-320, -105].map(x => <GiftOffer title="超值礼包" at={[x, -18]} />),
    <layout name="buttons" type="grid" size={[400, 0]} gap={[16, 22]} justify="center" at={[220, -18]}>
      <BuyButton name="open" icon="theme/ticket" size={[178, 60]} />
      <BuyButton name="bought" size={[178, 60]} />
      <TicketButton name="coupons" />
      <TicketButton name="money" tone="go" size={[196, 60]} />
      <CostButton name="cheap" text="20" icon="theme/gem" tone="blue" />
      <CostButton name="dear" text="1288888解锁" />
      <CostButton name="out" text="600" />
      <StateButton />
    </layout>,
  ],
  root => {
    // Goods are picked by key order: the first key is used for the money button, the second for
    // the coupon buttons, the rest for the gifts.
    const [money, coupons, ...others] = GameUtil.globalDataInfo.chagreConfigInfo.keys();
    // Changes the global entry in place, before the gifts are set, because `setGiftItem` is passed
    // an ID but no awards. With fewer than three keys `others[0]` is undefined and nothing is
    // pushed.
    GameUtil.globalDataInfo.chagreConfigInfo.get(others[0])?.awards.push(...AWARDS.slice(1));
    // The first gift has 3 - 0 = 3 purchases left and can be pressed; the second has 3 - 3 = 0 and
    // cannot.
    root.getComponentsInChildren(CustomGiftItem).forEach((gift, index) => {
      gift.setGiftItem({
        giftID: others[index],
        giftLeftTimes: 3 - 3 * index,
        cost: { id: PropId.TICKET, count: 300 },
      });
      gift.BuyBtn.interactable = index === 0;
    });
    // The same goods twice: none of one bought, then one of one.
    root.get('buttons/open', BuyBtn).setDataB({ dj: coupons, currentBuyCnt: 0, maxBuyCnt: 1 });
    root.get('buttons/bought', BuyBtn).setDataB({ dj: coupons, currentBuyCnt: 1, maxBuyCnt: 1 });
    GameUtil.setTicketBtnInfo(root.get('buttons/coupons'), coupons);
    GameUtil.setTicketBtnInfo(root.get('buttons/money'), money, '购买');
    root.get('buttons/out', BuyBtnPlus).setBtnInteractable(false);
    const state = root.get('buttons/stateBtn', StateBtn);
    // The map must hold the state chosen on the next line, and must be set first.
    state.StateData = new Map([[1, { btnBg: 'theme/button-purple', icon: 'theme/lock', content: '解锁' }]]);
    state.setBtnCurrentState(1);
  },
);

export const samples: Samples = { awardWidgets: awards, buyWidgets: prices };
