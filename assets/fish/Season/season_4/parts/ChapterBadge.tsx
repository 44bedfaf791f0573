/*
 * Stacks one hidden badge for each chapter on the same spot, named by the chapter's short name, so
 * one can be shown by name. The whole node starts hidden; props are spread last and may override
 * that.
 */
import { grown, Outlined } from '@game/assets/theme';
import type { NodeProps, Pair } from '@game/engine';
import { CHAPTERS, res } from './look';

const SIZE: Pair = [84, 34];

/** A place on the road: the chapter's badge in "act", and "lv". */
export const ChapterBadge = (props: NodeProps) => (
  <node name="speacScore" active={false} {...props}>
    <node name="act" at={[-26, 0]}>
      {CHAPTERS.map(([name, text]) => (
        <sprite name={name} spriteFrame={`${res}/chapter`} size={grown(SIZE, 2)} active={false}>
          <Outlined text={text} fontSize={19} color="#ffe680" at={[0, 1]} />
        </sprite>
      ))}
    </node>
    <Outlined name="lv" fontSize={22} size={[50, 30]} at={[44, 0]} />
  </node>
);
