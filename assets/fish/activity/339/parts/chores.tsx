/*
 * Holds the parts that the day pages are built from: scene, helper figure, materials, progress,
 * things to make, and the paper with tasks and packs. Node names are generated from slot numbers,
 * and the lists of names exported beside them are built from the same numbers, so a page can bind
 * what is drawn. Handlers come in from the page, except for price buttons that buy by themselves.
 */
import { BACKDROP_SIZE, grown, Icon, LEFT, Outlined, Text, TextButton, Toast } from '@game/assets/theme';
import { Chest } from '@game/assets/widgets/parts/Chest';
import { AwardPopOver } from '@game/assets/widgets/parts/awards';
import { DoneMark, PriceLine } from '@game/assets/widgets/parts/buy';
import { LatePicture } from '@game/client/res/LatePicture';
import { BuyBtn } from '@game/client/util/Components/buy/BuyBtn';
import { PackCurrency } from '@game/client/util/Components/buy/PackCurrency';
import { Animation, call, type Children, type Clip, type HandlerCall, type Pair } from '@game/engine';
import { TaskList } from '../../kit/parts/tasks';
import { look } from './look';

/** The paper at the right of each day's scene, with its tasks and packs. */
const PAPER: { size: Pair; at: Pair } = { size: [510, 524], at: [302, -42] };
/**
 * The slot numbers drive node names, positions, chest pictures and award panels. The spacing is
 * made for two: slots 0 and 1 stand at -123 and 123, whereas a slot 2 would stand at 369, beyond
 * the paper's half width of 255.
 */
const PACKS = [0, 1];
/**
 * Sizes the click area, the gold button picture and the price line together.
 */
const PRICE_SIZE: Pair = [118, 48];

/**
 * A slight stretch and sway around the anchor that Helper sets near the feet, so the figure does
 * not seem to slide over the ground.
 */
const IDLE: Clip = {
  name: 'idle',
  seconds: 3,
  loop: true,
  nodes: { '.': { scaleY: [1, 1.02, 1], angle: [0, 1.2, 0, -1.2, 0] } },
};

/**
 * A figure can be given by its path or as a child; the dinner's elders come as children.
 */
interface HelperProps {
  /**
   * Left out, no picture is loaded here.
   */
  picture?: string;
  at: Pair;
  scale?: number;
  children?: Children;
}

/** The figure that lends a hand that day. Its picture comes with the page. */
export const Helper = ({ picture, at, scale, children }: HelperProps) => (
  <sprite name="helper" anchor={[0.5, 0.15]} at={at} scale={scale}>
    {picture !== undefined && <LatePicture path={picture} />}
    <Animation clips={[IDLE]} playOnLoad />
    {children}
  </sprite>
);

/**
 * Errands passes these on to Packs unchanged.
 */
interface PacksProps {
  /**
   * Runs while the page is being built, once for each slot, with '0' or '1'. It returns the call
   * to make on a click and must not do the work itself.
   */
  onLook(slot: string): HandlerCall;
  /**
   * Indexed by slot, so it needs a picture for each of the two packs.
   */
  chests: readonly string[];
  /** The price button buys by itself, and not through its page. */
  buysItself?: boolean;
}

/** The slots of "gifts", each with its "label" and its buy node "btn_2". */
const Packs = ({ onLook, chests, buysItself }: PacksProps) => (
  <node name="gifts" at={[0, -208]}>
    {PACKS.map(slot => (
      <node name={`gift${slot}`} at={[slot * 246 - 123, 0]}>
        <button name="box" size={[92, 92]} at={[-72, 0]} onClick={onLook(`${slot}`)}>
          <Chest picture={chests[slot]} side={88} />
        </button>
        <Text name="label" fontSize={20} at={[44, 32]} />
        <button
          name="btn_2"
          size={PRICE_SIZE}
          at={[44, -14]}
          onClick={buysItself ? call(BuyBtn, 'onGetClick') : undefined}
        >
          <PackCurrency sign="btn_2/ly/quan" />
          {buysItself && <BuyBtn p_price="btn_2/ly/lb" />}
          <DoneMark name="btn_ygm" text="已购买" active={false} />
          <node name="btn_2">
            <sprite spriteFrame="theme/button-gold" size={grown(PRICE_SIZE, 4)} />
            <PriceLine tone="gold" text="" icon="theme/ticket" height={PRICE_SIZE[1]} />
          </node>
        </button>
      </node>
    ))}
  </node>
);

