import { colors, Row, type SpriteProps, Text } from '@game/assets/theme';
import { awardNames, AwardRow } from '@game/assets/widgets/parts/awards';
import { CostButton, DoneMark } from '@game/assets/widgets/parts/buy';
import { ExchangePage } from '@game/client/handle/layerScript/Activity/kit/ExchangePage';
import { OfferRow } from '@game/client/handle/layerScript/Activity/kit/rows/OfferRow';
import { call, type TagProps } from '@game/engine';
import { BELOW_HEAD } from './frames';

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
