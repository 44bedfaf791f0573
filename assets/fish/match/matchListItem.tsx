/*
 * One match in a list, clickable as a whole because the button is the root. MatchListItemView sits
 * inside it and fills in the labels. The lock starts hidden and lies over the cup, at the same x
 * of -350, so it covers the picture when shown.
 */
import { colors, Icon, LEFT, Outlined } from '@game/assets/theme';
import { MatchListItemView } from '@game/client/handle/layerScript/match/MatchListItemView';
import { call } from '@game/engine';

export default (
  <button
    name="matchListItem"
    spriteFrame="theme/card-purple"
    size={[830, 104]}
    onClick={call(MatchListItemView, 'clickEvent')}
  >
    <MatchListItemView p_titleL="title" p_award="award" p_people="people" p_time="time" p_titleS="cup" p_lock="lock" />
    <Icon name="cup" picture="fish/match/res/cup2" side={88} at={[-350, 2]} />
    <Outlined name="title" fontSize={32} anchor={LEFT} at={[-290, 2]} />
    <Outlined name="award" color={colors.gold} fontSize={28} at={[0, 2]} />
    <Outlined name="people" at={[290, 18]} />
    <Outlined name="time" at={[290, -14]} />
    <Icon name="lock" picture="theme/lock" at={[-350, 0]} active={false} />
  </button>
);
