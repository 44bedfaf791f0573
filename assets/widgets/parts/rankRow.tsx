import { colors, Icon, LEFT, RIGHT, Row, type SpriteProps, Text, typeSizes } from '@game/assets/theme';
import { newRankItem as NewRankItem } from '@game/client/util/Components/rows/newRankItem';
import { AwardRow } from './awards';

const CELL_SIDE = 60;
const SCORE_WIDTH = 150;
/** A rank that shows four places has them so low that a fifth looks out below, which tells that it goes on. */
export const LOW_ROW = 68;

/** A `newRankItem`, or the `script` that extends it, with room for that many awards; `own` is the player's line, and `specSide` the size of a picture for a place. */
export function RankRow({
  width = 682,
  awards = 2,
  own,
  specSide = 62,
  script: Script = NewRankItem,
  children,
  ...props
}: SpriteProps & { width?: number; awards?: number; own?: boolean; specSide?: number; script?: typeof NewRankItem }) {
  const place = 52 - width / 2;
  const nickStart = place + 96;
  const awardsEnd = width / 2 - 14;
  const scoreEnd = awardsEnd - awards * (CELL_SIDE + 8) - 14;
  return (
    <Row name="rank" look={own ? 'chosen' : undefined} size={[width, 76]} {...props}>
      <Script
        iconNode="badges"
        awardsNode="awards"
        index="index"
        nick="nick"
        score="score"
        wsb="wsb"
        spec="spec"
        nobleIcon="noble"
      />
      <Text name="index" fontSize={typeSizes.heading} size={[80, 40]} at={[place, 0]} />
      <node name="badges" at={[place, 0]}>
        {['first', 'second', 'third'].map((name, index) => (
          <Icon name={name} picture={`theme/rank-${index + 1}`} side={62} active={false} />
        ))}
      </node>
      <Text name="wsb" text="未上榜" color={colors.faded} at={[place, 0]} active={false} />
      <Icon name="spec" side={specSide} at={[place, 0]} active={false} />
      <Icon name="noble" side={44} at={[nickStart - 27, 0]} active={false} />
      <Text
        name="nick"
        font="font/body"
        wrap
        anchor={LEFT}
        at={[nickStart, 0]}
        size={[scoreEnd - SCORE_WIDTH - nickStart - 8, 60]}
      />
      <Text name="score" fontSize={24} color="#d2521b" anchor={RIGHT} at={[scoreEnd, 0]} size={[SCORE_WIDTH, 34]} />
      <AwardRow count={awards} side={CELL_SIDE} anchor={RIGHT} at={[awardsEnd, 0]} />
      {children}
    </Row>
  );
}
