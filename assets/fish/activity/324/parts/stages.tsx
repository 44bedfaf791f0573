/*
 * Lays out the column of five blessing stages, each with a waiting picture, an award amount, a
 * found mark and a flash. The positions also yield the stage names, which the main view passes to
 * its script, so count and order stay in step.
 */
import { Icon, LEFT, Outlined } from '@game/assets/theme';
import { range } from '@game/common/range';
import { Animation, type Clip, type Pair } from '@game/engine';
import { look } from './look';

/** Within a few points of where the board lets each blessing land. */
const PLACES = range(0, 4).map((index): Pair => [579, 352 - 48 * index]);
/**
 * The pill is centred at 190 / 2 - 8 = 87, so it runs from -8 to 182 and the tick at 158 stays
 * inside it.
 */
const WIDTH = 190;

/**
 * Opacity is 0 at both ends, so the glow leaves nothing behind once it has played.
 */
const FLASH: Clip = {
  name: 'collect',
  seconds: 0.6,
  nodes: { flash: { scale: [0.4, 1.5, 1.9], opacity: [0, 255, 0] } },
};

export const stageNames = PLACES.map((_, index) => `stage${index}`);

/** The five blessings that a board hides, with what each pays. */
export const Stages = () => (
  <node name="stages">
    {PLACES.map((at, index) => {
      // Just the bottom stage, index 4, carries the extra caption for the top prize.
      const isLast = index === PLACES.length - 1;
      return (
        <node name={stageNames[index]} at={at}>
          <sprite spriteFrame="theme/pill" size={[WIDTH, 38]} at={[WIDTH / 2 - 8, 0]} />
          <sprite name="waiting" spriteFrame={`${look}/board/waiting${index}`} scale={0.88} />
          <node name="awardNode">
            <Icon picture="theme/coin" side={28} at={[44, 0]} />
            <Outlined name="lb" fontSize={22} color="#ffe680" anchor={LEFT} size={[96, 30]} at={[62, 0]} />
          </node>
          <node name="zhezhao" active={false}>
            <sprite spriteFrame={`${look}/board/found${index}`} scale={0.96} />
            <Icon picture="theme/tick" side={32} at={[WIDTH - 32, 0]} />
          </node>
          <node name="gx_node">
            <Animation clips={[FLASH]} />
            <sprite name="flash" spriteFrame="theme/glow" color="#ffe680" size={[110, 110]} blend="add" opacity={0} />
          </node>
          {isLast && <Outlined name="wufulinmenlb" text="五福临门 最高奖" fontSize={18} at={[WIDTH / 2 - 8, -34]} />}
        </node>
      );
    })}
  </node>
);
