/*
 * Lays out the dragon-feeding pass, with the dragon, its length and the feed button on the left
 * and a scrolling paper of award rows on the right. Headings and rows are built from the same
 * column table, and the list calls listCall to render its rows. Claiming, feeding, unlocking and
 * the shop all go to one handler component, which is also given the names of the nodes it works
 * on.
 */
import {
  BACKDROP_SIZE,
  buttonSizes,
  CloseButton,
  grown,
  Icon,
  Outlined,
  Row,
  TextButton,
  Toast,
} from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Activity447BattlePass } from '@game/client/handle/layerScript/Activity/447/Activity447BattlePass';
import { MetreLine } from '@game/client/handle/layerScript/Activity/447/MetreLine';
import { Animation, call, type Clip, ease, type Pair, Skeleton } from '@game/engine';
import { Purse } from '../kit/parts/frames';
import { look } from './parts/look';

/**
 * The row and list widths follow from this, 584 and 588 out of 600. The column places in COLUMNS
 * do not, so a narrower paper needs them changed too.
 */
const PAPER: Pair = [600, 484];
/**
 * Headings, list and the two lower buttons take their x from here and move sideways together;
 * their heights are written out separately and have to be moved by hand.
 */
const PAPER_AT: Pair = [226, -42];
/**
 * With the list's gap of 4, rows of 98 repeat every 102. The upright bars are 98 + 6 = 104 high,
 * so neighbours overlap by 2 and read as one unbroken line.
 */
const METRE: Pair = [PAPER[0] - 16, 98];
const SIDE = 74;
/**
 * Shared by the dragon, its perch, the growth effect and the controls around them. The title has a
 * -340 of its own and won't follow a change made here.
 */
const DRAGON_X = -340;
/** The free line, and the two paid ones. */
const COLUMNS = [
  { name: 'one', text: '免费', x: -122, slots: 1 },
  { name: 'two', text: '祥龙战令', x: 18, slots: 1 },
  { name: 'three', text: '神龙战令', x: 196, slots: 2 },
];

/**
 * The keys are the names of the children of the growth node. Both start and finish at zero
 * opacity, matching the opacity they are declared with, so nothing lingers once the 1.4 seconds
 * are over.
 */
const GROW: Clip = {
  name: 'grow',
  seconds: 1.4,
  nodes: {
    rays: { opacity: [0, 255, 255, 0], angle: [0, 120], scale: [0.4, 1.3] },
    text: {
      opacity: [0, 255, 255, 255, 0],
      y: [
        [0, 20],
        [1.4, 112, ease.quadOut],
      ],
    },
  },
};

/** An award, which claims all when it is due, or leads to the packs that unlock it. */
const Slot = () => (
  <node name="slot" size={[SIDE + 4, SIDE]}>
    <AwardCell side={SIDE} />
    <sprite name="selectEffect" spriteFrame="widgets/highlight" size={[SIDE + 20, SIDE + 20]} />
    <Icon name="collectMark" picture="theme/tick" side={48} at={[12, -6]} />
    <Icon name="suo" picture="theme/lock" side={30} at={[-28, 24]} />
    <button name="btn" size={[SIDE, SIDE]} onClick={call(Activity447BattlePass, 'onItemBtnClick')} />
  </node>
);

/**
 * COLUMNS gives 1 + 1 + 2 = 4 slots to a row. They share the name "slot", so they can be told
 * apart just by their column and their order within it.
 */
const Metre = () => (
  <Row name="metre" size={METRE}>
    <sprite spriteFrame="theme/white" color="#d8b088" size={[12, METRE[1] + 6]} at={[-200, 0]} />
    <sprite name="bar" spriteFrame="theme/white" color="#f0503c" size={[12, METRE[1] + 6]} at={[-200, 0]} />
    <sprite name="di2" spriteFrame={`${look}/metre`} at={[-236, 0]}>
      <Outlined name="tips" fontSize={24} at={[0, 1]} />
    </sprite>
    {COLUMNS.map(({ name, x, slots }) => (
      <layout name={name} gap={6} at={[x, 0]}>
        <MetreLine isFree={name === 'one'} />
        {Array.from({ length: slots }, () => (
          <Slot />
        ))}
      </layout>
    ))}
  </Row>
);

/**
 * The frame comes before the paper, which covers its middle and leaves a border showing. The
 * headings stand outside the list so that they stay put while it scrolls; the third is at 226 +
 * 196 = 422, over its column.
 */
export default (
  <node name="447BattlePass">
    <Activity447BattlePass
      p_list="list"
      p_myUse="purse"
      p_scoreLb="level"
      p_buyBtn="unlock"
      p_btnTips="tip"
      p_sk="dragon"
      p_levelUpBtn="feed"
      p_anim="growth"
    />
    <blocker name="ground" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE} />
    <sprite spriteFrame={`${look}/perch`} at={[DRAGON_X, -130]} scale={1.3} />
    <node name="dragon" at={[DRAGON_X, -12]}>
      <Skeleton />
    </node>
    <node name="growth" at={[DRAGON_X, 0]}>
      <Animation clips={[GROW]} />
      <sprite name="rays" spriteFrame={`${look}/shine`} opacity={0} />
      <Outlined name="text" text="神龙长大了！" fontSize={44} color="#ffe680" opacity={0} />
    </node>
    <Toast size={[210, 54]} at={[DRAGON_X, 172]}>
      <Outlined text="身长" fontSize={24} at={[-64, 0]} />
      <Outlined name="level" fontSize={38} color="#ffe680" at={[6, 0]} />
      <Outlined text="米" fontSize={24} at={[66, 0]} />
    </Toast>
    <Purse at={[DRAGON_X, -176]} />
    <TextButton
      name="feed"
      text="喂养神龙"
      size={buttonSizes.large}
      at={[DRAGON_X, -232]}
      onClick={call(Activity447BattlePass, 'onUseShenLong')}
    />
    <Outlined name="tip" fontSize={20} size={[420, 28]} at={[DRAGON_X, -288]} />
    <sprite name="frame" spriteFrame={`${look}/look/frame`} size={grown(PAPER, 34)} at={PAPER_AT} />
    <sprite name="paper" spriteFrame={`${look}/look/paper`} size={PAPER} at={PAPER_AT} />
    {COLUMNS.map(({ text, x }) => (
      <sprite spriteFrame={`${look}/look/band`} size={[130, 44]} at={[PAPER_AT[0] + x, 172]}>
        <Outlined text={text} fontSize={22} at={[0, 2]} />
      </sprite>
    ))}
    <list
      name="list"
      size={[PAPER[0] - 12, 370]}
      at={[PAPER_AT[0], -38]}
      gap={4}
      row={<Metre />}
      render={call(Activity447BattlePass, 'listCall')}
    />
    <layout gap={20} at={[PAPER_AT[0], -252]}>
      <TextButton name="claimAll" text="一键领取" size={[170, 52]} onClick={call(Activity447BattlePass, 'onGetAll')} />
      <TextButton
        name="unlock"
        tone="gold"
        text="解锁战令"
        size={[170, 52]}
        onClick={call(Activity447BattlePass, 'onBuy')}
      />
    </layout>
    <Icon name="title" picture={`${look}/feeding`} size={[380, 84]} at={[-340, 262]} />
    <TextButton
      name="more"
      tone="gold"
      text="商城"
      size={[110, 46]}
      at={[400, 272]}
      onClick={call(Activity447BattlePass, 'onMore')}
    />
    <CloseButton at={[520, 272]} onClick={call(Activity447BattlePass, 'onClose')} />
  </node>
);
