/*
 * Builds the main screen of a worship activity edition as a node tree and ties it to the view
 * scripts. The edition number picks the artwork through `lookOf` and the script components through
 * `scriptsOf`, so one layout serves several editions. The scripts are handed node names or paths,
 * and clicks travel back through `call` to a named method with an optional string argument. The
 * tribute panel is part of the same tree and starts hidden. Renaming a node therefore means
 * changing the matching script property or clip key too.
 */
import { EventPanel, Figure } from '@game/assets/fish/activity/kit/parts/frames';
import {
  BACKDROP_SIZE,
  Bar,
  CloseButton,
  colors,
  Dim,
  Icon,
  IconButton,
  LEFT,
  Outlined,
  RedDot,
  RIGHT,
  Row,
  SignButton,
  Text,
  TextButton,
  Title,
  Toast,
} from '@game/assets/theme';
import { AwardCell, PrizePool } from '@game/assets/widgets/parts/awards';
import { WorshipButton, WorshipMainView } from '@game/client/handle/layerScript/Activity/worship/WorshipMainView';
import { WorshipTribute } from '@game/client/handle/layerScript/Activity/worship/WorshipTribute';
import { range } from '@game/common/range';
import { Animation, call, type Clip, ease, type NodeProps } from '@game/engine';
import { lookOf, RES, scriptsOf } from './editions';

/**
 * The bar is centred at x = 10, so its left end is 10 - 520 / 2 = -250. The `lines`, `days` and
 * `signRows` nodes stand at that x, which makes 0 inside them the start of the bar.
 */
const BAR_WIDTH = 520;
/**
 * Drives the marks, captions and award rows alike, so these three groups keep the same number of
 * children in the same order.
 */
const DAYS = range(1, 4);
/**
 * Each index names a sprite and sets its direction in `BLESSING`. The step of 0.63 radian is about
 * a tenth of a turn: index 5 gives 3.15, so that spark ends near x = -340, y = -2, opposite index
 * 0 at x = 340.
 */
const SPARKS = range(0, 9);

/**
 * Sends a button's code to the single handler `clickBtnCb`, which has to tell the buttons apart by
 * that string.
 */
const press = (button: string) => call(WorshipMainView, 'clickBtnCb', button);

/** A great token swells, and small ones fly from it. */
const BLESSING: Clip = {
  name: 'blessing',
  seconds: 1.4,
  nodes: {
    great: {
      scale: [
        [0, 0],
        [0.5, 2.6, ease.backOut],
        [1.4, 3],
      ],
      opacity: [
        [1, 255],
        [1.4, 0],
      ],
    },
    ...Object.fromEntries(
      SPARKS.map(index => [
        `spark${index}`,
        {
          x: [
            [0.4, 0],
            [1.4, 340 * Math.cos(index * 0.63), ease.quadOut],
          ],
          y: [
            [0.4, 0],
            [1.4, 260 * Math.sin(index * 0.63), ease.quadOut],
          ],
          scale: [
            [0.4, 0],
            [0.7, 0.7],
            [1.4, 0],
          ],
        },
      ]),
    ),
  },
};

/**
 * One award of a sign-in day. Cells of a pair sit at -32 and 32, which leaves 64 - 62 = 2 units
 * between them. The click passes no day or cell, so `getLoginAward` gets the same call from every
 * cell.
 */
const SignCell = ({ x }: { x: number }) => (
  <node at={[x, 0]}>
    <AwardCell side={62} />
    <sprite name="choose" spriteFrame="theme/tick" />
    <sprite name="LightAnimation" spriteFrame="theme/chosen" size={[80, 80]} />
    <button name="get" size={[66, 72]} onClick={call(WorshipMainView, 'getLoginAward')} />
  </node>
);

/**
 * The row template for both pool lists. The `bg` sprite has no frame of its own here. The two
 * texts under `state` share one spot and are both active in the template, so a row that shows both
 * prints one over the other.
 */
