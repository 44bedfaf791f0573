/*
 * Shows the battle ranking: the player's own rank, power and rank award on a dark plate at the
 * left, and the ranked list at the right. `BattleRanks` renders the list through
 * `onRankItemRender`, while each row carries its own `FightRankItem`. No help handler is passed,
 * so `WidePanel` leaves out its help sign.
 */
import { look } from '@game/assets/fish/activity/427/parts/look';
import { Night, WidePanel } from '@game/assets/fish/activity/427/parts/pieces';
import { colors, Outlined, pictureFont, TextButton, Title } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { RankListRow } from '@game/assets/widgets/parts/rankListRow';
import { BattleRanks } from '@game/client/handle/layerScript/league/battle/BattleRanks';
import { FightRankItem } from '@game/client/handle/layerScript/league/battle/FightRankItem';
import { call } from '@game/engine';

/**
 * Lets single characters stand for words in the power text: with `k` and `j` mapped, `500k20j`
 * reads 500，含20加成.
 */
const POWER_FONT = pictureFont({ k: '，含', j: '加成' });

/**
 * The path `.` points the item script at the row's own node.
 */
const row = (
  <RankListRow width={660} head>
    <FightRankItem row="." />
  </RankListRow>
);

/**
 * `myRank` and `notRanked` share one spot and both start hidden; showing both at once would print
 * one over the other.
 */
export default (
  <node name="leagueMatchRanks">
    <BattleRanks />
    <WidePanel title="争霸排行" onClose={call(BattleRanks, 'onButtonClose')}>
      <Night size={[270, 464]} at={[-336, 0]}>
        <sprite spriteFrame={`${look}/throne`} scale={0.66} at={[0, 152]} />
        <Outlined text="我的排名" at={[-56, 50]} />
        <Title name="myRank" fontSize={36} at={[56, 50]} active={false} />
        <Outlined name="notRanked" text="未上榜" color={colors.foam} at={[56, 50]} active={false} />
        <Outlined text="我的战功" at={[0, 8]} />
        <Outlined name="myPower" font={POWER_FONT} color={colors.gold} size={[240, 30]} at={[0, -22]} />
        <node name="titleAward" at={[0, -110]} active={false}>
          <Outlined text="当前名次奖励" fontSize={18} at={[0, 50]} />
          <AwardRow count={3} />
        </node>
        <TextButton
          name="hire"
          tone="gold"
          text="雇佣助理"
          at={[0, -190]}
          onClick={call(BattleRanks, 'onButtonGotoHire')}
        />
      </Night>
      <list
        name="list"
        size={[668, 468]}
        at={[138, 0]}
        gap={6}
        row={row}
        render={call(BattleRanks, 'onRankItemRender')}
      />
    </WidePanel>
  </node>
);
