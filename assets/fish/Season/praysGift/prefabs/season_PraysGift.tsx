/*
 * Lays out the temple screen in three boards: the chosen hero with his actions on the left, the
 * list of hero cards in the middle, the burner and the draws on the right. The script `Main` is
 * given the names of the nodes it works with, fills the cards through `listCall` and receives the
 * clicks. `Amount` builds its node names from a prefix, so `held` becomes `heldIcon` and
 * `heldCount`; these turn up again as strings in the fields of `Main`, and both places must change
 * together.
 */
import { Board } from '@game/assets/fish/game/roomPlay/parts/frames';
import {
  BACKDROP_SIZE,
  Bar,
  CloseButton,
  colors,
  Digits,
  Glow,
  Icon,
  LEFT,
  Outlined,
  Padlock,
  Rich,
  SignButton,
  TextButton,
} from '@game/assets/theme';
import { praysGiftMain as Main } from '@game/client/handle/Season/praysGift/praysGiftMain';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { Animation, call, type Clip, ease, type NodeProps, type Pair } from '@game/engine';
import { look } from '../parts/look';

/**
 * The same size as the pictures from `cards`. A row's cell adds 6 to the width, so three columns
 * take 3 * 172 = 516 of the list's 520.
 */
const CARD: Pair = [166, 216];
/**
 * The boards' centres, which go with their widths of 286, 540 and 270. They span -553 to -267,
 * -264 to 276 and 289 to 559, so a wider board needs new centres or it will overlap its neighbour.
 */
const [LEFT_X, LIST_X, RIGHT_X] = [-410, 6, 424];

/**
 * The `.` track works on the node that carries the clip and switches it off at 1.2, the clip's
 * full length, so nothing stays behind on the card. The text pops up to 1.1 by 0.35, then rises by
 * 40 and fades from 0.8 on.
 */
const LEVEL_UP: Clip = {
  name: 'levelUp',
  seconds: 1.2,
  events: [[0, 'playEffect', `${look}/raise`]],
  nodes: {
    '.': {
      active: [
        [0, 1],
        [1.2, 0],
      ],
    },
    text: {
      scale: [
        [0, 0],
        [0.35, 1.1, ease.backOut],
      ],
      y: [
        [0.35, 0],
        [1.2, 40],
      ],
      opacity: [
        [0.8, 255],
        [1.2, 0],
      ],
    },
    flash: { opacity: [0, 255, 0], scale: [0.4, 1.2, 1.4] },
  },
};
/**
 * Starts and ends at -60, the finger's height in the layout, so the loop has no jump. It moves y
 * alone and leaves x to the layout.
 */
const POINT: Clip = { name: 'point', seconds: 0.8, loop: true, nodes: { shouzhi: { y: [-60, -48, -60] } } };

/** A prop with its count. */
const Amount = ({ name, width = 96, ...props }: NodeProps & { name: string; width?: number }) => (
  <node {...props}>
    <Icon name={`${name}Icon`} side={38} at={[-width / 2 + 18, 0]} />
    <Outlined name={`${name}Count`} fontSize={24} anchor={LEFT} size={[width - 42, 32]} at={[-width / 2 + 42, 0]} />
  </node>
);

/**
 * The pattern that the list repeats for each hero and `listCall` fills in. The glow, the
 * invitation to wake, the upgrade mark, the selection frame and the level-up effect start
 * inactive, while the asleep sign is not switched off, so a card looks asleep until it is told
 * otherwise. `btn` comes last and has the card's full size, so it lies over everything else and a
 * press anywhere on the card reaches it.
 */
