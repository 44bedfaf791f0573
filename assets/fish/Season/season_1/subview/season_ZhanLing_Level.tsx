/*
 * Sells pass levels in three packs side by side. ZhanLingLevel is pointed at the `packs` node and
 * receives a pack's index, as a string, when its buy button is pressed. Packs, buy buttons and
 * sold-out marks all start hidden, and the amounts and the daily limit carry no text of their own.
 */
import { colors, Glow, Icon, Outlined, Row, Text } from '@game/assets/theme';
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { Chest } from '@game/assets/widgets/parts/Chest';
import { CostButton, DoneMark } from '@game/assets/widgets/parts/buy';
import { chestOf } from '@game/client/handle/layerScript/Activity/kit/PackPage';
import { ZhanLingLevel } from '@game/client/handle/Season/season_1/ZhanLingLevel';
import { SeasonDress } from '@game/client/handle/Season/SeasonDress';
import { call, type NodeProps } from '@game/engine';
import { look } from '../../public/parts/look';

/**
 * With gaps of 12, three packs take 3 * 210 + 2 * 12 = 654 of the panel's 760.
 */
const WIDTH = 210;
/**
 * CHESTS needs an entry for each index below this, since a pack looks up its chest by index.
 */
const COUNT = 3;
/** The last pack, for the season's own currency, is the smallest. */
const CHESTS = [1, 2, 0];

/** An amount below its picture. */
const Part = ({ picture, children, ...props }: NodeProps & { picture: string }) => (
  <node {...props}>
    <Icon picture={picture} side={46} at={[-44, 0]} />
    <Text name="lv" fontSize={24} at={[24, 0]} />
    {children}
  </node>
);

/**
 * The offset is counted from the middle pack, so indices 0, 1 and 2 stand at x -222, 0 and 222.
 * The second and third amounts are 44 apart under the level band, and the experience line starts
 * hidden. The buy button and the sold-out mark share one place in `state`, so just one of them
 * should be active at a time.
 */
const Pack = ({ index }: { index: number }) => (
  <Row name={`pack${index}`} size={[WIDTH, 370]} at={[(index - (COUNT - 1) / 2) * (WIDTH + 12), 0]} active={false}>
    <Glow size={[WIDTH, 180]} at={[0, 92]} />
    <Chest picture={chestOf(CHESTS[index])} side={118} at={[0, 104]} />
    <node name="award">
      <node name="item_zhanling_lv" at={[0, 30]}>
        <sprite spriteFrame={`${look}/look/band`} size={[WIDTH - 16, 44]} />
        <Outlined text="战令等级 +" fontSize={22} at={[-14, 1]} />
        <Outlined name="lv" fontSize={26} color={colors.gold} at={[62, 1]} />
      </node>
      <Part name="item_xyd" picture="theme/coin" at={[0, -20]} />
      <Part name="item_lv_score" picture="fish/Season/public/exp" at={[0, -64]} active={false} />
    </node>
    <Text name="every_day_times" fontSize={20} color={colors.faded} at={[0, -97]} />
    <node name="state" at={[0, -142]}>
      <CostButton
        name="buy"
        icon="theme/ticket"
        size={[WIDTH - 24, 58]}
        active={false}
        onClick={call(ZhanLingLevel, 'clickBtnCb', String(index))}
      />
      <DoneMark name="already_buy" text="已售罄" active={false} />
    </node>
  </Row>
);

export default (
  <node name="season_ZhanLing_Level">
    <SeasonDress />
    <ZhanLingLevel giftNode="packs" />
    <EventPanel look={look} title="购买战令等级" size={[760, 500]} onClose={call(ZhanLingLevel, 'clickCloseCb')}>
      <node name="packs">
        {Array.from({ length: COUNT }, (_, index) => (
          <Pack index={index} />
        ))}
      </node>
    </EventPanel>
  </node>
);
