/*
 * Builds the battle map: rooms stand in two staggered rows that scroll sideways, under a plate
 * with the player's power and the assistant's bonus. Both rows start empty, and
 * `LeagueMatchBattle` gets the room as a prefab to fill them. Clicks inside a room go to
 * `BattlePlayerNode`, while the screen's script takes close, help and hiring.
 */
import { look } from '@game/assets/fish/activity/427/parts/look';
import { Night, Sky } from '@game/assets/fish/activity/427/parts/pieces';
import { colors, Glow, Icon, LEFT, Outlined, TextButton, Title } from '@game/assets/theme';
import { BattlePlayerNode } from '@game/client/handle/layerScript/league/battle/BattlePlayerNode';
import { LeagueMatchBattle } from '@game/client/handle/layerScript/league/battle/LeagueMatchBattle';
import { call } from '@game/engine';

/**
 * The script is part of the prefab, so each copy of the room brings its own. The head starts as
 * the `nobody` picture, cut to an ellipse over the throne, and `regalia`, the glow and crown above
 * it, starts hidden.
 */
const room = (
  <node name="room" size={[440, 250]}>
    <BattlePlayerNode />
    <Night size={[280, 184]} at={[78, 6]}>
      <Title name="roomName" at={[12, 62]} />
      <Outlined name="overlord" font="font/body" fontSize={20} size={[220, 28]} at={[12, 26]} />
      <Outlined name="power" fontSize={20} color={colors.gold} size={[220, 28]} at={[12, -4]} />
      <TextButton
        name="ranks"
        tone="blue"
        text="排行"
        size={[104, 50]}
        at={[-44, -54]}
        onClick={call(BattlePlayerNode, 'onButtonBattleRanks')}
      />
      <TextButton
        name="challenge"
        text="挑战"
        size={[104, 50]}
        at={[72, -54]}
        onClick={call(BattlePlayerNode, 'onButtonChallenge')}
      />
    </Night>
    <sprite spriteFrame={`${look}/throne`} at={[-126, 0]} />
    <mask shape="ellipse" size={[64, 64]} at={[-126, 22]}>
      <Icon name="head" picture={`${look}/nobody`} side={64} />
    </mask>
    <node name="regalia" at={[-126, 76]} active={false}>
      <Glow size={[150, 130]} blend="add" opacity={170} />
      <sprite spriteFrame={`${look}/crown`} />
    </node>
  </node>
);

/**
 * The content is anchored by its left edge at -1136 / 2 = -568, so a wider one grows to the right.
 * Rooms are 440 wide with gaps of 50: those above begin at 30, 520 and 1010, those below 140
 * further on, at 170 and 660. `hire` starts hidden and is named to the script through
 * `hireButton`.
 */
export default (
  <node name="leagueMatchZhengba">
    <LeagueMatchBattle hireButton="hire" roomPrefab={room} />
    <Sky
      title="battleTitle"
      onClose={call(LeagueMatchBattle, 'onButtonExit')}
      onHelp={call(LeagueMatchBattle, 'onButtonHelp')}
    >
      <scrollView name="map" direction="horizontal" size={[1136, 540]} at={[0, -48]}>
        <node name="content" size={[1136, 540]} anchor={LEFT} at={[-568, 0]}>
          <layout name="top" gap={50} padding={[30, 0]} anchor={LEFT} at={[0, 132]} />
          <layout name="bottom" gap={50} padding={[30, 0]} anchor={LEFT} at={[140, -128]} />
        </node>
      </scrollView>
      <Night size={[630, 62]} at={[66, 272]}>
        <Outlined text="我的战功" anchor={LEFT} at={[-296, 0]} />
        <Title name="totalPower" size={[120, 38]} anchor={LEFT} at={[-198, 0]} />
        <Outlined text="助理加成" anchor={LEFT} at={[-56, 0]} />
        <Title name="additionalPower" size={[120, 38]} anchor={LEFT} at={[42, 0]} />
        <TextButton
          name="hire"
          tone="gold"
          text="去雇佣"
          size={[126, 46]}
          at={[242, 0]}
          active={false}
          onClick={call(LeagueMatchBattle, 'onButtonGotoHire')}
        />
      </Night>
    </Sky>
  </node>
);
