/*
 * Draws the ice panel and the two boards of the battle screen that stand on it, the live ranking
 * and the last battle. Wall works from its size: at 226 by 462 the icicles are 222 wide at y 225
 * and the title is at y 201. Names such as `leftList`, `myRank` and `winnerList` are handed to
 * Battle by the battle screen, so they have to change in both places. List rows and the handle
 * call Battle's methods.
 */
import { colors, Icon, LEFT, Outlined, type SpriteProps } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { northSeaMosterMain as Battle } from '@game/client/handle/Game/northSea/northSeaMosterMain';
import { call, type NodeProps } from '@game/engine';
import { LOOK, RES } from './look';

/** A panel of dark ice under a cap of snow. */
export const Wall = ({
  title,
  children,
  ...props
}: SpriteProps & Required<Pick<NodeProps, 'size'>> & { title?: string }) => (
  <blocker spriteFrame={`${RES}wall`} {...props}>
    <sprite spriteFrame={`${RES}iciclesShort`} size={[props.size[0] - 4, 22]} at={[0, props.size[1] / 2 - 6]} />
    {title !== undefined && (
      <Outlined text={title} fontSize={24} color={colors.gold} at={[0, props.size[1] / 2 - 30]} />
    )}
    {children}
  </blocker>
);

/**
 * The icon and the number share one spot. The icon starts hidden, so the number is what shows
 * until the icon is switched on, and showing both would draw one over the other.
 */
const Place = ({ x }: { x: number }) => (
  <>
    <Icon side={38} at={[x, 0]} active={false} />
    <Outlined name="rank" fontSize={24} at={[x, 0]} />
  </>
);

/**
 * The props are spread after the defaults, so a caller can swap the picture and size, as `myRank`
 * does. Children are added on top of the usual content. The texts start at x -42 and are 138 wide,
 * so they end at 96, inside the row's half width of 104.
 */
const StandingRow = ({ children, ...props }: SpriteProps) => (
  <sprite spriteFrame="theme/row-dark" size={[208, 52]} {...props}>
    <Place x={-74} />
    <Outlined name="name" fontSize={18} anchor={LEFT} size={[138, 22]} at={[-42, 11]} />
    <Outlined name="count" fontSize={20} color={colors.gold} anchor={LEFT} size={[138, 24]} at={[-42, -11]} />
    {children}
  </sprite>
);

/**
 * Six rows of 52 with gaps of 3 take 327 of the list's 330. The list ends at y -150 and the
 * player's own row begins at -161, so little room is left to make either taller. `wsb` lies on the
 * rank's spot in that row, where it can stand in for a rank.
 */
export const LiveRanking = () => (
  <Wall name="ranking" title="伤害排行" size={[226, 462]} at={[117, 315]}>
    <list
      name="leftList"
      size={[208, 330]}
      at={[0, 15]}
      gap={3}
      row={<StandingRow />}
      render={call(Battle, 'leftRankListCall')}
    />
    <Outlined name="noRank" text="暂无排名" at={[0, 20]} />
    <StandingRow name="myRank" spriteFrame={`${LOOK}/look/band`} size={[212, 62]} at={[0, -192]}>
      <Outlined name="wsb" text="未上榜" fontSize={18} at={[-73, 0]} />
    </StandingRow>
  </Wall>
);

/**
 * The awards are anchored by their right end, 8 short of the row's edge. Three of 50 with gaps of
 * 4 take 158 and reach back to x 14, while the name ends at 8. A bigger side or a fourth award
 * would run into the name.
 */
const WinnerRow = () => (
  <sprite spriteFrame="theme/row-dark" size={[360, 62]}>
    <Place x={-150} />
    <Outlined name="name" fontSize={20} anchor={LEFT} size={[130, 26]} at={[-122, 0]} />
    <AwardRow name="ly" count={3} side={50} gap={4} dark anchor={[1, 0.5]} at={[172, 0]} />
  </sprite>
);

/** Who won the last battle. It rests below the screen, with only its handle in sight. */
export const LastBattle = () => (
  <node name="lastBattle" at={[90, -446]}>
    <button name="handle" spriteFrame={`${RES}handleUp`} at={[70, 470]} onClick={call(Battle, 'onOpenClick')} />
    <Wall title="上期战报" size={[630, 444]} at={[315, 222]}>
      <node name="winners" active={false}>
        <sprite name="first" spriteFrame={`${LOOK}/look/band`} size={[230, 214]} at={[-188, 60]}>
          <mask name="headMask" shape="ellipse" size={[76, 76]} at={[0, 56]}>
            <sprite name="sp" size={[76, 76]} />
          </mask>
          <Icon picture="theme/rank-1" side={46} at={[-64, 66]} />
          <Icon name="honourIcon" side={50} at={[66, 62]} />
          <Outlined name="name" size={[200, 28]} at={[0, 0]} />
          <AwardRow name="content" count={3} side={62} dark at={[0, -56]} />
        </sprite>
        <list
          name="winnerList"
          size={[360, 374]}
          at={[122, -20]}
          gap={4}
          row={<WinnerRow />}
          render={call(Battle, 'rightRankListCall')}
        />
      </node>
      <Outlined name="noWinners" text="虚位以待" fontSize={30} at={[0, 50]} active={false} />
      <sprite name="killer" spriteFrame="theme/row-dark" size={[230, 152]} at={[-188, -131]}>
        <Outlined text="最后一击" color={colors.gold} at={[0, 52]} />
        <Outlined name="name" size={[200, 28]} at={[0, 20]} />
        <AwardRow name="content" count={3} side={58} dark at={[0, -34]} />
      </sprite>
    </Wall>
  </node>
);
