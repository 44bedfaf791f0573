import { Cell } from '@game/assets/theme';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import type { TagProps } from '@game/engine';

export type AwardCellProps = Parameters<typeof Cell>[0];

/** A cell with its `AwardIconComponent`: hidden until it is filled. */
export const AwardCell = ({ children, ...props }: AwardCellProps) => (
  <Cell name="award" {...props}>
    <AwardIconComponent />
    {children}
  </Cell>
);

export type AwardRowProps = TagProps<'layout'> & Pick<AwardCellProps, 'side' | 'dark'> & { count: number };

/** The paths of the cells of an `AwardRow`, for a field that binds them all. */
export const awardNames = (count: number) => Array.from({ length: count }, (_, index) => `award${index}`);

/** Cells "award0" …, of which the filled ones close up around the anchor. */
export const AwardRow = ({ count, side, dark, ...props }: AwardRowProps) => (
  <layout name="awards" gap={8} {...props}>
    {awardNames(count).map(name => (
      <AwardCell name={name} side={side} dark={dark} />
    ))}
  </layout>
);
