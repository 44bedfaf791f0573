/*
 * Builds the league's main screen: an assistant on a stage, doors around it, the battle button,
 * two currency pills and the event time. One table drives the doors, giving each its node name,
 * picture, place and handler, and the red dot paths as well. `Hub` is told its nodes by path and
 * receives the clicks.
 */
import { look } from '@game/assets/fish/activity/427/parts/look';
import { Night, Sky } from '@game/assets/fish/activity/427/parts/pieces';
import { ROLES, RoleStage } from '@game/assets/fish/activity/427/parts/roles';
import { Outlined, Pill, Rays, RedDot } from '@game/assets/theme';
import { Activity427MainView as Hub } from '@game/client/handle/layerScript/league/Activity427MainView';
import { call, type MethodName, type Pair } from '@game/engine';

/** In the order of the server's flags. */
const DOORS: { name: string; at: Pair; handler: MethodName<Hub> }[] = [
  { name: 'assistant', at: [-400, 96], handler: 'onAssistantNode' },
  { name: 'merit', at: [-460, -62], handler: 'onZhanjieNode' },
  { name: 'trials', at: [-350, -206], handler: 'onLeagueTrailsNode' },
  { name: 'supply', at: [330, 130], handler: 'onBujiNode' },
  { name: 'shop', at: [466, 20], handler: 'onShopNode' },
];

/**
 * `p_rpList` comes out as `assistant/redDot`, `merit/redDot` and so on, in the order of `DOORS`;
 * reordering the table would pair the flags with the wrong doors. The battle button stands outside
 * the table, so it gets no dot. The skeleton on the stage starts without clips; its data are the
 * `ROLES` handed to `Hub`.
 */
export default (
  <node name="leagueMatch">
    <Hub
      spAssistantRole="role"
      spAssistantData={ROLES}
      spGoldIcon="gold/icon"
      spLeagueIcon="jade/icon"
      labelGold="gold/value"
      labelLeague="jade/value"
      labelActTime="actTime"
      p_rpList={DOORS.map(({ name }) => `${name}/redDot`)}
    />
    <Sky title="look/title" onClose={call(Hub, 'onBtnExit')} onHelp={call(Hub, 'onButtonHelp')}>
      <RoleStage at={[0, 14]} />
      {DOORS.map(({ name, at, handler }) => (
        <button name={name} spriteFrame={`${look}/door/${name}`} at={at} onClick={call(Hub, handler)}>
          <RedDot at={[46, 56]} scale={1.3} active={false} />
        </button>
      ))}
      <Rays size={[340, 340]} at={[370, -166]} />
      <button
        name="battle"
        spriteFrame={`${look}/door/battle`}
        at={[370, -180]}
        onClick={call(Hub, 'onBattleButton')}
      />
      <Pill name="gold" width={220} at={[60, 274]} onAdd={call(Hub, 'onButtonBuyGold')} />
      <Pill
        name="jade"
        icon={`${look}/look/token`}
        width={170}
        at={[286, 274]}
        onAdd={call(Hub, 'onButtonBuyLeagueCoin')}
      />
      <Night size={[300, 42]} at={[0, -284]}>
        <Outlined name="actTime" size={[276, 32]} />
      </Night>
    </Sky>
  </node>
);
