/*
 * Builds the draw page, where a cook tosses a wok and a dish flies out. The clips move sprites by
 * node name, and the handler gets the names of the kitchen, list, bar, purse and award panel.
 * Buttons for one draw or all of them, the box and the plus sign call the handler's methods.
 */
import { Bar, Icon, Outlined, Rays, SignButton, TextButton } from '@game/assets/theme';
import { AwardPopOver } from '@game/assets/widgets/parts/awards';
import { PrizeStrip } from '../../kit/parts/draw';
import { Activity433Lottery } from '@game/client/handle/layerScript/Activity/433/Activity433Lottery';
import { FigureRole } from '@game/client/util/Components/awards/FigureRole';
import { call, type Clip, ease, Skeleton } from '@game/engine';
import { PageHead, PageScene, Purse } from '../../kit/parts/frames';
import { look } from './look';

/**
 * Seconds into "animation2" around which the dish appears. Its fade and flight begin 0.2 earlier,
 * at 0.55, and its growth begins here. Later times are fixed, so this must stay below 1.25 to keep
 * the height's times in order.
 */
const SERVED = 0.75;

/**
 * The first clip loops while idle; the second plays one toss. The cook's scaleY starts from 0.58
 * because it replaces the scale set on the sprite, so both numbers must agree. In the toss the wok
 * dips to -14 and swings up to 26 at 0.6, just after the dish leaves. The dish peaks at 70 at 1.05
 * and lands at (90, -20), the place its sprite is given in the page.
 */
const CLIPS: Clip[] = [
  {
    name: 'animation',
    seconds: 1.6,
    loop: true,
    easing: ease.sineInOut,
    nodes: { wok: { angle: [0, 4, 0] }, cook: { scaleY: [0.58, 0.57, 0.58] } },
  },
  {
    name: 'animation2',
    seconds: 1.9,
    nodes: {
      wok: {
        angle: [
          [0, 0],
          [0.35, -14, ease.sineInOut],
          [0.6, 26, ease.sineIn],
          [0.95, 0, ease.backOut],
        ],
      },
      cook: { angle: [0, 4, -3, 0, 0, 0] },
      dish: {
        opacity: [
          [0, 0],
          [SERVED - 0.2, 0],
          [SERVED - 0.1, 255],
          [1.9, 255],
        ],
        x: [
          [0, -60],
          [SERVED - 0.2, -60],
          [1.5, 90],
        ],
        y: [
          [0, -40],
          [SERVED - 0.2, -40],
          [1.05, 70, ease.sineOut],
          [1.5, -20, ease.sineIn],
        ],
        scale: [
          [0, 0.5],
          [SERVED, 0.5],
          [1.5, 1.15, ease.backOut],
          [1.9, 1.15],
        ],
      },
    },
  },
];

/**
 * Cook, stove, wok and dish are stacked in that order, so the food passes in front. The wok's
 * anchor at 0.1 of its width puts the turning point near the arm's left end; with a centred anchor
 * the arm would swing away from the cook. The dish starts at opacity 0 and is brought in by the
 * clip. There are two purses: the one in the heading keeps its default name, and the one by the
 * buttons is named "cost".
 */
export const lotteryPage = (
  <node name="lottery">
    <Activity433Lottery
      p_list="list"
      progressLb="progressBar/label"
      timesLb="times"
      ticket="purse"
      boxAwards="awardPanel"
      figure="kitchen"
    />
    <PageScene picture={`${look}/kitchen`} />
    <PageHead look={look} text="一张配餐券，一份惊喜餐">
      <Purse at={[262, 2]} />
      <SignButton sign="plus" side={52} at={[340, 1]} onClick={call(Activity433Lottery, 'onAdd')} />
    </PageHead>
    <PrizeStrip render={call(Activity433Lottery, 'listCall')} />
    <node name="kitchen">
      <Skeleton clips={CLIPS} defaultAnimation="animation" />
      <sprite name="cook" spriteFrame={`${look}/cook`} at={[-240, -44]} scale={0.58}>
        <FigureRole />
      </sprite>
      <sprite spriteFrame={`${look}/stove`} at={[-96, -112]} scale={0.9} />
      <sprite name="wok" spriteFrame={`${look}/wok`} anchor={[0.1, 0.5]} at={[-206, -64]} scale={0.8} />
      <sprite name="dish" spriteFrame={`${look}/dish`} at={[90, -20]} opacity={0} />
    </node>
    <button name="box" size={[130, 130]} at={[262, -26]} onClick={call(Activity433Lottery, 'onClickBox')}>
      <Rays name="gx_1" size={[210, 210]} degreesPerSecond={50} active={false} />
      <Icon picture={`${look}/box`} side={118} />
      <Outlined name="boxLb" fontSize={26} color="#ffe680" at={[42, -44]} />
    </button>
    <Bar dark tone="gold" text="" size={[190, 26]} at={[262, -110]} />
    <layout gap={4} at={[262, -142]}>
      <Outlined text="累计完成" fontSize={20} />
      <Outlined name="times" fontSize={20} color="#ffe680" />
      <Outlined text="份" fontSize={20} />
    </layout>
    <AwardPopOver at={[226, 66]} />
    <TextButton text="点一份" at={[-150, -204]} onClick={call(Activity433Lottery, 'onClickLotteryOne')} />
    <TextButton tone="gold" text="全部下单" at={[46, -204]} onClick={call(Activity433Lottery, 'onClickLotteryAll')} />
    <Outlined text="每份消耗" fontSize={20} at={[190, -204]} />
    <Purse name="cost" width={96} at={[300, -204]} />
  </node>
);