const PoolRow = () => (
  <Row size={[590, 62]}>
    <sprite name="bg" size={[330, 46]} at={[-112, 0]} />
    <AwardCell side={52} at={[-250, 0]} />
    <Text name="value" fontSize={28} anchor={LEFT} at={[-206, 0]} />
    <node name="state" at={[270, 0]}>
      <Text name="take" text="已参与" color={colors.good} anchor={RIGHT} />
      <Text name="award" text="可瓜分" color={colors.bad} anchor={RIGHT} />
    </node>
  </Row>
);

/**
 * The caller's properties are spread last, so they win over the defaults. Both lists use this to
 * set their name, and `yesterday` to start inactive, while sharing the one `listCall` renderer.
 */
const Pools = (props: NodeProps) => (
  <list
    size={[600, 196]}
    gap={4}
    at={[0, -36]}
    row={<PoolRow />}
    render={call(WorshipMainView, 'listCall')}
    {...props}
  />
);

/**
 * Starts inactive, and the main script is given its name as `putInfo`. The `outside` button spans
 * the backdrop and comes before the panel, so a click beside the panel calls `hide`. Slots 0, 1
 * and 2 stand at x = -180, 0 and 180, and each sends its place as a string.
 */
function TributePanel({ edition }: { edition: number }) {
  const look = lookOf(edition);
  const { Tribute } = scriptsOf(edition);
  // `Tribute` gets the names of the slots, the mask and the animation node. The mask follows the
  // panel in the tree and is inactive until needed. The token sprites must bear the names used as
  // keys in `BLESSING`; their scale of 0 keeps them unseen until the clip enlarges them.
  return (
    <node name="putInfo" active={false}>
      <Tribute view="slots" animateMask="animateMask" animate="animate" />
      <Dim />
      <button name="outside" size={BACKDROP_SIZE} dips={false} silent onClick={call(WorshipTribute, 'hide')} />
      <EventPanel look={look} title="求姻缘" size={[660, 420]}>
        <Text text="选择要投入的道具，明日即可瓜分对应的奖池" at={[0, 130]} />
        <node name="slots" at={[0, 20]}>
          {[0, 1, 2].map(place => (
            <node name={`slot${place}`} at={[180 * (place - 1), 0]}>
              <AwardCell side={130} />
              <sprite name="choose" spriteFrame="theme/chosen" size={[154, 154]} />
              <Toast name="state" size={[120, 40]}>
                <Outlined text="已投入" />
              </Toast>
              <button size={[140, 140]} onClick={call(WorshipTribute, 'clickWorShipCb', `${place}`)} />
            </node>
          ))}
        </node>
        <TextButton text="投入" at={[0, -110]} onClick={call(WorshipTribute, 'clickPutCb')} />
      </EventPanel>
      <blocker name="animateMask" size={BACKDROP_SIZE} active={false} />
      <node name="animate">
        <Animation clips={[BLESSING]} />
        {['great', ...SPARKS.map(index => `spark${index}`)].map(name => (
          <sprite name={name} spriteFrame={`${look}/look/token`} scale={0} />
        ))}
      </node>
    </node>
  );
}

/**
 * The strings given to `Main` are names in the tree below, or paths such as `countdown/left` for a
 * nested node. `putInfo` points at the root of `TributePanel`, so that panel has to stay inside
 * this tree.
 */
