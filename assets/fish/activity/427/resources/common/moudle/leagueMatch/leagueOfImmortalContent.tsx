/*
 * Gathers the six pages of the league's supply view under one root node, in the order tickets,
 * player, drill, kick, team, gift.
 */
import { drillPage } from '@game/assets/fish/activity/427/parts/drillPage';
import { kickPage } from '@game/assets/fish/activity/427/parts/kickPage';
import { giftPage, playerPage, teamPage } from '@game/assets/fish/activity/427/parts/listPages';
import { ticketsPage } from '@game/assets/fish/activity/427/parts/ticketsPage';

export default (
  <node name="leagueOfImmortalContent">{[ticketsPage, playerPage, drillPage, kickPage, teamPage, giftPage]}</node>
);
