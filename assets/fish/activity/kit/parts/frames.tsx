import {
  BACKDROP_SIZE,
  CloseButton,
  grown,
  Icon,
  LEFT,
  Outlined,
  panelSizes,
  paperOf,
  RedDot,
  SignButton,
  type SpriteProps,
  Tab,
  Toast,
  typeSizes,
} from '@game/assets/theme';
import { LeadingFigure } from '@game/assets/widgets/parts/figure';
import { Drift } from '@game/assets/widgets/parts/motion';
import { LatePicture } from '@game/client/res/LatePicture';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { FigurePlace } from '@game/client/util/Components/awards/FigurePlace';
import { ActivityMsgBaseLayerComponent } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { RedPointScript } from '@game/client/util/redpoint/RedPointScript';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call, type Children, type HandlerCall, type NodeProps, type Pair } from '@game/engine';

/** `look` is the folder for which `eventLook` has drawn an event's pictures. */
export interface Looks {
  look: string;
}

/** The room that a page has, as a tab and as a view. */
export const PAGE_SIZE: Pair = [760, 484];

const PAGE_AT: Pair = [-16, -50];
const FRAME_MARGIN = 20;
/** How far the two halves of the ground lie from the middle of the page. */
const GROUND_X = 435;
const GROUND_Y = -260.5;
const GROUND_SCALE = 1.18;
const TAB_X = -484;
const TAB_TOP = 196;

/** The bindings of any hub in a `HubFrame`. */
export const HUB_NODES = { tagList: 'tagList', subContentContainer: 'pages' };

/** The event's leading figure. */
export const Figure = ({ look, ...props }: NodeProps & Looks) => (
  <LeadingFigure picture={`${look}/look/figure`} {...props} />
);

interface HubTabsProps extends Looks {
  tabs: readonly string[];
  /** What else each tab holds. A function gets the tab's text, and brings the caption too. */
  inTab?: Children | ((text: string) => Children);
  /** By tab, for dots that follow the red-point manager and not the hub. */
  dotKeys?: readonly (string | undefined)[];
  /** The hub's script colours the tabs' labels. */
  ownInk?: boolean;
  /** For a hub whose script sets the labels' font sizes too. */
  labelScale?: number;
}

/** The column "tagList", and its dots in "rps". */
export function HubTabs({ look, tabs, inTab, dotKeys, ownInk, labelScale }: HubTabsProps) {
  const pitch = Math.min(70, 490 / tabs.length);
  const yOf = (index: number) => TAB_TOP - (index + 0.5) * pitch;
  return (
    <>
      <node name="tagList">
        <TagList />
        {tabs.map((text, index) => (
          <Tab
            name={`tab${index}`}
            text={typeof inTab === 'function' ? undefined : text}
            spriteFrame={`${look}/look/tab`}
            ownInk={ownInk}
            labelScale={labelScale}
            size={[150, pitch - 8]}
            at={[TAB_X, yOf(index)]}
            onClick={call(TagList, 'clickTag')}
          >
            {typeof inTab === 'function' ? inTab(text) : inTab}
          </Tab>
        ))}
      </node>
      <node name="rps">
        {tabs.map((_, index) => (
          <RedDot
            name={dotKeys?.[index] ?? `dot${index}`}
            at={[TAB_X - 64, yOf(index) + pitch / 2 - 12]}
            active={Boolean(dotKeys?.[index])}
          >
            {dotKeys?.[index] ? <RedPointScript /> : null}
          </RedDot>
        ))}
      </node>
    </>
  );
}

interface HubPagesProps extends Looks {
  /** What drifts behind the frame goes up, as sparks and bubbles do. */
  rises?: boolean;
}

/** The framed paper with the "pages" in the event's place, and the figure beside it. */
export const HubPages = ({ look, rises }: HubPagesProps) => (
  <>
    <Drift picture={`${look}/look/drift`} rises={rises} />
    <node name="place">
      <FigurePlace />
      <Figure look={look} at={[476, -140]} scale={0.72} />
    </node>
    <sprite name="frame" spriteFrame={`${look}/look/frame`} size={grown(PAGE_SIZE, 14 + FRAME_MARGIN)} at={PAGE_AT} />
    <sprite name="paper" spriteFrame={`${look}/look/paper`} size={PAGE_SIZE} at={PAGE_AT} />
    {[-1, 1].map(side => (
      <sprite
        name="ground"
        spriteFrame={`${look}/look/ground`}
        at={[PAGE_AT[0] + side * GROUND_X, GROUND_Y]}
        scale={[side * GROUND_SCALE, GROUND_SCALE]}
      />
    ))}
    <node name="pages" at={PAGE_AT} />
  </>
);

interface HubTimeProps {
  name?: string;
  /** For a hub without dates: what stands in the place of its time. */
  motto?: string;
  /** The time is what is left, and not the event's dates. */
  countsDown?: boolean;
}

/** A hub's time, at the right of its title. */
export const HubTime = ({ name = 'actTime', motto, countsDown }: HubTimeProps) => (
  <Toast size={[340, 40]} at={[200, 240]}>
    {countsDown ? (
      <layout gap={8}>
        <Outlined text="剩余时间" fontSize={20} />
        <Outlined name={name} fontSize={20} />
      </layout>
    ) : (
      <Outlined name={name} text={motto} fontSize={20} size={[316, 32]} />
    )}
  </Toast>
);

