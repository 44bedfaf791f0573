import { colors, Row, type SpriteProps, Text } from '@game/assets/theme';
import { awardNames, AwardRow } from '@game/assets/widgets/parts/awards';
import { CostButton, DoneMark } from '@game/assets/widgets/parts/buy';
import { ExchangePage } from '@game/client/handle/layerScript/Activity/kit/ExchangePage';
import { OfferRow } from '@game/client/handle/layerScript/Activity/kit/rows/OfferRow';
import { call, type Pair, type TagProps } from '@game/engine';
import { BELOW_HEAD } from './frames';

/** One offer of an `ExchangePage`, in its list or at a place of its own. */
export const OfferCard = ({
  awards = 1,
  size: [width, height] = [178, 220],
  children,
  ...props
}: SpriteProps & { awards?: number; size?: Pair }) => (
  <Row name="offer" size={[width, height]} {...props}>
    <OfferRow title="title" awards={awardNames(awards)} limit="limit" exchangeBtn="exchangeBtn" soldOutMark="already" />
    <Text name="title" fontSize={24} size={[width - 18, 32]} at={[0, height / 2 - 24]} />
    <AwardRow
      count={awards}
      side={Math.min(height * 0.38, (width - 22) / awards - 4)}
      gap={4}
      at={[0, height * 0.11]}
    />
    <Text name="limit" fontSize={18} color={colors.faded} size={[width - 12, 26]} at={[0, height * -0.155]} />
    <CostButton
      name="exchangeBtn"
      size={[Math.min(140, width - 20), 50]}
      at={[0, 34 - height / 2]}
      onClick={call(ExchangePage<unknown>, 'clickExCb')}
    />
    <DoneMark name="already" text="已兑换" at={[0, 34 - height / 2]} active={false} />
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
