import {
  Bar,
  Caption,
  Icon,
  Outlined,
  pictureFont,
  Row,
  Text,
  TextButton,
  type ToneName,
  typeSizes,
} from '@game/assets/theme';
import { AwardCell, PassAward } from '@game/assets/widgets/parts/awards';
import { BuyButton } from '@game/assets/widgets/parts/buy';
import { ActivityBattlePassTips } from '@game/client/handle/layerScript/Activity/kit/ActivityBattlePassTips';
import { PassPage } from '@game/client/handle/layerScript/Activity/kit/PassPage';
import { PassLevelRow } from '@game/client/handle/layerScript/Activity/kit/rows/PassLevelRow';
import { WideningLevelRow } from '@game/client/handle/layerScript/Activity/kit/rows/WideningLevelRow';
import { call, type Children, ListItem, type NodeProps } from '@game/engine';
import { BELOW_HEAD, EventPanel, type Looks, PageHead } from './frames';

const HEIGHT = BELOW_HEAD.size[1];
const [COLUMN, NAMES, CAPTION] = [98, 46, 50];
const LINE_TONES: ToneName[] = ['blue', 'gold', 'purple'];

/** A line of the pass: what it is called, and how many cells it has on each level. */
type Line = readonly [name: string, cells: number];

/** Levels of two widths. Up to `most` awards of the last line lie side by side then. */
export interface Widening extends Pick<WideningLevelRow, 'narrow' | 'wide' | 'mostNarrow'> {
  most: number;
}

/** Paid awards in one column, or in two once they are more than two; and where the preview stands either way. */
export const columnsOfTwo = (narrowX: number, wideX: number): Widening => ({
  narrow: { row: 125, paid: 80, previewX: narrowX },
  wide: { row: 201, paid: 160, previewX: wideX },
  mostNarrow: 2,
  most: 4,
});

interface Lines {
  lines: readonly Line[];
  /** The height that stays free below them. */
  foot?: number;
  /** What else each level holds. */
  inLevel?: Children;
  widens?: Widening;
}

/** The bindings of any `TokenPassPage` to a `PassHead` and a `PassTrack`. */
export const TOKEN_PASS_NODES = {
  p_list: 'list',
  curLv: 'level',
  expBar: 'progressBar',
  expText: 'progressBar/label',
  previewAward: 'preview',
  locks: ['lock1', 'lock2'],
};

/** The same for a `OneLinePassPage`, which also needs a `BuyButton`. */
export const ONE_LINE_PASS_NODES = {
  p_list: 'list',
  p_scoreLb: 'level',
  p_progressBar: 'progressBar',
  p_progressLb: 'progressBar/label',
  p_buyBtn: 'buyBtn',
  p_rightItemNode: 'preview',
  p_lockNode: 'lock1',
};

/** Some passes write "_" for the slash. */
const FRACTION = pictureFont({ _: '/' });

/** The "level" badge, the "progressBar" with its "label", and the button "claimAll". */
export const PassHead = ({ look, children }: Looks & { children?: Children }) => (
  <PageHead look={look} text="等级">
    <sprite spriteFrame="theme/disc-gold" size={[62, 62]} at={[-220, 0]} />
    <Text name="level" fontSize={28} size={[54, 36]} at={[-220, 3]} />
    <Bar dark tone="gold" size={[260, 26]} at={[-52, 2]}>
      <Outlined name="label" font={FRACTION} fontSize={typeSizes.small} />
    </Bar>
    <TextButton
      name="claimAll"
      text="一键领取"
      size={[146, 46]}
      at={[288, 1]}
      onClick={call(PassPage<unknown>, 'onGetAll')}
    />
    {children}
  </PageHead>
);

/** Lays the lines one below the other, under the levels' captions. */
function bandsOf({ lines, foot = 0 }: Lines) {
  const pitch = (HEIGHT - CAPTION - foot) / lines.reduce((sum, [, cells]) => sum + cells, 0);
  let top = HEIGHT / 2 - CAPTION;
  return lines.map(([name, cells], index) => {
    const ys = Array.from({ length: cells }, (_, cell) => top - (cell + 0.5) * pitch);
    const y = top - (cells * pitch) / 2;
    top -= cells * pitch;
    return { name, tone: LINE_TONES[index], ys, y, height: cells * pitch - 4, side: Math.min(78, pitch - 14) };
  });
}

function LevelColumn({
  look,
  lines,
  foot = 0,
  inLevel,
  widens,
  isPreview = false,
  children,
  ...props
}: NodeProps & Looks & Lines & { isPreview?: boolean }) {
  const bands = bandsOf({ lines, foot });
  const width = widens?.narrow.row ?? COLUMN;
  const seats = (widens ? bands.slice(0, -1) : bands).flatMap(({ ys, side }) => ys.map(y => ({ y, side })));
  const cells = Array.from({ length: seats.length + (widens?.most ?? 0) }, (_, index) => `cell${index}`);
  const { y, side } = bands[bands.length - 1];
  const caption = { size: [width - 6, 42], at: [0, HEIGHT / 2 - 24] } as const;
  const bindings = { lv: 'lv', reachedMark: 'reached', cells };
  const grounds = [...bands.map((_, line) => `ground${line}`), 'caption', 'reached', ...(isPreview ? ['chosen'] : [])];
  return (
    <node name="levelColumn" size={[width, HEIGHT]} {...props}>
      {widens ? (
        <WideningLevelRow
          {...bindings}
          grounds={grounds}
          narrow={widens.narrow}
          wide={widens.wide}
          mostNarrow={widens.mostNarrow}
          isPreview={isPreview}
        />
      ) : (
        <PassLevelRow {...bindings} />
      )}
      {bands.map((band, line) => (
        <Row
          name={`ground${line}`}
          look={line > 0 ? 'chosen' : undefined}
          size={[width - 4, band.height]}
          at={[0, band.y]}
        />
      ))}
      <sprite name="caption" spriteFrame="theme/button-grey" {...caption} />
      <sprite name="reached" spriteFrame={`${look}/look/band`} {...caption} />
      <Outlined name="lv" size={[width - 22, 34]} at={[0, caption.at[1] + 2]} />
      {seats.map((seat, index) => (
        <PassAward name={cells[index]} side={seat.side} at={[0, seat.y]} shinesLocked={Boolean(widens)} />
      ))}
      {widens && (
        <layout name="ly" type="grid" justify="center" gap={2} size={[widens.narrow.paid, 0]} at={[0, y]}>
          {cells.slice(seats.length).map(name => (
            <PassAward name={name} side={side} shinesLocked />
          ))}
        </layout>
      )}
      {inLevel}
      {isPreview && (
        <sprite name="chosen" spriteFrame="theme/chosen" size={[width + 22, HEIGHT - foot + 22]} at={[0, foot / 2]} />
      )}
      {children}
    </node>
  );
}

