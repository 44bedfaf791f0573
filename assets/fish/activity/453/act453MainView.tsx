/*
 * Builds the main view of activity 453 as one node tree: a wheel of twelve sectors, a panel of
 * pool figures, a column of tabs and a close button. The script finds its parts by node name, so
 * the strings given to it, such as `shadows` and `rates`, have to match names in the tree. Clicks
 * on the wheel and the close button go to that script, while tab clicks go to the tag list.
 */
import { BACKDROP_SIZE, CloseButton, Digits, Glow, Icon, Outlined, Row, Tab, Text, Toast } from '@game/assets/theme';
import { Activity453MainView } from '@game/client/handle/layerScript/Activity/453/Activity453MainView';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { call, type Pair } from '@game/engine';
import { Figure, Purse } from '../kit/parts/frames';
import { EXPLANATIONS } from './parts/Explanation';
import { look } from './parts/look';

/**
 * Sign-in comes first, then the keys of the explanations in the order they are written there.
 * Reordering that object therefore moves the tabs, whose nodes are named by index, `tab0` to
 * `tab3`.
 */
const TABS = ['每日签到', ...Object.keys(EXPLANATIONS)];
const SECTORS = Array.from({ length: 12 }, (_, index) => index);
const WHEEL_AT: Pair = [0, -38];
/**
 * Lies between the coin drawn on a sector, which ends about 129 from the centre, and the sector's
 * outer edge at 222.
 */
const RATE_RADIUS = 178;

/** Where a sector's share stands, clockwise from the top. */
const rateAt = (sector: number): Pair => {
  // Twelve sectors make 30 degrees apiece. Sector 3 gives a quarter turn and lands at [178, 0], on
  // the right; y grows upwards here, so sector 0 stands at [0, 178].
  const angle = (sector * Math.PI) / 6;
  return [RATE_RADIUS * Math.sin(angle), RATE_RADIUS * Math.cos(angle)];
};

/**
 * Shares and shadows are children of `lotteryTurn`, so they turn with the disc, while the pointer
 * and the button are its siblings and stay still. The shadow picture is as large as the wheel and
 * covers its top sector, so turning it by -30 degrees per sector places it without an offset.
 */
const Wheel = () => (
  <node name="wheel" at={WHEEL_AT}>
    <Glow color="#9ff0ff" size={[640, 640]} />
    <node name="lotteryTurn">
      <sprite spriteFrame={`${look}/wheel`} />
      <node name="rates">
        {SECTORS.map(sector => (
          <Outlined name={`rate${sector}`} fontSize={30} at={rateAt(sector)} angle={-30 * sector} />
        ))}
      </node>
      <node name="shadows">
        {SECTORS.map(sector => (
          <sprite name={`shadow${sector}`} spriteFrame={`${look}/shadow`} angle={-30 * sector} active={false} />
        ))}
      </node>
    </node>
    <sprite spriteFrame={`${look}/pointer`} at={[0, 236]} />
    <button
      name="turnBtn"
      spriteFrame="theme/disc-gold"
      size={[132, 132]}
      onClick={call(Activity453MainView, 'clickBtnCb')}
    >
      <Outlined text="转动" fontSize={38} at={[0, 14]} />
      <Purse name="turnCost" width={84} at={[0, -28]} />
    </button>
  </node>
);

/**
 * The captions are fixed text; the named nodes start without a value and are there to be filled at
 * run time.
 */
const Treasury = () => (
  <Row name="treasury" size={[250, 286]} at={[412, 40]}>
    <Text text="奖池总额" fontSize={22} at={[0, 114]} />
    <Digits name="totalCoin" tone="gold" fontSize={34} at={[0, 80]} />
    <Text text="我已获得" fontSize={22} at={[0, 34]} />
    <Digits name="mineCoin" tone="gold" fontSize={34} at={[0, 0]} />
    <Text text="所占份额" fontSize={20} at={[-34, -46]} />
    <Text name="percent" fontSize={24} at={[48, -46]} />
    <node name="assets" at={[0, -102]}>
      <Purse at={[0, 0]} />
    </node>
  </Row>
);

/**
 * Later siblings lie over earlier ones. The inactive `mask` comes after the wheel and the tabs, so
 * it covers them once switched on, but before the close button, which stays on top.
 */
export default (
  <node name="act453MainView">
    <Activity453MainView actTagList="tagList" turnState="shadows" awardPercent="rates" />
    <blocker spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE} />
    <Wheel />
    <Treasury />
    <Figure look={look} scale={0.66} at={[-340, -170]} />
    <node name="tagList">
      <TagList />
      {TABS.map((text, index) => (
        <Tab
          name={`tab${index}`}
          text={text}
          spriteFrame={`${look}/look/tab`}
          size={[150, 62]}
          at={[-484, 140 - index * 74]}
          onClick={call(TagList, 'clickTagUnInteractable')}
        />
      ))}
    </node>
    <Icon picture={`${look}/look/title`} size={[400, 90]} at={[-330, 258]} />
    <Toast size={[300, 40]} at={[350, 212]}>
      <Outlined name="actTime" fontSize={20} size={[280, 32]} />
    </Toast>
    <blocker name="mask" size={BACKDROP_SIZE} active={false} />
    <CloseButton at={[524, 272]} onClick={call(Activity453MainView, 'clickCloseCb')} />
  </node>
);
