/*
 * Lays out the challenge page as two panels: the current boss with its costs, rewards and buttons,
 * and the ranking beside it. Each panel carries its own script, which gets the names of the labels
 * and nodes it works on, and the page's layer is given the two panels by name. Buttons and list
 * rows call back into the script of their panel.
 */
import {
  BACKDROP_SIZE,
  colors,
  Digits,
  Divider,
  Glow,
  Icon,
  LEFT,
  Outlined,
  Pill,
  RIGHT,
  Row,
  SignButton,
  Text,
  TextButton,
} from '@game/assets/theme';
import { ShanHaiChallengeBoss as Boss } from '@game/client/handle/layerScript/ShanHaiChuMo/SubContents/challenge/ShanHaiChallengeBoss';
import { ShanHaiChallengeLayer } from '@game/client/handle/layerScript/ShanHaiChuMo/SubContents/challenge/ShanHaiChallengeLayer';
import { ShanHaiChallengeRank } from '@game/client/handle/layerScript/ShanHaiChuMo/SubContents/challenge/ShanHaiChallengeRank';
import { props } from '@game/common/props/demonHunt';
import { call } from '@game/engine';
import { res } from './look';
import { Board, Golden, Night, propIcon, RuleButton, slotNames, Slots, UNITS } from './pieces';

/**
 * The axis of the boss scene: glow, rock, beast and title are centred on it, and the two challenge
 * buttons stand 104 to either side, at -274 and -66.
 */
const MIDDLE = -170;

/** A caption and the label of its value. */
const Reading = ({ name, text, y }: { name: string; text: string; y: number }) => (
  <>
    <Outlined text={text} fontSize={20} anchor={LEFT} at={[-86, y]} />
    <Digits name={name} tone="gold" anchor={RIGHT} at={[86, y]} />
  </>
);

/**
 * The names given to Boss must match the nodes below; one with a slash, such as bounty/range,
 * leads through a parent to its child. The beast node is left empty here and stands in front of
 * the rock. Both challenge buttons share onBtnClick and differ in the argument, all or one. The
 * boss details start inactive, and behind them lies a button as large as the backdrop, so a click
 * beside the details reaches onBossInfoBgClick. It must stay ahead of the details panel, or it
 * would cover the readings.
 */
