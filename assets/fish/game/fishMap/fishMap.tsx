/*
 * The fish guide, a tabbed panel of five pages. Ordinary fish are split by worth over two
 * galleries, bosses fill a third, special fish get rows of explanation, and guests come from a
 * list that FishMapLayerScript fills. All pages share one area, measured from the panel's paper,
 * with a hint line above it.
 */
import {
  colors,
  Digits,
  firstTabOf,
  LEFT,
  Outlined,
  Panel,
  panelSizes,
  paperOf,
  Paragraph,
  Rays,
  Row,
  Text,
} from '@game/assets/theme';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { FishMapLayerScript } from '@game/client/handle/Game/btn/FishMapLayerScript';
import { PRIZE_FISH_WORTH } from '@game/common/data/prizePool';
import { BOSS_FISH, MOST_WORTH_AT_ONCE } from '@game/common/fish/kinds';
import { bodyNameOf, FISH_PICTURES } from '@game/common/fish/prefabs';
import { BOSS_SPECIES, ORDINARY_SPECIES, type Species } from '@game/common/fish/species';
import { call, type Pair, type TagProps } from '@game/engine';

const PAPER = paperOf(panelSizes.large, true);
/**
 * Of the 62 taken from the height, 48 lie above the page for the hint and 14 below it.
 */
const [PAGE_WIDTH, PAGE_HEIGHT] = [PAPER.size[0] - 28, PAPER.size[1] - 62];
const PAGE_TOP = PAPER.size[1] / 2 - 48;
const GAP = 8;

/**
 * toSorted returns a new array, so the shared species list keeps its order.
 */
const BY_WORTH = ORDINARY_SPECIES.toSorted((a, b) => a.worth - b.worth);

/** The pictures are laid over each other: a fish, and the frame that it swims in. */
const SPECIALS: [kinds: number[], name: string, effect: string][] = [
  [[28], '全屏炸弹', '捕获后引爆，带走屏幕上的鱼'],
  [[29, 3], '一网打尽', '捕获后带走屏幕上所有同种的鱼'],
  [[64], '鱼王', '捕获后带走屏幕上它的鱼群'],
  [[5, 42], '蓝泡鱼', '捕获后闪电连锁，带走蓝泡鱼和绿泡鱼'],
  [[6, 52], '绿泡鱼', '捕获后闪电连锁，带走其他绿泡鱼'],
];

/**
 * The caller's props come last and can override the defaults.
 */
const Picture = ({ kind, ...props }: TagProps<'sprite'> & { kind: number }) => (
  <sprite name="picture" spriteFrame={FISH_PICTURES + bodyNameOf(kind)} sizeMode="contain" {...props} />
);

/**
 * A body 60 wide gets 75 of room, unless the tile less 16 is narrower. The 40 kept from the height
 * leaves a strip at the bottom for name and worth.
 */
function Tile({
  species: { kind, name, worth, size: body },
  size: [width, height],
  at,
}: {
  species: Species;
  size: Pair;
  at: Pair;
}) {
  // Small fish stay small, so that the tiles show the sizes too.
  const room: Pair = [Math.min(width - 16, body[0] * 1.25), height - 40];
  // Only boss kinds get rays, and these come before the picture so that they shine from behind it.
  return (
    <Row name={`fish${kind}`} look="dark" size={[width, height]} at={at}>
      {BOSS_FISH.has(kind) && <Rays size={[width, width]} at={[0, 13]} />}
      <Picture kind={kind} size={room} at={[0, 13]} />
      <Outlined text={name} fontSize={18} anchor={LEFT} at={[12 - width / 2, 18 - height / 2]} />
      <Digits text={`x${worth}`} tone="gold" fontSize={22} anchor={[1, 0.5]} at={[width / 2 - 10, 18 - height / 2]} />
    </Row>
  );
}

const Hint = ({ text }: { text: string }) => (
  <Text text={text} fontSize={20} color={colors.faded} at={[0, PAGE_TOP + 22]} />
);

/**
 * Fits any number of fish into the fixed page by adjusting the tile height; only the columns are
 * chosen by the caller.
 */