interface TrackProps extends NodeProps, Looks, Lines {
  width?: number;
  hasPreview?: boolean;
}

/** The lines' names with the locks "lock1" and "lock2", the "list" of levels and the "preview" of a `PassPage`. */
export function PassTrack({
  look,
  lines,
  foot,
  inLevel,
  widens,
  width = BELOW_HEAD.size[0],
  hasPreview = true,
  ...props
}: TrackProps) {
  const column = { look, lines, foot, inLevel, widens };
  const [narrow, wide] = [widens?.narrow.row ?? COLUMN, widens?.wide.row ?? COLUMN];
  const listWidth = width - NAMES - 14 - (hasPreview ? wide : 0);
  // The preview brings its own x where it has two widths.
  const previewX = widens?.narrow.previewX ?? 0;
  return (
    <node name="track" at={BELOW_HEAD.at} {...props}>
      {bandsOf(column).map(({ name, tone, y, height }, line) => (
        <sprite spriteFrame={`theme/button-${tone}`} size={[NAMES + 6, height + 6]} at={[(NAMES - width) / 2, y]}>
          <Caption
            tone={tone}
            text={[...name].join('\n')}
            lineHeight={22}
            align="center"
            // Below the lock, but never on the plate's foot.
            at={[0, line > 0 ? Math.max(-9, 32 - height / 2) : 2]}
          />
          {line > 0 && <Icon name={`lock${line}`} picture="theme/lock" side={28} at={[0, height / 2 - 4]} />}
        </sprite>
      ))}
      <list
        name="list"
        direction="horizontal"
        size={[listWidth, HEIGHT]}
        at={[NAMES + 4 + (listWidth - width) / 2, 0]}
        row={<LevelColumn {...column}>{widens && <ListItem adaptiveSize />}</LevelColumn>}
        render={call(PassPage<unknown>, 'listCall')}
      />
      {hasPreview && (
        <node at={[(width - narrow) / 2 - previewX, 0]}>
          <LevelColumn name="preview" {...column} isPreview at={[previewX, 0]} active={false} />
        </node>
      )}
    </node>
  );
}

const LEVEL_WIDTH = 92;

/** A level of a `LinePassPage`: its number, above one cell after the other. */
const LineLevel = ({
  look,
  titleWidth = LEVEL_WIDTH - 2,
  children,
  ...props
}: NodeProps & Looks & { titleWidth?: number }) => (
  <node name="level" size={[LEVEL_WIDTH, HEIGHT]} {...props}>
    <Row size={[LEVEL_WIDTH - 4, HEIGHT - 50]} at={[0, -25]} />
    <node name="title" at={[0, HEIGHT / 2 - 24]}>
      <sprite spriteFrame={`${look}/look/band`} size={[titleWidth, 42]} />
      <Outlined name="lb" fontSize={20} size={[titleWidth - 12, 30]} at={[0, 2]} />
    </node>
    {children}
  </node>
);

/** The levels of a `LinePassPage`. Its children are what stands at the left, in a column of 146. */
export const LineTrack = ({ look, cells, children }: Looks & { cells: Children; children: Children }) => (
  <node name="track" at={BELOW_HEAD.at}>
    {children}
    <list
      name="list"
      direction="horizontal"
      size={[486, HEIGHT]}
      at={[24, 0]}
      row={<LineLevel look={look}>{cells}</LineLevel>}
      render={call(PassPage<unknown>, 'listCall')}
    />
    <LineLevel look={look} name="preview" titleWidth={120} at={[320, 0]} active={false}>
      {cells}
      <sprite spriteFrame="theme/chosen" size={[LEVEL_WIDTH + 16, HEIGHT - 38]} at={[0, -25]} />
    </LineLevel>
  </node>
);

/** The panel of an `ActivityBattlePassTips`, with "list" and "buyBtn". */
export const PassTipsPanel = ({
  look,
  title = '解锁进阶奖励',
  children,
}: Looks & { title?: string; children?: Children }) => (
  <EventPanel look={look} title={title} size={[640, 400]} onClose={call(ActivityBattlePassTips, 'onClose')}>
    <Text text="购买后立即获得" fontSize={26} at={[0, 118]} />
    <list
      name="list"
      direction="horizontal"
      size={[560, 110]}
      at={[0, 24]}
      gap={12}
      lackCenter
      row={<AwardCell side={96} />}
      render={call(ActivityBattlePassTips, 'listCall')}
    />
    <BuyButton icon="theme/ticket" at={[0, -100]} />
    {children}
  </EventPanel>
);
