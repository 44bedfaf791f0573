/*
 * Lets the player fill three battle slots, by hand or automatically, and shows the team's total
 * power. Slots are made from one list of names, which also gives the script the paths to their
 * cells. Each button hands its action to Activity431SelectTeamTips.
 */
import { Outlined, Row, Text, TextButton } from '@game/assets/theme';
import { Activity431SelectTeamTips } from '@game/client/handle/layerScript/Activity/431/Activity431SelectTeamTips';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { HeroCell } from './parts/cricket';
import { look } from './parts/look';

/**
 * The paths become slot0/hero and so on, which works because HeroCell calls its own node "hero".
 */
const SLOTS = ['slot0', 'slot1', 'slot2'];

/**
 * Slots are centred at -230, 0 and 230. The handler gets the index counted from 0 as a string,
 * while the player reads it counted from 1. The add button has no fixed text, since its label is
 * bound as add/slot.
 */
export default (
  <node name="tipsSelectTeam">
    <Activity431SelectTeamTips p_powerLb="power" p_addLb="add/slot" slots={SLOTS.map(name => `${name}/hero`)} />
    <EventPanel look={look} title="出战阵容" size={[760, 500]} onClose={call(Activity431SelectTeamTips, 'onClose')}>
      {SLOTS.map((name, slot) => (
        <button
          name={name}
          spriteFrame="theme/row"
          size={[216, 250]}
          at={[(slot - 1) * 230, 62]}
          onClick={call(Activity431SelectTeamTips, 'onBattleAdd', `${slot}`)}
        >
          <Text text={`${slot + 1}号位`} fontSize={24} at={[0, 98]} />
          <HeroCell figure={0.66} slot at={[0, -18]} scale={1.15} />
        </button>
      ))}
      <Row size={[230, 44]} at={[-230, -104]}>
        <Text text="总战力:" at={[-56, 0]} />
        <Text name="power" text="0" fontSize={26} at={[40, 0]} />
      </Row>
      <TextButton
        text="自动上阵"
        tone="blue"
        size={[150, 50]}
        at={[10, -104]}
        onClick={call(Activity431SelectTeamTips, 'onAutoSelectHero')}
      />
      <TextButton
        name="add"
        tone="gold"
        size={[150, 50]}
        at={[190, -104]}
        onClick={call(Activity431SelectTeamTips, 'onAdd')}
      >
        <Outlined name="slot" fontSize={26} at={[0, 2]} />
      </TextButton>
      <TextButton text="取消" tone="blue" at={[-110, -172]} onClick={call(Activity431SelectTeamTips, 'onClose')} />
      <TextButton name="ok" text="确定" at={[110, -172]} onClick={call(Activity431SelectTeamTips, 'onOk')} />
    </EventPanel>
  </node>
);
