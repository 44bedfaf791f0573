/*
 * Lays out the shop where gears are exchanged for goods: eight offer cards in two rows, and a
 * chooser that starts hidden. The cards' node names are made once and used both for the cards and
 * for the props of Activity428Exchange, which is how the script reaches them.
 */
import { BACKDROP_SIZE, Dim, Glow, Icon, Outlined, Row, SignButton, Text, TextButton } from '@game/assets/theme';
import { Activity428Exchange } from '@game/client/handle/layerScript/Activity/428/Activity428Exchange';
import { call } from '@game/engine';
import { OfferCard } from '../kit/parts/exchange';
import { EventPanel, PageHead, Purse } from '../kit/parts/frames';
import { look } from './parts/look';

/**
 * Used for the chooser and for the awards on the gear cards. Three choices of 184 with gaps of 12
 * take 576 of the chooser's 640, so a fourth would not fit.
 */
const CHOICES = 3;
const HEIGHT = 196;
/**
 * The rows' centres are 202 apart, which leaves 6 between cards 196 high.
 */
const [UPPER, LOWER] = [66, -136];

const names = (group: string, count: number) => Array.from({ length: count }, (_, index) => `${group}${index}`);
/**
 * Two top cards of 314 and four bottom cards of 153, both with gaps of 8, span the same stretch
 * from x -188 to 448. Changing a count means working out the widths and steps again.
 */
const [gear, top, bottom] = [names('gear', 2), names('top', 2), names('bottom', 4)];

/** What an offer of several cannons or wings asks to choose from. */
const choicePanel = (
  <node name="select" active={false}>
    <Dim size={BACKDROP_SIZE} />
    <EventPanel look={look} size={[640, 400]} onClose={call(Activity428Exchange, 'onSelectClose')} />
    <node name="zu" at={[0, 171]}>
      <Outlined name="title_zx" text="任选一款炮台" fontSize={34} color="#ffe680" />
      <Outlined name="title_cbzx" text="任选一款翅膀" fontSize={34} color="#ffe680" />
    </node>
    <layout name="ly" gap={12} at={[0, -18]}>
      {names('choice', CHOICES).map(name => (
        <Row name={name} size={[184, 286]}>
          <Glow size={[180, 180]} at={[0, 40]} />
          <Text name="title" fontSize={22} size={[170, 30]} at={[0, 116]} />
          <Icon name="icon" side={124} at={[0, 30]} />
          <TextButton name="btn" text="选择" size={[140, 54]} at={[0, -100]} />
        </Row>
      ))}
    </layout>
  </node>
);

/**
 * The chooser comes last so that it and its dimming cover the offers once it is made active.
 */
export default (
  <node name="428Exchange">
    <Activity428Exchange
      p_myUseProp="purse"
      p_cannonAndWingNodeAry={gear}
      p_rightTopNode={top}
      p_rightBottomNode={bottom}
      p_selectNode="select"
    />
    <EventPanel look={look} title="齿轮兑换" size={[960, 560]} onClose={call(Activity428Exchange, 'onClose')}>
      <PageHead look={look} text="锻造所得的冰晶齿轮，可兑换心仪好物" width={904}>
        <Purse at={[320, 2]} />
        <SignButton sign="plus" side={52} at={[418, 1]} onClick={call(Activity428Exchange, 'onClickMore')} />
      </PageHead>
      {gear.map((name, index) => (
        <OfferCard name={name} awards={CHOICES} size={[256, HEIGHT]} at={[-324, index ? LOWER : UPPER]} />
      ))}
      {top.map((name, index) => (
        <OfferCard name={name} size={[314, HEIGHT]} at={[-31 + index * 322, UPPER]} />
      ))}
      {bottom.map((name, index) => (
        <OfferCard name={name} size={[153, HEIGHT]} at={[-111.5 + index * 161, LOWER]} />
      ))}
    </EventPanel>
    {choicePanel}
  </node>
);
