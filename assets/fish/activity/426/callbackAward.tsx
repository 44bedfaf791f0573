/*
 * Builds the main page for returning players: a pager of daily gifts in the middle, the figure and
 * the exchange button on the left, and the super award on the right. The script receives node
 * names, some as paths such as "days/label", and fills the pager through listCall. Turning the
 * page reports to onTurn, while the arrows and the close button share one click handler.
 */
import { BACKDROP_SIZE, CloseButton, Icon, Outlined, RedDot, SignButton, TextButton, Toast } from '@game/assets/theme';
import { Activity426MainView, Button426 } from '@game/client/handle/layerScript/Activity/426/Activity426MainView';
import { call } from '@game/engine';
import { Figure } from '../kit/parts/frames';
import { DAY_SIZE, DayPage } from './parts/dayPage';
import { look } from './parts/look';
import { SuperAward } from './parts/superAward';
import { Welcome } from './parts/welcome';

/**
 * Binds a button to the shared handler with its own code, so clickBtnCb can tell which one was
 * pressed.
 */
const press = (code: string) => call(Activity426MainView, 'clickBtnCb', code);
/**
 * The centre line of the pager. The time, paper, list and arrows are placed from it, so they move
 * as one. The arrows stand 226 to either side, just outside half the page's width of 215.
 */
const PAGE_X = 6;

/**
 * The view node starts fully transparent and stays unseen until its opacity is raised. The
 * backdrop and the welcome lie outside it, so they do not depend on that, and the welcome comes
 * last to be drawn on top.
 */
export default (
  <node name="callbackAward">
    <Activity426MainView
      actTime="time"
      dayProgress="days"
      dayLab="days/label"
      superPrice="buy/title"
      buyNeedDay="needDays"
      extAward="preview"
      superStateNode="superState"
      totalDayList="gifts"
      superNode="super"
      exBtnNode="exchange"
      maxBeanIcon="fish/mall/res/pay_xingyundou_5"
    />
    <blocker spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE} />
    <node name="view" opacity={0}>
      <Icon picture={`${look}/look/title`} size={[440, 96]} at={[-330, 258]} />
      <Toast size={[300, 40]} at={[PAGE_X, 250]}>
        <Outlined name="time" fontSize={21} />
      </Toast>
      <Figure look={look} at={[-420, 4]} scale={0.9} />
      <TextButton
        name="exchange"
        tone="gold"
        text="归航兑换"
        at={[-420, -236]}
        onClick={call(Activity426MainView, 'clickExchangeCb')}
      >
        <RedDot name="rp" at={[78, 24]} />
      </TextButton>
      <sprite spriteFrame={`${look}/look/paper`} size={[DAY_SIZE[0] + 20, DAY_SIZE[1] + 20]} at={[PAGE_X, -10]} />
      <list
        name="gifts"
        direction="horizontal"
        size={DAY_SIZE}
        at={[PAGE_X, -10]}
        row={<DayPage />}
        render={call(Activity426MainView, 'listCall')}
        pageChangeEvent={call(Activity426MainView, 'onTurn')}
      />
      <SignButton name="previous" sign="left" at={[PAGE_X - 226, -10]} onClick={press(Button426.PREVIOUS)}>
        <RedDot name="rp" at={[24, 24]} />
      </SignButton>
      <SignButton name="next" sign="right" at={[PAGE_X + 226, -10]} onClick={press(Button426.NEXT)}>
        <RedDot name="rp" at={[24, 24]} />
      </SignButton>
      <SuperAward at={[404, -22]} />
      <CloseButton at={[520, 272]} onClick={press(Button426.CLOSE)} />
    </node>
    <Welcome />
  </node>
);