const heroCard = (
  <node size={[CARD[0] + 6, CARD[1] + 8]}>
    <sprite name="di1" spriteFrame={`${look}/card0`}>
      <Glow name="gx_gold" size={[210, 260]} blend="add" opacity={150} active={false} />
      <Icon name="heroIcon" side={136} at={[0, 20]} />
      <node name="nameBg" at={[0, 82]}>
        <Outlined name="label" fontSize={24} size={[140, 32]} />
      </node>
      <node name="tiao2" at={[0, -54]}>
        <Outlined text="等级" fontSize={18} at={[-30, 0]} />
        <Outlined name="lv" fontSize={22} color={colors.gold} size={[60, 30]} at={[20, 0]} />
      </node>
      <Bar name="progressbar" tone="gold" dark size={[128, 20]} at={[0, -80]}>
        <Outlined name="progressLb" fontSize={18} />
      </Bar>
      <Padlock name="maskblock" on={CARD[0]} side={46} />
      <sprite name="wjh" spriteFrame={`${look}/asleep`} scale={0.84} at={[0, -28]} />
      <node name="djjh" active={false}>
        <Animation clips={[POINT]} playOnLoad />
        <sprite spriteFrame={`${look}/ready`} at={[0, -28]} />
        <sprite name="shouzhi" spriteFrame={`${look}/finger`} scale={0.86} at={[62, -60]} />
      </node>
      <sprite name="keshengji" spriteFrame={`${look}/grow`} angle={12} at={[48, 56]} active={false} />
      <sprite name="select" spriteFrame="theme/chosen" size={[CARD[0] + 8, CARD[1] + 8]} active={false} />
      <node name="level_up" active={false}>
        <Animation clips={[LEVEL_UP]} />
        <ClipSound />
        <Glow name="flash" size={[240, 240]} blend="add" />
        <sprite name="text" spriteFrame={`${look}/levelUp`} />
      </node>
      <button name="btn" size={CARD} />
    </sprite>
  </node>
);

/**
 * The three buttons lie on the same spot and only `activate` starts active. Their names go to
 * `p_leftBtnAry` in this order, so don't reorder them without checking the script. `cost` is the
 * prefix for `Amount`: `wake` gives `wakeIcon` and `wakeCount`. An action without a cost gets no
 * amount and has its text in the middle instead of at -42.
 */
const ACTIONS = [
  { name: 'activate', text: '激活', onClick: call(Main, 'onClickActivation'), cost: 'wake' },
  { name: 'raise', text: '升级', onClick: call(Main, 'onClickLevel') },
  { name: 'tribute', text: '供奉', onClick: call(Main, 'onClickGongFeng'), cost: 'honour' },
];

/**
 * `data` is handed to `onClickLottery` and is what tells the two buttons apart there. `cost` must
 * stay in step with the fields `oneIcon`, `oneCount`, `tenIcon` and `tenCount`. The buttons are 66
 * high and 80 apart, which leaves a gap of 14.
 */
const DRAWS = [
  { text: '祈福1次', cost: 'one', data: 's', y: -130 },
  { text: '祈福10次', cost: 'ten', data: 'l', y: -210 },
];

/**
 * Where the puffs of smoke start. The clip and the tree both loop over this list and name the
 * nodes by index, so another value adds both a sprite and its track. The puff at -24 is `puff0`
 * and drifts through -24, -14, -32 and -10 as it climbs. The puffs start and end at opacity 0, so
 * the jump back to the start is not seen.
 */
const PUFFS = [-24, 0, 24];

/** The sticks glow, and their smoke goes up. */
const PRAY: Clip = {
  name: 'pray',
  seconds: 0.9,
  events: [[0, 'playEffect', `${look}/pray`]],
  nodes: {
    bronze: { scaleX: [0.94, 1.02, 0.92, 0.95, 0.94], scaleY: [0.94, 0.88, 1, 0.93, 0.94] },
    embers: { opacity: [0, 255, 220, 0], scale: [0.5, 1, 1.1, 1.3] },
    ...Object.fromEntries(
      PUFFS.map((x, index) => [
        `puff${index}`,
        {
          x: [x, x + 10, x - 8, x + 14],
          y: [66, 100, 140, 180],
          opacity: [0, 230, 150, 0],
          scale: [0.4, 0.8, 1.3, 1.8],
        },
      ]),
    ),
  },
};

/**
 * `p_cardBgSpf` lists the card pictures by kind, so position 0 must stay `card0`. The burner's
 * scale of 0.94 is also the first and last value in the `pray` clip, which lets it come to rest
 * without a jump. Each clip's sound is a path under `look` that ends in a key of `sounds.ts`, here
 * `raise` and `pray`.
 */
