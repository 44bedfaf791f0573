import { colors, Icon, LEFT, Outlined, Row, type SpriteProps, Text } from '@game/assets/theme';
import { awardNames, AwardRow } from '@game/assets/widgets/parts/awards';
import { CostButton, DoneMark } from '@game/assets/widgets/parts/buy';
import { ExchangePage } from '@game/client/handle/layerScript/Activity/kit/ExchangePage';
import { OfferRow } from '@game/client/handle/layerScript/Activity/kit/rows/OfferRow';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { call, type TagProps } from '@game/engine';
import { BELOW_HEAD } from './frames';

/** An award cell in the shape of a pill, for what the player holds. By default it lies at the right of a `PageHead`. */
export const Purse = ({ children, ...props }: SpriteProps) => (
  <sprite name="purse" spriteFrame="theme/pill" size={[150, 38]} at={[286, 2]} {...props}>
    <AwardIconComponent AwardBreak />
    <Icon side={44} at={[-58, 0]} />
    <Outlined name="cnt" anchor={LEFT} size={[96, 30]} at={[-30, 0]} />
    {children}
  </sprite>
);

/** One offer of an `ExchangePage`, in its list or at a place of its own. */
export const OfferCard = ({ awards = 1, children, ...props }: SpriteProps & { awards?: number }) => (
  <Row name="offer" size={[178, 220]} {...props}>
    <OfferRow title="title" awards={awardNames(awards)} limit="limit" exchangeBtn="exchangeBtn" soldOutMark="already" />
    <Text name="title" fontSize={24} size={[160, 32]} at={[0, 86]} />
    <AwardRow count={awards} side={awards === 1 ? 84 : 156 / awards - 4} gap={4} at={[0, 24]} />
    <Text name="limit" fontSize={18} color={colors.faded} size={[166, 26]} at={[0, -34]} />
    <CostButton name="exchangeBtn" size={[140, 50]} at={[0, -76]} onClick={call(ExchangePage<unknown>, 'clickExCb')} />
    <DoneMark name="already" text="已兑换" at={[0, -76]} active={false} />
    {children}
  </Row>
);

/** The "list" of an `ExchangePage`, four offers to a row. */
export const OfferList = (props: TagProps<'list'>) => (
  <list
    name="list"
    {...BELOW_HEAD}
    columns={4}
    gap={8}
    padding={3}
    row={<OfferCard />}
    render={call(ExchangePage<unknown>, 'listCall')}
    {...props}
  />
);
