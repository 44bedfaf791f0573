/*
 * Supplies the building blocks of a probability list: a scrolling column, and templates for a
 * titled section and a row of three cells, which a script can copy and fill.
 */
import { colors, Divider, LEFT, Rich, Text } from '@game/assets/theme';
import type { NodeProps } from '@game/engine';

const WIDTH = 830;

const Section = () => (
  <layout type="column" gap={4}>
    <Text name="title" fontSize={28} color={colors.good} size={[WIDTH, 40]} />
    <Divider width={WIDTH} />
    <layout name="contentLay" type="column" />
  </layout>
);

/**
 * The cells start at the left edge of three equal columns, indented by 14: with a width of 830
 * that is about -401, -124 and 152.
 */
const Cells = () => (
  <node size={[WIDTH, 34]}>
    {[1, 2, 3].map(cell => (
      <Rich
        name={`content${cell}`}
        fontSize={19}
        wrap={false}
        anchor={LEFT}
        at={[((cell - 2.5) * WIDTH) / 3 + 14, 0]}
      />
    ))}
  </node>
);

export const PROBABILITY_TEMPLATES = { lotteryPre: <Section />, contentPre: <Cells /> };

/** A list that scrolls on the paper of a large panel; its rows go into "content". */
export const Column = ({ children, size = [850, 450], ...props }: NodeProps) => (
  <scrollView size={size} {...props}>
    <layout name="content" type="column" gap={6} padding={8}>
      {children}
    </layout>
  </scrollView>
);
