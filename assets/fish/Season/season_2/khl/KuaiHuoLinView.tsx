/*
 * Lays out the feast: tabs for the rooms at the left, a row of covered dishes above a row of
 * sealed cups, and a bar with the total and the purchase. The Feast component on the root is given
 * the names of the room list, the dots and the tips, and one table picture for each room. Buying,
 * the rules and closing reach it through clickBtnCb, while the tabs call clickTag of the TagList
 * beside them. Dishes and cups share the clip names animation1 to animation4, so either can be
 * played in the same way.
 */
import {
  BACKDROP_SIZE,
  CloseButton,
  Digits,
  Glow,
  Icon,
  Outlined,
  RedDot,
  SignButton,
  Text,
  TextButton,
} from '@game/assets/theme';
import { CostButton, DoneMark } from '@game/assets/widgets/parts/buy';
import { FeastButton, season2KuaiHuoLin as Feast } from '@game/client/handle/Season/season_2/season2KuaiHuoLin';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { range } from '@game/common/range';
import { call, type Clip, type Curves, ease, Skeleton } from '@game/engine';
import { CUPS, DISHES, look, ROOMS } from './parts/look';

const press = (button: string) => call(Feast, 'clickBtnCb', button);
/**
 * Shared by the tabs and their red dots, which are placed apart because the dots lie outside the
 * rooms node. A dot sits 64 to the left of its tab's middle and 26 above it: for room 1 the tab is
 * at y 70 and the dot at 96. Move both together.
 */
const TAB_X = -484;

/**
 * Keeps the cover hidden for the whole clip, so animation3 and animation4 show the open state even
 * when animation2 was not played before them.
 */
const GONE: Curves = { opacity: [0, 0] };
/** Shut, opening, open, and open in the light. The sound has the name of what covers it. */
const coveredBy = (cover: 'lid' | 'seal', opening: Curves): readonly Clip[] => [
  { name: 'animation1', seconds: 0.1 },
  {
    name: 'animation2',
    seconds: 0.7,
    events: [[0, 'playEffect', `fish/Season/season_2/${cover}`]],
    nodes: {
      [cover]: opening,
      thing: {
        scale: [
          [0.3, 0.9],
          [0.7, 1, ease.backOut],
        ],
      },
    },
  },
  { name: 'animation3', seconds: 1, nodes: { [cover]: GONE } },
  { name: 'animation4', seconds: 1.2, nodes: { [cover]: GONE, thing: { scale: [1, 1.08, 1] } } },
];

/**
 * The lid starts at y 8, where its sprite is placed, so it does not jump as it opens. It stays
 * solid until 0.4 seconds and is gone at 0.7, the length of the opening clip; keys past that
 * length would not be reached.
 */
const DISH = coveredBy('lid', {
  y: [
    [0, 8],
    [0.7, 96, ease.quadIn],
  ],
  angle: [0, -24],
  opacity: [
    [0.4, 255],
    [0.7, 0],
  ],
});
/**
 * The seal starts from its sprite's own height of 30, flies up and aside, and drops a little while
 * it spins and fades.
 */
const CUP = coveredBy('seal', {
  x: [0, 40],
  y: [
    [0, 30],
    [0.35, 76],
    [0.7, 60],
  ],
  angle: [0, -200],
  opacity: [
    [0.4, 255],
    [0.7, 0],
  ],
});

/**
 * Rows are centred by taking half of the last index from each index: six dishes at 128 apart run
 * from -320 to 320, four cups at 168 apart from -252 to 252. Some nodes share one spot, so showing
 * two at once overlaps them: buy, eat and already; totalScore and wenhao; pickDish and pickCup.
 * When active, the mask catches presses on dishes and cups, as it comes after them. It spans x
 * -400 to 600 and y -190 to 230, which leaves the tabs, the purchase, help and close free.
 */
