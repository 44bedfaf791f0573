import { Cell, TextButton } from '@game/assets/theme';
import { NewTaskRow, TaskRow } from '@game/assets/widgets/parts/taskRows';
import { TaskPage } from '@game/client/handle/layerScript/Activity/kit/TaskPage';
import { call, type TagProps } from '@game/engine';
import { BELOW_HEAD } from './frames';

const WIDTH = BELOW_HEAD.size[0] - 6;

interface TaskListProps extends TagProps<'list'> {
  /** Rows with a `TaskItemC` in the place of a `newTaskItem`. */
  classic?: boolean;
  awards?: number;
  /** The picture of the pass's experience, which then has a cell "exp" in each row. */
  exp?: string;
  /** What an unfinished task's button says, or what stands there where it leads nowhere. Only for the newer rows. */
  todo?: string;
  waiting?: string;
  /** The colour of the descriptions, whose rows are then dark. Only for the newer rows. */
  lightInk?: string;
  width?: number;
}

/** The "list" of a `TaskPage`. */
export function TaskList({
  classic,
  awards = 2,
  exp,
  todo,
  waiting,
  lightInk,
  width = WIDTH,
  ...props
}: TaskListProps) {
  const dark = lightInk !== undefined;
  const options = {
    width,
    awards,
    dark,
    gap: exp === undefined ? ('before' as const) : ('after' as const),
    children: exp !== undefined && <Cell name="exp" icon={exp} dark={dark} at={[width / 2 - 190 - awards * 76, 0]} />,
  };
  const row = classic ? (
    <TaskRow {...options} />
  ) : (
    <NewTaskRow
      todo={todo}
      waiting={waiting}
      inks={lightInk ? { content: lightInk, num: lightInk } : undefined}
      {...options}
    />
  );
  const size = [width + 6, BELOW_HEAD.size[1]] as const;
  return (
    <list
      name="list"
      {...BELOW_HEAD}
      size={size}
      gap={6}
      row={row}
      render={call(TaskPage<unknown>, 'listCall')}
      {...props}
    />
  );
}

/** For the right end of a task page's `PageHead`. */
export const GoFishing = () => (
  <TextButton
    name="goFishing"
    tone="gold"
    text="去捕鱼"
    size={[126, 46]}
    at={[298, 1]}
    onClick={call(TaskPage<unknown>, 'clickGotoCb')}
  />
);
