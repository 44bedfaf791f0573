/*
 * Shows the player's league stage with rank and power, two claimable rewards, and a ranking with
 * buttons for the stage and toggles for the area. `LeagueZhanjie` is told its nodes by path, takes
 * the pictures and the cell prefab as props and handles the clicks. Pictures and stage buttons are
 * matched by index alone, so the picture lists and `STAGE_NAMES` have to keep the same order.
 */
import { look, picturesOf } from '@game/assets/fish/activity/427/parts/look';
import { MarkedCell, Night, WidePanel } from '@game/assets/fish/activity/427/parts/pieces';
import { Bar, colors, Glow, Icon, LEFT, Outlined, RIGHT, Text, TextButton, Title } from '@game/assets/theme';
import { RankListRow } from '@game/assets/widgets/parts/rankListRow';
import { BattleRankItem } from '@game/client/handle/layerScript/league/merit/BattleRankItem';
import { LeagueZhanjie, Reward, STAGE_NAMES } from '@game/client/handle/layerScript/league/merit/LeagueZhanjie';
import { call, type Children } from '@game/engine';

/**
 * Entry 0 belongs to no stage button: `stage1` shows entry 1. With six pictures, `STAGE_NAMES` can
 * hold five names at most before `index + 1` runs past the end.
 */
const [NAMES, BADGES] = [picturesOf('stage', 6), picturesOf('badge', 6)];

const row = (
  <RankListRow width={620} head>
    <BattleRankItem row="." />
  </RankListRow>
);

/** A touch anywhere on it claims, also on its awards. */
const RewardPanel = ({
  name,
  y,
  reward,
  children,
}: {
  /**
   * Also the first part of the path to the panel's cells, as in `pay/cells`, so it must agree with
   * the props of `LeagueZhanjie`.
   */
  name: string;
  /**
   * Centre of an 88-high plate. At -94 and -188 the two stand 6 apart, and the upper one 6 below
   * the stage plate, which ends at 94 - 138 = -44.
   */
  y: number;
  /**
   * Passed to the claim handler, which both panels share, to tell it which reward is meant.
   */
  reward: string;
  /**
   * Come before the claim button, which covers the whole plate and so takes the touches; a button
   * added here would lie under it.
   */
  children: Children;
}) => (
  <Night name={name} size={[316, 88]} at={[-313, y]}>
    {children}
    <layout name="cells" gap={10} anchor={RIGHT} at={[144, 0]} />
    <button name="claim" size={[316, 88]} onClick={call(LeagueZhanjie, 'onButtonRcvAwarad', reward)} />
  </Night>
);

/**
 * Stage buttons send a number counted from `1`, area toggles one counted from `0`, both as
 * strings. `novice` and `ranked`, the two forms of the stage info, start hidden, and so do the
 * toggles. `myRank` and `notListed` begin at the same place, so only one of them can be shown
 * legibly. The toggles are 124 wide and 130 apart, which leaves gaps of 6.
 */
export default (
  <node name="leagueMatchZhanjie">
    <LeagueZhanjie
      infoNodes={['novice', 'ranked']}
      powerProgress="powerBar/label"
      payStageName="payStage"
      nameFrames={NAMES}
      iconFrames={BADGES}
      stageButtons="stages"
      areaToggles="areas"
      payPanel="pay/cells"
      assistantPanel="assistantReward/cells"
      cellPrefab={<MarkedCell />}
    />
    <WidePanel title="联赛战阶" onClose={call(LeagueZhanjie, 'onBtnExit')} onHelp={call(LeagueZhanjie, 'onButtonHelp')}>
      <Night size={[316, 276]} at={[-313, 94]}>
        <Glow size={[200, 170]} opacity={150} at={[-66, 72]} />
        <sprite name="stageIcon" at={[-66, 72]} />
        <Outlined text="我的战阶" fontSize={20} at={[80, 100]} />
        <sprite name="stageName" at={[80, 60]} />
        <node name="novice" active={false}>
          <Outlined name="upgradeTip" size={[290, 30]} at={[0, -10]} />
        </node>
        <node name="ranked" at={[0, -10]} active={false}>
          <Outlined text="排名" fontSize={20} anchor={LEFT} at={[-140, 0]} />
          <Title name="myRank" fontSize={26} anchor={LEFT} at={[-92, 0]} />
          <Outlined name="notListed" text="未上榜" fontSize={20} color={colors.foam} anchor={LEFT} at={[-92, 0]} />
          <Outlined text="战功" fontSize={20} anchor={LEFT} at={[-4, 0]} />
          <Title name="power" fontSize={26} size={[104, 32]} anchor={LEFT} at={[44, 0]} />
        </node>
        <Bar name="powerBar" tone="gold" dark text="" size={[280, 24]} at={[0, -46]} />
        <TextButton
          name="earn"
          text="获取战功"
          size={[170, 54]}
          at={[0, -98]}
          onClick={call(LeagueZhanjie, 'onGotoGetPower')}
        />
      </Night>
      <RewardPanel name="pay" y={-94} reward={Reward.PAY}>
        <sprite name="payStage" scale={0.74} at={[-90, 17]} />
        <Outlined text="每日军饷" at={[-90, -18]} />
      </RewardPanel>
      <RewardPanel name="assistantReward" y={-188} reward={Reward.ASSISTANT}>
        <Icon picture={`${look}/avatar/1`} side={44} at={[-90, 16]} />
        <Outlined text="助理奖励" at={[-90, -22]} />
      </RewardPanel>
      <layout name="stages" gap={4} at={[162, 184]}>
        {STAGE_NAMES.map((_, index) => (
          <button
            name={`stage${index + 1}`}
            size={[121, 98]}
            onClick={call(LeagueZhanjie, 'onStageButtonClicked', `${index + 1}`)}
          >
            <sprite name="chosen" spriteFrame="widgets/chip-chosen" size={[121, 98]} active={false} />
            <sprite spriteFrame={BADGES[index + 1]} scale={0.68} at={[0, 8]} />
            <sprite spriteFrame={NAMES[index + 1]} scale={0.68} at={[0, -31]} />
          </button>
        ))}
      </layout>
      <toggleGroup name="areas" at={[-84, 106]}>
        {['晋阶区', '保阶区', '降阶区'].map((text, index) => (
          <toggle
            name={`area${index}`}
            spriteFrame="widgets/chip"
            size={[124, 44]}
            at={[index * 130, 0]}
            active={false}
            onToggle={call(LeagueZhanjie, 'onToogleAreaButton', `${index}`)}
          >
            <sprite name="checkmark" spriteFrame="widgets/chip-chosen" size={[124, 44]} />
            <Text text={text} />
          </toggle>
        ))}
      </toggleGroup>
      <list
        name="list"
        size={[626, 282]}
        at={[162, -63]}
        gap={4}
        row={row}
        render={call(LeagueZhanjie, 'onRankItemRender')}
      />
      <Text name="settlement" fontSize={20} color="#5a34b8" size={[616, 28]} at={[162, -221]} />
    </WidePanel>
  </node>
);