function Gallery({ hint, fish, columns }: { hint: string; fish: readonly Species[]; columns: number }) {
  // Rounds up, so 11 fish in 5 columns take 3 rows.
  const rows = Math.ceil(fish.length / columns);
  // A step is a tile plus its gap. Adding one GAP before dividing makes up for the missing gap
  // after the last tile, so the tiles reach the page's edges exactly.
  const [stepX, stepY] = [(PAGE_WIDTH + GAP) / columns, (PAGE_HEIGHT + GAP) / rows];
  // With 5 columns, index 7 is column 2 of row 1: x is 0 and y one and a half steps down. The
  // added GAP / 2 puts the top edge of the first row right at PAGE_TOP. A short last row fills
  // from the left.
  const placeOf = (index: number): Pair => [
    ((index % columns) - (columns - 1) / 2) * stepX,
    PAGE_TOP + GAP / 2 - (Math.floor(index / columns) + 0.5) * stepY,
  ];
  return (
    <node name="page">
      <Hint text={hint} />
      {fish.map((species, index) => (
        <Tile species={species} size={[stepX - GAP, stepY - GAP]} at={placeOf(index)} />
      ))}
    </node>
  );
}

/**
 * Rows are 78 high and 86 apart, which leaves the usual gap of 8. Pictures of one row share the
 * same spot, so the order of kinds decides which lies on top. Kinds above 10 are drawn at 76, the
 * small fish 3, 5 and 6 at 42.
 */
const Specials = () => (
  <node name="page">
    <Hint text={`捕获一条，带走一群，合计最多${MOST_WORTH_AT_ONCE}倍`} />
    {SPECIALS.map(([kinds, name, effect], index) => (
      <Row look="dark" size={[PAGE_WIDTH, 78]} at={[0, PAGE_TOP - 39 - index * 86]}>
        {kinds.map(kind => (
          <Picture kind={kind} size={kind > 10 ? [76, 76] : [42, 42]} at={[-280, 0]} />
        ))}
        <Outlined text={name} fontSize={26} color={colors.gold} anchor={LEFT} at={[-216, 0]} />
        <Paragraph text={effect} color={colors.foam} anchor={LEFT} at={[-76, 0]} />
      </Row>
    ))}
  </node>
);

/**
 * Holds only the template of a row; showGuest is named as the renderer, and "name" and "gain" are
 * the texts in each row. Half the page height is subtracted because the list is placed by its
 * middle.
 */
const Guests = () => (
  <node name="guests">
    <Hint text="不时来访，或在特色玩法中常驻" />
    <list
      name="list"
      size={[PAGE_WIDTH, PAGE_HEIGHT]}
      at={[0, PAGE_TOP - PAGE_HEIGHT / 2]}
      gap={GAP}
      render={call(FishMapLayerScript, 'showGuest')}
      row={
        <Row look="dark" size={[PAGE_WIDTH, 52]}>
          <Outlined name="name" fontSize={24} color={colors.gold} anchor={LEFT} at={[20 - PAGE_WIDTH / 2, 0]} />
          <Text name="gain" fontSize={22} color={colors.foam} anchor={LEFT} at={[-130, 0]} />
        </Row>
      }
    />
  </node>
);

/**
 * The pages under "views" stand in the same order as the tab texts. The script reaches the guest
 * list by the path views/guests/list, so those names must hold. The two filters use < and >= on
 * the same limit, so no ordinary fish is lost or shown twice.
 */
export default (
  <node name="fishMap">
    <FishMapLayerScript fishMapTagList="tagList" guestList="views/guests/list" />
    <Panel title="鱼谱" tabs onClose={call(FishMapLayerScript, 'onClickClose')} />
    <TabList texts={['普通鱼', '积分鱼', '特殊鱼', 'BOSS', '来客']} at={firstTabOf(panelSizes.large)} />
    <node name="views" at={PAPER.at}>
      <Gallery
        hint="捕获所得 = 炮倍×鱼的倍数"
        fish={BY_WORTH.filter(({ worth }) => worth < PRIZE_FISH_WORTH)}
        columns={5}
      />
      <Gallery
        hint="捕获积分鱼，聚宝盆的积分也会增加"
        fish={BY_WORTH.filter(({ worth }) => worth >= PRIZE_FISH_WORTH)}
        columns={4}
      />
      <Specials />
      <Gallery hint="深海霸主不常现身" fish={BOSS_SPECIES} columns={3} />
      <Guests />
    </node>
  </node>
);
