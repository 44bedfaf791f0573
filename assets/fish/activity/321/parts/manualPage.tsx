/*
 * Lays out the manual page: level and credit at the top, the two kinds of reward at the left, the
 * reward ladder beside them and the collecting buttons below. SeaGodManual receives node names as
 * strings and gets the clicks back through call, so the names in its props and in the tree must
 * agree. The ladder brings its own set of names in LADDER_NODES, which belongs with LadderTrack.
 */
import { Badge, Bar, Card, Digits, Icon, Outlined, TextButton } from '@game/assets/theme';
import { SeaGodManual } from '@game/client/handle/layerScript/seaGodRoad/manual/SeaGodManual';
import { props } from '@game/common/props/seaGodRoad';
import { call } from '@game/engine';
import { LADDER_NODES, LadderTrack } from '../../kit/parts/ladder';
import { look, res } from './look';
import { Golden, PAGE_AT, PaperPage, propIcon, RuleButton } from './pieces';

/**
 * Shared by the two buttons under the ladder, so that they stay equal.
 */
const BUTTON_SIZE = [168, 52] as const;

/**
 * The ladder's names are spread first, so a prop written out below would win over one of the same
 * key. Bar and Badge are given no name here: "progressBar" and "badge/count" rely on the names
 * those pieces carry themselves. The credit digits and the full-level text both sit in the middle
 * of the bar, so one must give way to the other.
 */
export const manualPage = (
  <node name="manual" at={PAGE_AT}>
    <SeaGodManual
      {...LADDER_NODES}
      creditToLevelUpLabel="credit"
      levelLabel="ownLevel"
      levelUpProgress="progressBar"
      maxLevelTipNode="topLevel"
      upgradeLockerNode="locker"
      upgradeButtonNode="upgrade"
      jumpToAwardBtn="jump"
      oneKeyGetBtn="collectAll"
      awardsCountLabel="badge/count"
    />
    <PaperPage>
      <Golden text="等级" fontSize={24} at={[-360, 240]} />
      <Golden name="ownLevel" fontSize={30} at={[-312, 240]} />
      <Bar tone="gold" dark size={[130, 26]} at={[-214, 240]}>
        <Digits name="credit" fontSize={20} />
        <Outlined name="topLevel" text="已满级" fontSize={20} />
      </Bar>
      <TextButton
        text="获取积分"
        tone="gold"
        size={[150, 44]}
        at={[366, 240]}
        onClick={call(SeaGodManual, 'onClickGetCredit')}
      >
        <Icon picture={propIcon(props.CREDIT)} side={44} at={[-86, 2]} />
      </TextButton>
      <Card tone="teal" size={[158, 120]} at={[-364, 116]}>
        <Icon picture={`${look}/look/token`} side={62} at={[0, 18]} />
        <Outlined text="普通奖励" fontSize={24} at={[0, -34]} />
      </Card>
      <Card tone="purple" size={[158, 200]} at={[-364, -48]}>
        <Icon picture={res('tab1')} side={76} at={[0, 48]} />
        <Icon name="locker" picture="theme/lock" side={40} at={[46, 70]} />
        <Golden text="高级奖励" fontSize={24} at={[0, -8]} />
        <TextButton
          name="upgrade"
          text="解锁"
          tone="gold"
          size={[126, 50]}
          at={[0, -58]}
          onClick={call(SeaGodManual, 'onClickOpenManual')}
        />
      </Card>
      <LadderTrack width={716} at={[80, 26]} />
      <TextButton
        name="jump"
        text="查看可领"
        tone="blue"
        size={BUTTON_SIZE}
        at={[-20, -178]}
        onClick={call(SeaGodManual, 'onClickJumpToAward')}
      />
      <TextButton
        name="collectAll"
        text="一键领取"
        size={BUTTON_SIZE}
        at={[180, -178]}
        onClick={call(SeaGodManual, 'onClickCollectAll')}
      />
      <Badge at={[262, -156]} />
    </PaperPage>
    <RuleButton onClick={call(SeaGodManual, 'onClickRule')} />
  </node>
);
