/*
 * Lays out the view of the player's combat power: a red card on the left with the total, the
 * artifact and the sea monster, and on the right a row for each source of power. CombatPowerView
 * finds its nodes by the paths in its props, so those strings and the node names below must change
 * together. It also handles the taps.
 */
import { Card, colors, Icon, LEFT, Outlined, Panel, Rays, Rich, Row, Text, TextButton, Well } from '@game/assets/theme';
import { CombatPowerView } from '@game/client/handle/layerScript/CombatPower/CombatPowerView';
import { call } from '@game/engine';

const RES = 'fish/combatPower/res/';
/**
 * The order counts: p_contentNode lists the rows in it, and the go button passes the position as a
 * string, so wing sends '0' and title '4'. A key also names the row's node and its picture, as in
 * fish/combatPower/res/wing.
 */
const SOURCES = { wing: '翅膀', artifact: '神器', cannon: '炮台', task: '成就', title: '称号' };

/**
 * The button and the two labels for the artifact's state share one spot, as do the two lines under
 * the monster's name, so the script must show one at a time. The artifact's well starts hidden;
 * once shown, the column is 196 + 166 + 68 and two gaps of 4, so 438 high inside a card of 464.
 */
export default (
  <node name="combatPowerView">
    <CombatPowerView
      p_currentCombatPowerLb="total"
      p_contentNode={Object.keys(SOURCES).map(source => `sources/${source}`)}
      artifact="ownArtifact"
      p_needActivityValLb="needed"
      p_sqDescLb="about"
      p_addProbRichLb="bonus"
      p_yjhNode="activated"
      p_activityBtnNode="activate"
      p_wjhNode="notYet"
      p_northSeaMonster="northSea"
    />
    <Panel title="我的战力" onClose={call(CombatPowerView, 'onClickClose')} />
    <Card tone="red" size={[340, 464]} at={[-260, -18]}>
      <layout type="column" gap={4}>
        <node size={[320, 196]}>
          <Rays size={[280, 280]} at={[0, 26]} />
          <sprite spriteFrame={`${RES}emblem`} at={[0, 26]} />
          <Outlined name="total" fontSize={46} color={colors.gold} at={[0, -72]} />
        </node>
        <Well name="ownArtifact" size={[316, 166]} active={false}>
          <Outlined name="about" fontSize={20} size={[296, 52]} wrap at={[0, 50]} />
          <Rich name="bonus" color={colors.white} fontSize={20} at={[0, 6]} />
          <layout gap={4} at={[-66, -46]}>
            <Outlined text="所需战力" fontSize={20} />
            <Outlined name="needed" color={colors.gold} />
          </layout>
          <TextButton
            name="activate"
            text="激活"
            size={[116, 50]}
            at={[88, -46]}
            onClick={call(CombatPowerView, 'onClickActivity')}
          />
          <Outlined name="activated" text="已激活" color={colors.gold} at={[88, -46]} />
          <Outlined name="notYet" text="未激活" at={[88, -46]} />
        </Well>
        <button
          name="northSea"
          spriteFrame="theme/well"
          size={[316, 68]}
          onClick={call(CombatPowerView, 'onClickNorthSeaMonster')}
        >
          <sprite spriteFrame={`${RES}monster`} at={[-122, 0]} />
          <Outlined text="北海巨妖" at={[26, 14]} />
          <Outlined name="time" fontSize={18} at={[26, -16]} />
          <Outlined name="hrjxz" text="火热进行中" fontSize={18} color={colors.gold} at={[26, -16]} active={false} />
        </button>
      </layout>
    </Card>
    <layout name="sources" type="column" gap={5} at={[176, -18]}>
      {Object.entries(SOURCES).map(([source, text], index) => (
        <Row name={source} size={[510, 88]}>
          <Icon picture={RES + source} side={68} at={[-206, 2]} />
          <Text text={text} fontSize={28} anchor={LEFT} at={[-160, 2]} />
          <Text name="label" fontSize={30} color={colors.bad} anchor={LEFT} at={[-70, 2]} />
          <TextButton
            name="go"
            tone="gold"
            text="提升"
            size={[126, 52]}
            at={[176, 0]}
            onClick={call(CombatPowerView, 'onClickGoto', `${index}`)}
          />
        </Row>
      ))}
    </layout>
  </node>
);
