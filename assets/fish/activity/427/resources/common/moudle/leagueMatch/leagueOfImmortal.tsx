/*
 * Builds the supply window: tabs at the left, a panel with an empty content node, and a hidden
 * popup for activating the paid tiers. `Layer` and `Manage` sit together on the root, which is why
 * `_manage` is the path `.`. A tab click is wired to `RadioButton` for the choice and to `Layer`
 * for the page, while the popup has its own script, `TicketsPop`.
 */
import { look, SUPPLY_TABS } from '@game/assets/fish/activity/427/parts/look';
import { Band } from '@game/assets/fish/activity/427/parts/pieces';
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { Dim, Glow, Icon, RedDot, Row, SignButton, Text, Title } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { BuyButton } from '@game/assets/widgets/parts/buy';
import { leagueMainLayer as Layer } from '@game/client/handle/layerScript/league/supply/leagueMainLayer';
import { leagueManage as Manage } from '@game/client/handle/layerScript/league/supply/leagueManage';
import { leagueTicketsPop as TicketsPop } from '@game/client/handle/layerScript/league/supply/leagueTicketsPop';
import { SpriteFreamChange } from '@game/client/util/Components/buttons/SpriteFreamChange';
import { BuyBtn } from '@game/client/util/Components/buy/BuyBtn';
import { RadioButton } from '@game/client/util/Components/choice/RadioButton';
import { call } from '@game/engine';

/**
 * Shifts the panel right to leave room for the tabs. The tabs, help sign and content are placed
 * from it, so they move together: the tabs stand at 76 - 476 = -400.
 */
const PANEL_X = 76;
/**
 * Node names `tab0`, `tab1` and on, shared by the radio group, the buttons and the red dot paths.
 * The tab pictures use the same index, so the order of `SUPPLY_TABS` fixes them all.
 */
const TABS = SUPPLY_TABS.map((_, index) => `tab${index}`);

/**
 * `name` must match an entry of the popup's `sides` letter for letter, `rigth` included. Plates
 * 340 wide at -176 and 176 leave 12 between them.
 */
const Tier = ({ name, title, badge, x }: { name: string; title: string; badge: number; x: number }) => (
  <Row name={name} look="chosen" size={[340, 404]} at={[x, 0]}>
    <Glow color="#ffffff" size={[300, 190]} at={[0, 74]} />
    <Band size={[328, 54]} at={[0, 169]} />
    <Title text={title} at={[0, 171]} />
    <Icon picture={`${look}/badge/${badge}`} side={160} at={[0, 74]} />
    <Text text="解锁本档全部等级奖励，并立得" fontSize={20} at={[0, -10]} />
    <AwardRow name="content" count={4} side={72} at={[0, -72]} />
    <BuyButton
      name="buyBtnB"
      icon="theme/ticket"
      at={[0, -158]}
      clickEvents={[call(BuyBtn, 'onGetClick'), call(TicketsPop, 'onBtnBuy')]}
    />
  </Row>
);

/**
 * `content` comes after the panel and `popUp` last, so each lies over what precedes it; moved
 * ahead of the panel, the content would be covered. In the popup, `Dim` stands before the panel
 * for the same reason: it darkens the window but not the offers.
 */
export default (
  <node name="leagueOfImmortal">
    <Layer
      _btns="selector/mask/main"
      _content="content"
      _popUp="popUp"
      _manage="."
      p_rpList={TABS.map(tab => `${tab}/redDot`)}
    />
    <Manage />
    <node name="selector" at={[PANEL_X - 476, -6]}>
      <mask name="mask" size={[190, 500]}>
        <layout name="main" type="column" gap={10}>
          <RadioButton target={TABS} sprite={`${look}/look/tab`} checkedSprite="theme/tab-side-chosen" />
          {TABS.map((name, index) => (
            <button
              name={name}
              spriteFrame={`${look}/look/tab`}
              size={[164, 68]}
              clickEvents={[call(RadioButton, 'onClicked'), call(Layer, 'onBtnSelector')]}
            >
              <sprite name="name">
                <SpriteFreamChange sprite={[`${look}/tab/${index}`, `${look}/chosenTab/${index}`]} />
              </sprite>
              <RedDot at={[-70, 24]} active={false} />
            </button>
          ))}
        </layout>
      </mask>
    </node>
    <EventPanel look={look} title="联赛补给" at={[PANEL_X, 0]} onClose={call(Layer, 'onBtnExit')} />
    <SignButton name="rule" sign="help" side={58} at={[PANEL_X + 310, 262]} onClick={call(Layer, 'onRule')} />
    <node name="content" at={[PANEL_X, -18]} />
    <node name="popUp">
      <node name="ticketsPop" active={false}>
        <TicketsPop sides={['left', 'rigth']} />
        <Dim />
        <EventPanel look={look} title="激活补给" size={[760, 500]} onClose={call(TicketsPop, 'exit')}>
          <Tier name="left" title="豪华补给" badge={4} x={-176} />
          <Tier name="rigth" title="至尊补给" badge={5} x={176} />
        </EventPanel>
      </node>
    </node>
  </node>
);
