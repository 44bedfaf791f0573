import { BELOW_HEAD, PageHead } from '@game/assets/fish/activity/kit/parts/frames';
import { Icon, LEFT, Row, Text } from '@game/assets/theme';
import { LISTED_ELIXIRS } from '@game/client/handle/Game/roomPlay/fourSymbols/azureDragon/AzureDragonMessenger';
import { RES } from './look';

/** By the kind of elixir, four elements that make it. */
const EXAMPLES = { 1: [0, 0, 1, 2], 2: [1, 1, 3, 3], 3: [2, 2, 2, 0], 4: [3, 3, 3, 3], 5: [0, 1, 2, 3] };

/** The paths of the lines' labels. */
export const RULE_LABELS = LISTED_ELIXIRS.map(kind => `rule${kind}`);

/** A whole page with a line for each elixir. */
export const ElixirLines = ({ look }: { look: string }) => (
  <>
    <PageHead look={look} text="捕获四圣兽获得元素，集齐四个自动炼丹" />
    {LISTED_ELIXIRS.map((kind, line) => (
      <Row look={line === 0 ? 'chosen' : undefined} size={[BELOW_HEAD.size[0], 74]} at={[0, 127 - 80 * line]}>
        {EXAMPLES[kind].map((element, place) => (
          <Icon picture={`${RES}on${element}`} side={48} at={[-334 + 48 * place, 0]} />
        ))}
        <Text text="=" fontSize={34} at={[-146, 0]} />
        <Icon picture={`${RES}elixir${kind}`} side={72} at={[-96, 0]} />
        <Text name={`rule${kind}`} fontSize={25} anchor={LEFT} size={[408, 40]} at={[-50, 0]} />
      </Row>
    ))}
  </>
);