const bossPanel = (
  <node name="boss">
    <Boss
      p_rankLvLb="gameLevel"
      p_nameLb="bossName"
      p_lvLb="bossLevel"
      p_atkLb="attack"
      p_defLb="defence"
      p_hpLb="life"
      p_doneAward="bounty/icon"
      p_doneAwardLb="bounty/range"
      p_myPsLb="strength/value"
      p_needPsLb="battleCost"
      p_oneTimeLb="nextPoint"
      p_allTimeLb="allPoints"
      p_bossInfoNode="bossInfo"
      p_bossNode="beast"
    />
    <Glow color="#7a1ca0" size={[480, 420]} at={[MIDDLE, 30]} />
    <sprite spriteFrame={res('lair')} at={[MIDDLE, -100]} />
    <node name="beast" at={[MIDDLE, 8]} scale={1.1} />
    <Night size={[330, 50]} at={[MIDDLE, 204]}>
      <layout gap={4} at={[-16, 0]}>
        <Outlined text="第" fontSize={26} />
        <Golden name="gameLevel" fontSize={30} />
        <Outlined text="关 " fontSize={26} />
        <Golden name="bossName" fontSize={28} />
      </layout>
      <SignButton name="aboutBoss" sign="right" side={46} at={[146, 0]} onClick={call(Boss, 'onBossInfoClick')} />
    </Night>

    <Pill
      name="strength"
      icon={propIcon(props.STRENGTH)}
      width={146}
      at={[-462, 204]}
      onAdd={call(Boss, 'onBuyClick')}
    />
    <TextButton text="恢复时间" tone="blue" size={[120, 40]} at={[-476, 152]} onClick={call(Boss, 'onTipsClick')} />
    <Night name="timeBox" size={[200, 76]} at={[-440, 86]}>
      <Reading name="nextPoint" text="下一点" y={16} />
      <Reading name="allPoints" text="回满" y={-16} />
    </Night>
    <button
      name="bounty"
      spriteFrame={res('night')}
      size={[150, 146]}
      at={[-465, -70]}
      onClick={call(Boss, 'onLeveAwardClick')}
    >
      <Outlined text="通关奖励" at={[0, 50]} />
      <Icon side={72} />
      <label name="range" font={UNITS} fontSize={22} size={[134, 28]} at={[0, -50]} />
    </button>

    <TextButton
      text="一键挑战"
      tone="gold"
      size={[180, 62]}
      at={[MIDDLE - 104, -198]}
      onClick={call(Boss, 'onBtnClick', 'all')}
    />
    <TextButton text="挑战" size={[180, 62]} at={[MIDDLE + 104, -198]} onClick={call(Boss, 'onBtnClick', 'one')} />
    <Night size={[150, 44]} at={[-465, -198]}>
      <layout gap={2}>
        <Outlined text="每次" fontSize={20} />
        <Icon picture={propIcon(props.STRENGTH)} side={32} />
        <Golden name="battleCost" fontSize={24} />
      </layout>
    </Night>
    <RuleButton onClick={call(Boss, 'onRuleClick')} />
    <node name="bossInfo" active={false}>
      <button name="bossInfoBg" size={BACKDROP_SIZE} dips={false} onClick={call(Boss, 'onBossInfoBgClick')} />
      <Night size={[204, 156]} at={[74, 94]}>
        <Reading name="bossLevel" text="等级" y={51} />
        <Reading name="attack" text="攻击" y={17} />
        <Reading name="defence" text="防御" y={-17} />
        <Reading name="life" text="生命" y={-51} />
      </Night>
    </node>
  </node>
);

/**
 * The name's box runs from -98 to 72 and the level is anchored on the right at 122, so a longer
 * number grows leftwards and has 50 before it meets the name. The sign after the number keeps its
 * place. The labels are named for the script, whose renderEvent is the list's render handler.
 */
const rankRow = (
  <Row size={[316, 44]}>
    <Text name="rank" color="#d2521b" at={[-128, 0]} />
    <Text name="name" font="font/body" fontSize={20} anchor={LEFT} size={[170, 30]} at={[-98, 0]} />
    <Text name="level" color="#d2521b" anchor={RIGHT} at={[122, 0]} />
    <Text text="关" fontSize={20} color={colors.faded} at={[136, 0]} />
  </Row>
);

/**
 * The four names handed to the script and the four slots at the bottom must agree in number. The
 * list is centred at 34 and 274 high, so it ends at -103, just above the divider at -108.
 */
const rankPanel = (
  <Board name="ranking" title="闯关榜" size={[356, 464]} at={[364, 0]}>
    <ShanHaiChallengeRank p_scrollView="list" p_lvLb="step" p_awardAry={slotNames(4)} />
    <list
      name="list"
      size={[326, 274]}
      at={[0, 34]}
      gap={2}
      row={rankRow}
      render={call(ShanHaiChallengeRank, 'renderEvent')}
    />
    <Divider width={310} at={[0, -108]} />
    <layout gap={4} at={[0, -127]}>
      <Text text="通过第" />
      <Text name="step" fontSize={24} color={colors.bad} />
      <Text text="关可获得" />
    </layout>
    <Slots count={4} at={[0, -178]} />
  </Board>
);

/**
 * The boss panel comes after the ranking, so when its details are open, their backdrop-sized
 * button lies over the ranking too and takes the clicks there.
 */
export const challengePage = (
  <node name="challenge">
    <ShanHaiChallengeLayer p_boss="boss" p_rank="ranking" />
    {rankPanel}
    {bossPanel}
  </node>
);