/** A hub's title, with "help" and "close". */
export const HubHead = ({
  look,
  onRule,
  onClose = call(ActivityMsgBaseLayerComponent, 'onClickClose'),
}: Looks & { onRule?: HandlerCall; onClose?: HandlerCall }) => (
  <>
    <Icon name="title" picture={`${look}/look/title`} size={[470, 100]} at={[-230, 262]} />
    {onRule && <SignButton sign="help" at={[440, 272]} onClick={onRule} />}
    <CloseButton at={[520, 272]} onClick={onClose} />
  </>
);

interface HubFrameProps extends HubTabsProps, HubPagesProps, Omit<HubTimeProps, 'name'> {
  onRule?: HandlerCall;
}

/** A whole screen in the event's look: "tagList", its dots in "rps", "pages", "actTime", "help" and "close". */
export const HubFrame = ({ look, rises, onRule, motto, countsDown, ...tabs }: HubFrameProps) => (
  <>
    <DestroyUnLockPopViewList />
    <blocker name="hub" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <HubPages look={look} rises={rises} />
      <HubTabs look={look} {...tabs} />
      <HubHead look={look} onRule={onRule} />
      <HubTime motto={motto} countsDown={countsDown} />
    </blocker>
  </>
);

interface EventPanelProps extends NodeProps, Looks {
  /** Left out where the view brings titles of its own. */
  title?: string;
  onClose?: HandlerCall;
}

/** A view's panel in the event's look. Its children count from the middle of the paper, which by default holds a page. */
export function EventPanel({
  look,
  title,
  onClose,
  size = [800, panelSizes.large[1]],
  children,
  ...props
}: EventPanelProps) {
  const [width, height] = size;
  const paper = paperOf(size);
  return (
    <blocker name="panel" size={size} {...props}>
      <sprite name="frame" spriteFrame={`${look}/look/frame`} size={grown(size, FRAME_MARGIN)} />
      <sprite name="paper" spriteFrame={`${look}/look/paper`} {...paper} />
      <Icon name="token" picture={`${look}/look/token`} side={84} at={[30 - width / 2, height / 2 - 20]} angle={12} />
      {title !== undefined && (
        <Outlined name="title" text={title} fontSize={36} color="#ffe680" at={[0, height / 2 - 29]} />
      )}
      <node name="body" at={paper.at}>
        {children}
      </node>
      {onClose && <CloseButton onClick={onClose} at={[width / 2 - 12, height / 2 - 14]} />}
    </blocker>
  );
}

/** The band along a page's top, with a "hint" at its left. Its children count from its middle. */
export const PageHead = ({
  look,
  text,
  width = PAGE_SIZE[0] - 16,
  children,
  ...props
}: SpriteProps & Looks & { text?: string; width?: number }) => (
  <sprite name="head" spriteFrame={`${look}/look/band`} size={[width, 62]} at={[0, 203]} {...props}>
    <Icon name="token" picture={`${look}/look/token`} side={46} at={[34 - width / 2, 2]} />
    <Outlined name="hint" text={text} fontSize={typeSizes.body + 2} anchor={LEFT} at={[66 - width / 2, 2]} />
    {children}
  </sprite>
);

/** What is left of a page below its `PageHead`. */
export const BELOW_HEAD = { size: [PAGE_SIZE[0] - 16, 402], at: [0, -35] } as const;

/** The hidden "mask" of a hub. Shown, it leaves nothing but the page to be touched, or not even that. */
export const HubMask = ({ coversPage }: { coversPage?: boolean }) => (
  <node name="mask" active={false}>
    {coversPage && <blocker size={BACKDROP_SIZE} />}
    <blocker size={[300, 640]} at={[TAB_X - 70, 0]} />
    <blocker size={[BACKDROP_SIZE[0], 120]} at={[0, 260]} />
  </node>
);

/** An award cell in the shape of a pill, for what is held or what it costs. By default it lies at the right of a `PageHead`. */
export const Purse = ({ width = 150, children, ...props }: SpriteProps & { width?: number }) => (
  <sprite name="purse" spriteFrame="theme/pill" size={[width, 38]} at={[286, 2]} {...props}>
    <AwardIconComponent AwardBreak />
    <Icon side={46} at={[16 - width / 2, 0]} />
    <Outlined name="cnt" anchor={LEFT} size={[width - 54, 30]} at={[46 - width / 2, 0]} />
    {children}
  </sprite>
);

/**
 * A picture of `PAGE_SIZE` in the place of a page's paper. If it `isLate`, it comes with the page and not the hub. Its
 * corners are less round than the paper's, which would peep out behind them.
 */
export const PageScene = ({ picture, isLate }: { picture: string; isLate?: boolean }) => (
  <mask name="scene" size={grown(PAGE_SIZE, -3)} radius={17}>
    {isLate ? (
      <sprite>
        <LatePicture path={picture} />
      </sprite>
    ) : (
      <sprite spriteFrame={picture} />
    )}
  </mask>
);