/**
 * For '/label' this gives gifts/gift0/label and gifts/gift1/label, matching the nodes that Packs
 * draws.
 */
const packNames = (path: string) => PACKS.map(slot => `gifts/gift${slot}${path}`);
const panelNames = PACKS.map(slot => `panel${slot}`);

/** What a page binds of the `Errands`. */
export const PACK_NODES = {
  p_giftProgressLb: packNames('/label'),
  p_giftBtn: packNames('/btn_2'),
  p_tipsNodeAry: panelNames,
};
/**
 * The same names as in PACK_NODES, for a page that binds the panels separately.
 */
export const AWARD_PANELS = panelNames;

/**
 * The award panels come last so that they open above the tasks and packs. They stand at -80 and
 * 80, closer together than the packs they belong to.
 */
export const Errands = (packs: PacksProps) => (
  <blocker name="errands" {...PAPER}>
    <sprite spriteFrame={`${look}/look/frame`} size={grown(PAPER.size, 16)} />
    <sprite spriteFrame={`${look}/look/paper`} size={PAPER.size} />
    <TaskList classic width={494} size={[498, 404]} at={[0, 54]} />
    <Packs {...packs} />
    {PACKS.map(slot => (
      <AwardPopOver name={`panel${slot}`} at={[slot * 160 - 80, -96]} />
    ))}
  </blocker>
);

/**
 * Centre of the left half, for materials, progress and things to make. The paper begins at 302 -
 * 255 = 47, and a row of three cards around this centre ends at 14, clear of it.
 */
export const MIDDLE = -270;

/** What the player has of each material, along the top. */
export const Materials = ({ count }: { count: number }) => (
  <layout name="materials" gap={14} at={[MIDDLE, 178]}>
    {Array.from({ length: count }, (_, slot) => (
      <Toast name={`material${slot}`} size={[134, 42]}>
        <Icon name="icon" side={50} at={[-50, 2]} />
        <Outlined name="value" fontSize={22} anchor={LEFT} size={[76, 30]} at={[-20, 0]} />
      </Toast>
    ))}
  </layout>
);

/** How far the day's chore is. */
export const Progress = ({ name }: { name: string }) => (
  <Toast size={[236, 40]} at={[MIDDLE, -104]}>
    <Outlined text="置办进度" fontSize={20} anchor={LEFT} at={[-104, 0]} />
    <Outlined name={name} fontSize={22} color="#ffe680" anchor={LEFT} size={[120, 30]} at={[-14, 0]} />
  </Toast>
);

/** A thing to make, with what it costs and brings. */
export const Make = ({
  text,
  picture,
  width,
  at,
  onClick,
  children,
}: {
  text: string;
  picture: string;
  /**
   * Decides where the icon goes. Above 200 it stands 62 in from the left edge, at -148 for a width
   * of 420; otherwise it stays at -38, as on the cards of 184.
   */
  width: number;
  at: Pair;
  onClick: HandlerCall;
  /**
   * Drawn between the icon and the button; a day page puts the costs here.
   */
  children: Children;
}) => (
  <sprite name="make" spriteFrame={`${look}/look/paper`} size={[width, 178]} at={at}>
    <Icon picture={picture} side={82} at={[width > 200 ? 62 - width / 2 : -38, 26]} />
    {children}
    <TextButton text={text} size={[150, 52]} at={[0, -52]} onClick={onClick} />
  </sprite>
);

/**
 * Has to come first on a page, as it fills the whole backdrop. Without a picture the node is still
 * there under the name bg, for the page's component to bind.
 */
export const Scene = ({ picture }: { picture?: string }) => (
  <sprite name="bg" size={BACKDROP_SIZE}>
    {picture !== undefined && <LatePicture path={picture} />}
  </sprite>
);
