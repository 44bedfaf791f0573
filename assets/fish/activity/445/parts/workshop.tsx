/*
 * Builds two pages for cannon parts: one exchanges tokens for parts, the other assembles them.
 * Each page pairs a controller component with plain layout, and the exchange page repeats one row
 * template in a list per kind of part. Buttons reach the controller by method name.
 */
import { BuildPanel, PART_LIST_NODES, PART_LISTS } from '@game/assets/fish/game/wing/parts/BuildPanel';
import { colors, Outlined, Row, Text, TextButton } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { CostButton, DoneMark } from '@game/assets/widgets/parts/buy';
import { Activity445Exchange } from '@game/client/handle/layerScript/Activity/445/Activity445Exchange';
import { Activity445Make } from '@game/client/handle/layerScript/Activity/445/Activity445Make';
import { OfferRow } from '@game/client/handle/layerScript/Activity/kit/rows/OfferRow';
import { PART_CAPTIONS } from '@game/common/data/cannonParts';
import { call } from '@game/engine';
import { PageHead, Purse } from '../../kit/parts/frames';
import { look } from './look';

/**
 * The button and the done mark share the spot (0, -32), and the mark starts hidden, so only one of
 * them should be active at a time. OfferRow receives both by name.
 */
const good = (
  <Row name="good" size={[180, 116]}>
    <OfferRow awards={['award']} exchangeBtn="ex" soldOutMark="already" />
    <AwardCell side={62} at={[-52, 22]} />
    <Text name="title" fontSize={22} size={[100, 30]} at={[34, 34]} />
    <Text name="limit" fontSize={20} color={colors.faded} at={[34, 8]} />
    <CostButton name="ex" size={[150, 44]} at={[0, -32]} onClick={call(Activity445Exchange, 'clickExCb')} />
    <DoneMark name="already" text="已兑换" at={[0, -32]} scale={0.85} active={false} />
  </Row>
);

/**
 * Subtracting 1.5 centres four columns: 0 to 3 land at -279, -93, 93 and 279. Each list has its
 * own render method, named in PART_LISTS, while the row template is shared.
 */
export const exchangePage = (
  <node name="exchange">
    <Activity445Exchange {...PART_LIST_NODES} myAssets="purse" />
    <PageHead look={look} text="集雪花币，兑换炮台部件">
      <Purse at={[140, 2]} />
      <TextButton
        name="goMake"
        text="去制作"
        size={[126, 46]}
        at={[298, 1]}
        onClick={call(Activity445Exchange, 'clickGoto')}
      />
    </PageHead>
    {PART_LISTS.map(({ kind, list, render }, column) => (
      <node at={[(column - 1.5) * 186, 0]}>
        <sprite spriteFrame={`${look}/look/band`} size={[180, 40]} at={[0, 149]} />
        <Outlined text={PART_CAPTIONS[kind]} fontSize={22} at={[0, 151]} />
        <list
          name={list}
          size={[184, 364]}
          at={[0, -55]}
          gap={4}
          row={good}
          render={call(Activity445Exchange, render)}
        />
      </node>
    ))}
  </node>
);

export const makePage = (
  <node name="make">
    <Activity445Make />
    <PageHead look={look} text="使用部件即可激活，四类各选一件，组装专属炮台" />
    <BuildPanel at={[0, -35]} />
  </node>
);
