/*
 * Adds bonus lines to an award pop-up: artifact and moon side by side, and a line with a multiple
 * below. The group and the multiple line start inactive, and the script receives the nodes and
 * labels by path. The paths use the `name` given to each `Line` plus its inner `amount`, so the
 * two must change together.
 */
import { Icon, LEFT, Outlined, RIGHT, Title } from '@game/assets/theme';
import { ShenQiAwardLayerBonus } from '@game/client/handle/layerScript/shenQi/ShenQiAwardLayerBonus';
import type { NodeProps } from '@game/engine';
import { RES } from './look';

/**
 * The caller's props are spread last, so they can replace the frame or the size. At a width of
 * 310, lines at x = -175 and 175 leave 40 between them.
 */
const Line = ({ text, sign = 'emblem', children, ...props }: NodeProps & { text: string; sign?: string }) => (
  <sprite spriteFrame={`${RES}badge`} size={[310, 56]} {...props}>
    <Icon picture={RES + sign} side={44} at={[-126, 2]} />
    <Outlined text={text} fontSize={24} anchor={LEFT} at={[-100, 2]} />
    <Title name="amount" size={[130, 40]} anchor={RIGHT} at={[138, 2]} />
    {children}
  </sprite>
);

/** The pop-up's hint is back when the multiple shows, and stands where the other lines were. */
const HINT_HEIGHT = 58;

/** For the award pop-up, whose list lies around this node's origin. */
export const BonusLines = ({ y }: { y: number }) => (
  <node name="bonus" active={false}>
    <ShenQiAwardLayerBonus
      p_sqNode="artifactLine"
      p_sqLb="artifactLine/amount"
      p_nlNode="moonLine"
      p_nlLb="moonLine/amount"
      sqMultNode="multipleLine"
      sqMultLab="multiple"
      sqMultScore="multipleLine/amount"
    />
    <Line name="artifactLine" text="神器加成" at={[-175, y]} />
    <Line name="moonLine" text="月轮加成" sign="moon" at={[175, y]} />
    <Line name="multipleLine" text="" at={[0, y - HINT_HEIGHT]} active={false}>
      <sprite spriteFrame={`${RES}times`} at={[-66, 0]} />
      <Title text="×" at={[-20, 2]} />
      <Title name="multiple" at={[0, 2]} />
    </Line>
  </node>
);
