/*
 * Lays out three packs that unlock the pass, one below another, each with a list of awards had at
 * once and a list of those still to come. The pack's index goes as text with the buy call and with
 * both list renderers, which is how Season1007TokenGift can tell the packs apart.
 */
import { colors, Icon, LEFT, Row, Text } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { CostButton, DoneMark } from '@game/assets/widgets/parts/buy';
import { Season1007TokenGift } from '@game/client/handle/Season/season_1007/Season1007TokenGift';
import { call, type Pair } from '@game/engine';
import { SkyPanel } from '../parts/SkyPanel';
import { res } from '../parts/look';

/**
 * Packs are 154 apart, at 156, 2 and -152, so a height of 146 leaves gaps of 8.
 */
const PACK: Pair = [830, 146];
/**
 * The position picks the node name, the picture "pass0" to "pass2" and the index sent to the
 * handler, so reordering titles alone would mismatch them.
 */
const PACKS = ['精英战令', '至尊战令', '双享战令'];

const Contents = ({
  name,
  text,
  width,
  x,
  row,
  render,
}: {
  name: string;
  text: string;
  /**
   * Cells are 70 with gaps of 5: 156 has room for two, 306 for four.
   */
  width: number;
  /**
   * Left edge of heading and list. The list is placed by its centre, so x -88 and width 306 put it
   * at 65.
   */
  x: number;
  /**
   * Index of the pack, not of a row inside the list.
   */
  row: number;
  render: 'listCallTop' | 'listCallDown';
}) => (
  <>
    <Text text={text} fontSize={20} color={colors.faded} anchor={LEFT} at={[x, 54]} />
    <list
      name={name}
      direction="horizontal"
      size={[width, 78]}
      at={[x + width / 2, -2]}
      gap={5}
      row={
        <node name="cell" size={[70, 74]}>
          <AwardCell side={70} />
        </node>
      }
      render={call(Season1007TokenGift, render, String(row))}
    />
  </>
);

/**
 * The three children of "state" share one spot and only "buy" starts visible. The grey button has
 * no onClick.
 */
const Pack = ({ title, index }: { title: string; index: number }) => (
  <Row name={`pack${index}`} size={PACK} at={[0, 156 - index * 154]}>
    <Text text={title} fontSize={26} at={[-336, 40]} />
    <Icon picture={`${res}/pass${index}`} side={70} at={[-336, -18]} />
    <node name="awards">
      <Contents name="sv1" text="购买立得" width={156} x={-258} row={index} render="listCallTop" />
      <Contents name="sv2" text="沿途还可得" width={306} x={-88} row={index} render="listCallDown" />
    </node>
    <Text name="desc1" fontSize={20} color={colors.good} anchor={LEFT} at={[-258, -56]} />
    <Text name="desc2" fontSize={20} color={colors.bad} size={[180, 26]} at={[316, 46]} />
    <node name="state" at={[316, -10]}>
      <CostButton
        name="buy"
        icon="theme/ticket"
        size={[168, 60]}
        onClick={call(Season1007TokenGift, 'clickBuyTokenGift', String(index))}
      />
      <CostButton name="unbuy" icon="theme/ticket" tone="grey" size={[168, 60]} active={false} />
      <DoneMark name="already" text="已解锁" active={false} />
    </node>
  </Row>
);

export default (
  <node name="season1007_ZhanLingGift">
    <Season1007TokenGift gifts="packs" />
    <SkyPanel title="解锁战令" onClose={call(Season1007TokenGift, 'clickCloseCb')}>
      <node name="packs">
        {PACKS.map((title, index) => (
          <Pack title={title} index={index} />
        ))}
      </node>
    </SkyPanel>
  </node>
);