export default (
  <blocker name="feast" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
    <Feast
      roomList="rooms"
      rpList={ROOMS.map((_, room) => `dot${room}`)}
      tips={['pickCup', 'pickDish']}
      tableSpriteFrame={ROOMS.map((_, room) => `${look}/table${room}`)}
    />
    <Icon name="title" picture={`${look}/look/title`} size={[360, 92]} at={[-360, 266]} />
    <node name="rooms">
      <TagList />
      {ROOMS.map(({ name }, room) => (
        <button
          name={`room${room}`}
          spriteFrame={`${look}/look/tab`}
          disabledSprite="theme/tab-side-chosen"
          size={[150, 66]}
          at={[TAB_X, 150 - room * 80]}
          onClick={call(TagList, 'clickTag')}
        >
          <Text name="title" text={name} fontSize={28} size={[130, 40]} />
        </button>
      ))}
    </node>
    {ROOMS.map((_, room) => (
      <RedDot name={`dot${room}`} at={[TAB_X - 64, 176 - room * 80]} active={false} />
    ))}
    <sprite name="table" spriteFrame={`${look}/table0`} at={[64, -4]} />
    <node name="bowls" at={[64, 96]}>
      {range(0, DISHES - 1).map(index => (
        <button name={`bowl${index}`} size={[122, 124]} at={[(index - (DISHES - 1) / 2) * 128, 0]}>
          <Glow name="LightAnimation" size={[200, 180]} blend="add" active={false} />
          <node name="spine">
            <Skeleton clips={DISH} />
            <ClipSound />
            <sprite name="thing" spriteFrame={`${look}/dish${index}`} at={[0, -6]} />
            <sprite name="lid" spriteFrame={`${look}/lid`} at={[0, 8]} />
          </node>
          <Outlined name="cnt" fontSize={22} color="#ffe680" size={[122, 30]} at={[0, -52]} active={false} />
        </button>
      ))}
    </node>
    <node name="wines" at={[64, -62]}>
      {range(0, CUPS - 1).map(index => (
        <button name={`cup${index}`} size={[128, 128]} at={[(index - (CUPS - 1) / 2) * 168, 0]}>
          <Glow name="LightAnimation" size={[190, 190]} blend="add" active={false} />
          <node name="spine">
            <Skeleton clips={CUP} />
            <ClipSound />
            <sprite name="thing" spriteFrame={`${look}/cup`} at={[0, -6]} />
            <sprite name="seal" spriteFrame={`${look}/seal`} at={[0, 30]} />
          </node>
          <Outlined name="mult" fontSize={30} color="#ffe680" at={[0, 34]} active={false} />
        </button>
      ))}
    </node>
    <sprite name="pickDish" spriteFrame={`${look}/pickDish`} at={[64, 212]} active={false} />
    <sprite name="pickCup" spriteFrame={`${look}/pickCup`} at={[64, 212]} active={false} />
    <node name="btns" at={[0, -238]}>
      <node name="total" at={[-110, 0]}>
        <sprite spriteFrame={`${look}/look/band`} size={[400, 76]} />
        <Outlined text="总计" fontSize={28} at={[-150, 2]} />
        <Icon picture="theme/coin" side={46} at={[-92, 2]} />
      </node>
      <CostButton
        name="buy"
        text="0"
        icon="theme/ticket"
        size={[230, 76]}
        at={[254, 0]}
        onClick={press(FeastButton.buy)}
      />
      <TextButton
        name="eat"
        tone="grey"
        text="品尝后购买"
        size={[230, 76]}
        fontSize={30}
        interactable={false}
        at={[254, 0]}
      />
      <node name="already" at={[254, 0]}>
        <sprite spriteFrame="theme/toast" size={[230, 70]} />
        <DoneMark text="今日已享用" dark />
      </node>
    </node>
    <Digits name="totalScore" text="" tone="gold" fontSize={38} size={[230, 50]} at={[-48, -236]} />
    <Outlined name="wenhao" text="？" fontSize={44} color="#ffe680" at={[-48, -236]} />
    <node name="mask" active={false}>
      <blocker size={[1000, 420]} at={[100, 20]} />
    </node>
    <SignButton sign="help" at={[440, 272]} onClick={press(FeastButton.rule)} />
    <CloseButton at={[520, 272]} onClick={press(FeastButton.close)} />
  </blocker>
);
