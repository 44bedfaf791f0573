import { colors, Glow, Icon, Outlined, Row, Text, TextButton } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { CostButton, DoneMark } from '@game/assets/widgets/parts/buy';
import { Act445DiyEnum, Activity445Config } from '@game/client/handle/layerScript/Activity/445/Activity445Data';
import { Activity445Exchange } from '@game/client/handle/layerScript/Activity/445/Activity445Exchange';
import { Activity445Make } from '@game/client/handle/layerScript/Activity/445/Activity445Make';
import { OfferRow } from '@game/client/handle/layerScript/Activity/kit/rows/OfferRow';
import { call } from '@game/engine';
import { PageHead, Purse } from '../../kit/parts/frames';
import { look } from './look';

const KINDS = [
  { kind: Act445DiyEnum.PT, caption: '炮身', list: 'ptList', render: 'listCallPt' },
  { kind: Act445DiyEnum.PZ, caption: '炮座', list: 'pzList', render: 'listCallPz' },
  { kind: Act445DiyEnum.PD, caption: '炮弹', list: 'pdList', render: 'listCallPd' },
  { kind: Act445DiyEnum.NET, caption: '渔网', list: 'netList', render: 'listCallNet' },
] as const;

const good = (
  <Row name="good" size={[180, 116]}>
    <OfferRow title="title" awards={['award']} limit="limit" exchangeBtn="ex" soldOutMark="already" />
    <AwardCell side={62} at={[-52, 22]} />
    <Text name="title" fontSize={22} size={[100, 30]} at={[34, 34]} />
    <Text name="limit" fontSize={18} color={colors.faded} at={[34, 8]} />
    <CostButton name="ex" size={[150, 44]} at={[0, -32]} onClick={call(Activity445Exchange, 'clickExCb')} />
    <DoneMark name="already" text="已兑换" at={[0, -32]} scale={0.85} active={false} />
  </Row>
);

export const exchangePage = (
  <node name="exchange">
    <Activity445Exchange ptList="ptList" pzList="pzList" pdList="pdList" netList="netList" myAssets="purse" />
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
    {KINDS.map(({ caption, list, render }, column) => (
      <node at={[(column - 1.5) * 186, 0]}>
        <sprite spriteFrame={`${look}/look/band`} size={[180, 40]} at={[0, 149]} />
        <Outlined text={caption} fontSize={22} at={[0, 151]} />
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

const SETS = ['冰雪套装', '麋鹿套装', '花火套装'];

/** The four parts that look like one cannon. */
function PartSet({ index }: { index: number }) {
  const parts = KINDS.map(({ kind }, row) => Activity445Config.getDiyInfo(kind, row * SETS.length + index + 1));
  const [barrel, base] = parts;
  return (
    <Row size={[242, 398]} at={[(index - 1) * 250, -35]}>
      <sprite spriteFrame={`${look}/look/band`} size={[230, 44]} at={[0, 171]} />
      <Outlined text={SETS[index]} fontSize={24} at={[0, 173]} />
      <Glow size={[230, 190]} at={[0, 66]} />
      <Icon picture={base.iconPath} side={130} at={[0, 34]} />
      <Icon picture={barrel.iconPath} side={130} at={[0, 84]} />
      {parts.map(({ iconPath, name }, slot) => (
        <node at={[slot % 2 ? 56 : -56, slot < 2 ? -56 : -140]}>
          <Icon picture={iconPath} side={56} />
          <Text text={name} fontSize={18} at={[0, -38]} />
        </node>
      ))}
    </Row>
  );
}

export const makePage = (
  <node name="make">
    <Activity445Make buildView="buildView" />
    <PageHead look={look} text="炮身、炮座、炮弹、渔网，三套部件一览" />
    <node name="buildView">
      {SETS.map((_, index) => (
        <PartSet index={index} />
      ))}
    </node>
  </node>
);