export default (
  <blocker name="temple" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
    <Main
      p_list="heroes"
      p_lHeroSp="hero"
      p_levelPrivilege="privileges"
      p_lUsePropSp="heldIcon"
      p_lUsePropCount="heldCount"
      p_lCostPropSp="wakeIcon"
      p_lCostPropCount="wakeCount"
      p_lGfCostPropSp="honourIcon"
      p_lGfCostPropCount="honourCount"
      p_heroLvelProgressBar="experience"
      p_heroLvelProgressLb="experience/label"
      p_rUsePropSp="incenseIcon"
      p_rUsePropCount="incenseCount"
      p_rCost1PropSp="oneIcon"
      p_rCost1PropCount="oneCount"
      p_rCost10PropSp="tenIcon"
      p_rCost10PropCount="tenCount"
      p_scoreLb="score"
      p_leftTimeLb="timeLeft"
      p_leftBtnAry={ACTIONS.map(({ name }) => name)}
      p_cardBgSpf={[0, 1, 2].map(kind => `${look}/card${kind}`)}
    />
    <Icon name="title" picture={`${look}/look/title`} size={[400, 86]} at={[-352, 272]} />
    <Outlined name="timeLeft" fontSize={22} size={[400, 30]} at={[110, 272]} />
    <Board look={look} size={[286, 520]} at={[LEFT_X, -40]}>
      <Glow size={[300, 300]} at={[0, 140]} />
      <Icon name="hero" side={206} at={[0, 142]} />
      <Bar name="experience" tone="gold" dark text="" size={[220, 24]} at={[0, 26]} />
      <Rich name="privileges" fontSize={20} lineHeight={28} align="left" size={[244, 0]} at={[0, -76]} />
      <Amount name="held" at={[0, -164]} />
      {ACTIONS.map(({ name, text, onClick, cost }) => (
        <TextButton name={name} size={[230, 62]} at={[0, -214]} active={name === 'activate'} onClick={onClick}>
          <Outlined text={text} fontSize={28} at={[cost ? -42 : 0, 3]} />
          {cost ? <Amount name={cost} at={[50, 3]} /> : null}
        </TextButton>
      ))}
    </Board>
    <Board look={look} size={[540, 520]} at={[LIST_X, -40]}>
      <list name="heroes" size={[520, 496]} columns={3} gap={0} row={heroCard} render={call(Main, 'listCall')} />
    </Board>
    <Board look={look} size={[270, 520]} at={[RIGHT_X, -40]}>
      <Outlined text="祈福积分" fontSize={22} color={colors.gold} at={[-46, 226]} />
      <Digits name="score" tone="gold" fontSize={34} size={[140, 42]} at={[-46, 190]} />
      <TextButton text="排行" tone="gold" size={[92, 54]} at={[76, 206]} onClick={call(Main, 'onClickRank')} />
      <node name="burner" at={[0, 52]}>
        <Animation clips={[PRAY]} />
        <ClipSound />
        <Glow name="embers" size={[260, 260]} color="#ffb04a" blend="add" at={[0, 50]} opacity={0} />
        <sprite name="bronze" spriteFrame={`${look}/burner`} scale={0.94} />
        {PUFFS.map((x, index) => (
          <sprite name={`puff${index}`} spriteFrame="theme/glow" size={[70, 70]} at={[x, 70]} opacity={0} />
        ))}
      </node>
      <Amount name="incense" width={120} at={[0, -72]} />
      {DRAWS.map(({ text, cost, data, y }) => (
        <TextButton size={[240, 66]} at={[0, y]} onClick={call(Main, 'onClickLottery', data)}>
          <Outlined text={text} fontSize={25} at={[-46, 3]} />
          <Amount name={cost} at={[66, 3]} />
        </TextButton>
      ))}
    </Board>
    <SignButton sign="help" at={[436, 272]} onClick={call(Main, 'onClickRule')} />
    <CloseButton at={[520, 272]} onClick={call(Main, 'onClickClose')} />
  </blocker>
);
