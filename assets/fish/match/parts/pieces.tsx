/*
 * Holds the panel, strips and arena row that match prefabs are put together from. They set
 * defaults first and spread the caller's props after them, so a prefab can change place, size or
 * name without a new component.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { colors, Icon, LEFT, Outlined, RIGHT, type SpriteProps } from '@game/assets/theme';
import { WordedAwardRow } from '@game/assets/widgets/parts/awards';
import { MatchListItemArenaView } from '@game/client/handle/layerScript/match/MatchListItemArenaView';
import { call, type NodeProps } from '@game/engine';

/**
 * The type leaves out the look, since it is fixed for match panels. The size applies only when the
 * caller gives none: the start reminder passes 740 by 410 instead.
 */
export const MatchPanel = ({ size = [620, 400], ...props }: Omit<Parameters<typeof EventPanel>[0], 'look'>) => (
  <EventPanel look="fish/match" size={size} {...props} />
);

export const Strip = (props: SpriteProps) => <sprite name="row" spriteFrame="fish/match/res/row" {...props} />;

/** A caption and its "value". */
export const Term = ({ text, children, ...props }: SpriteProps & { text: string }) => (
  <Strip size={[520, 54]} {...props}>
    <Outlined name="caption" text={text} color={colors.foam} anchor={LEFT} at={[-242, 0]} />
    <Outlined name="value" color={colors.gold} fontSize={24} anchor={LEFT} size={[370, 34]} at={[-124, 0]} />
    {children}
  </Strip>
);

/**
 * The view sits on the button itself and finds its nodes below it by name, even level, which lies
 * inside lock. The order of the children counts: the mask has the size of the whole row and dims
 * what comes before it, while the lock follows and stays bright on top.
 */
export const ArenaRow = (props: NodeProps) => (
  <button
    name="arenaBox"
    spriteFrame="theme/card-red"
    size={[830, 104]}
    onClick={call(MatchListItemArenaView, 'clickEvent')}
    {...props}
  >
    <MatchListItemArenaView p_time="time" p_award="award" p_lockLevelLb="level" p_lock="lock" p_maskNode="mask" />
    <Icon picture="fish/arena/look/icon" side={124} at={[-340, 8]} />
    <Outlined text="周奖励:" fontSize={26} anchor={LEFT} at={[-256, 2]} />
    <Outlined name="award" color={colors.gold} fontSize={28} anchor={LEFT} size={[240, 38]} at={[-160, 2]} />
    <WordedAwardRow words="award" side={72} anchor={LEFT} at={[-156, 2]} />
    <Outlined name="time" anchor={RIGHT} at={[388, 2]} />
    <blocker name="mask" spriteFrame="theme/card-navy" size={[830, 104]} opacity={130} />
    <Icon name="lock" picture="theme/lock" side={40} at={[240, 2]}>
      <Outlined name="level" fontSize={26} anchor={LEFT} at={[28, 0]} />
    </Icon>
  </button>
);