export function mainViewOf(edition: number) {
  const look = lookOf(edition);
  const { Main } = scriptsOf(edition);
  // Several nodes share a place and differ in their starting state. `qyy` and `take` overlap in
  // `btns1`, with `take` inactive, and both send `WorshipButton.join`. The first toggle is
  // checked, matching the active `tomorrow` list; the toggles send "1" and "2", not their
  // zero-based index. Marks, captions and award rows get no x here, so they all lie at the start
  // of the bar until they are moved.
  return (
    <blocker name="worshipMainView" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <Main
        pool="pool"
        actCountTimeAry={['time', 'countdown/left']}
        loginDay="loginDay"
        loginProgress="progressBar"
        loginAwardNode="signRows"
        lines="lines"
        days="days"
        tomoList="tomorrow"
        yestList="yesterday"
        itemBgArray={['theme/row-chosen', 'theme/row', 'fish/activity/kit/first', 'fish/activity/kit/third']}
        redPoint="qyyDot"
        btns1="btns1"
        btns2="btns2"
        putInfo="putInfo"
      />
      <Icon picture={`${look}/look/title`} size={[420, 96]} at={[-330, 266]} />
      <Figure look={look} at={[-340, 60]} />
      <Outlined text="今日求缘人次" fontSize={26} at={[-340, -100]} />
      <PrizePool digits={6} at={[-340, -150]} />
      <node name="btns1" at={[-340, -244]}>
        <TextButton name="qyy" text="求姻缘" size={[240, 76]} onClick={press(WorshipButton.join)} />
        <TextButton
          name="take"
          tone="grey"
          text="今日已参与"
          size={[240, 76]}
          active={false}
          onClick={press(WorshipButton.join)}
        />
      </node>
      <RedDot name="qyyDot" at={[-226, -212]} active={false} />
      <IconButton
        name="bag"
        icon={`${RES}chest`}
        text="福袋"
        side={76}
        at={[-516, -240]}
        onClick={press(WorshipButton.bag)}
      />
      <Toast size={[360, 40]} at={[150, 268]}>
        <Outlined name="time" />
      </Toast>
      <sprite name="sign" spriteFrame={`${look}/look/frame`} size={[700, 214]} at={[200, 146]}>
        <Outlined text="已登录" fontSize={20} at={[-284, 40]} />
        <Title name="loginDay" fontSize={40} at={[-284, 0]} />
        <Bar name="progressBar" dark tone="gold" size={[BAR_WIDTH, 20]} at={[10, -26]} />
        <node name="lines" at={[10 - BAR_WIDTH / 2, -20]}>
          {DAYS.map(() => (
            <sprite spriteFrame="theme/white" size={[3, 30]} active={false} />
          ))}
        </node>
        <node name="days" at={[10 - BAR_WIDTH / 2, -56]}>
          {DAYS.map(() => (
            <Outlined fontSize={20} />
          ))}
        </node>
        <node name="signRows" at={[10 - BAR_WIDTH / 2, 32]}>
          {DAYS.map(day => (
            <node active={false}>{day === 1 ? <SignCell x={0} /> : [-32, 32].map(x => <SignCell x={x} />)}</node>
          ))}
        </node>
      </sprite>
      <sprite name="pools" spriteFrame={`${look}/look/frame`} size={[700, 376]} at={[200, -128]}>
        <sprite spriteFrame={`${look}/look/paper`} size={[624, 220]} at={[0, -36]} />
        <toggleGroup at={[-230, 116]}>
          {['明日奖池', '昨日奖励'].map((text, index) => (
            <toggle
              spriteFrame="theme/button-blue"
              size={[160, 58]}
              isChecked={index === 0}
              at={[166 * index, 0]}
              onClick={call(WorshipMainView, 'clickToggleCb', `${index + 1}`)}
            >
              <sprite name="checkmark" spriteFrame="theme/button-gold" size={[160, 58]} />
              <Outlined text={text} fontSize={26} at={[0, 3]} />
            </toggle>
          ))}
        </toggleGroup>
        <Pools name="tomorrow" />
        <Pools name="yesterday" active={false} />
        <node name="btns2" at={[216, 116]}>
          <TextButton
            name="takeAward"
            text="瓜分奖励"
            size={[180, 58]}
            active={false}
            onClick={press(WorshipButton.share)}
          />
          <node name="countdown" active={false}>
            <Outlined text="今日求缘还剩" fontSize={18} at={[0, 16]} />
            <Outlined name="left" fontSize={26} color="#ffe680" at={[0, -12]} />
          </node>
        </node>
      </sprite>
      <SignButton sign="help" at={[440, 276]} onClick={press(WorshipButton.rule)} />
      <CloseButton at={[520, 276]} onClick={press(WorshipButton.close)} />
      <TributePanel edition={edition} />
    </blocker>
  );
}
