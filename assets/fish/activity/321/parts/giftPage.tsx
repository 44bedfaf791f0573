/*
 * Lays out the gift page: a progress track with a chest at each share of its length, and below it
 * two overlapping gift cards. `PLACES` sets both the number of chests and where they stand.
 * `GiftPage` gets the boxes, track, arrow and cards by name and receives the clicks on chests,
 * awards and the buy button, while a `GiftCard` on each card is given that card's own nodes.
 */
import {
  Bar,
  Caption,
  Card,
  Digits,
  Icon,
  LEFT,
  Outlined,
  Padlock,
  RIGHT,
  TextButton,
  Toast,
} from '@game/assets/theme';
import { GiftCard } from '@game/client/handle/layerScript/seaGodRoad/gifts/GiftCard';
import {
  PLACES,
  seaGodRoadGiftPackage as GiftPage,
} from '@game/client/handle/layerScript/seaGodRoad/gifts/seaGodRoadGiftPackage';
import { BlockInput, call, type NodeProps } from '@game/engine';
import { look, res } from './look';
import { Golden, PAGE_AT, PaperPage, RuleButton } from './pieces';

/**
 * The track is anchored at its left end, so a chest at share 0.5 stands at -400 + 780 × 0.5 = -10,
 * and one at share 1 at the right end, 380.
 */
const BAR = { width: 780, x: -400, y: 104 };
/**
 * Starts at 1 because 0 is the main item in the calls to `onClickAward`.
 */
const EXTRAS = [1, 2, 3, 4];
/**
 * Shared by the buy button, the sold-out button and the notice for an unreached gift. They lie on
 * the same spot, and `GiftCard` is handed all three.
 */
const BUTTON = { size: [210, 66], at: [178, -62] } as const;

/**
 * The node stands on the track itself and the chest is raised 62 above it. The index names the
 * node, picks the chest picture and goes to the handler as a string; the art covers 0 to 4, so a
 * sixth place would need a sixth chest.
 */
const Box = ({ index, share }: { index: number; share: number }) => (
  <node name={`box${index}`} at={[BAR.x + BAR.width * share, BAR.y]}>
    <node name="Box">
      <button
        name="Icon"
        spriteFrame={res(`chest${index}`)}
        at={[0, 62]}
        autoGrey={false}
        onClick={call(GiftPage, 'onClickBox', String(index))}
      />
      <Padlock on={84} at={[-34, 72]} />
      <sprite name="Tips" spriteFrame="theme/dot" at={[42, 76]} />
    </node>
  </node>
);

/**
 * Both cards use the same inner names, so these must be looked up within a card, not across the
 * page. The props come last and so can override tone and size.
 */
const GiftCardPiece = (props: NodeProps & { name: string }) => (
  <Card tone="blue" size={[700, 236]} {...props}>
    {/* The card behind has buttons too. */}
    <BlockInput />
    <Icon name="seal" picture={`${look}/look/token`} side={190} opacity={70} at={[250, 16]} />
    <GiftCard
      p_giftIcon="main"
      p_giftLb="mainName"
      p_priceLb="price"
      p_buyLimitLb="limit"
      p_buyBtnNode="buy"
      p_notBuyBtnNode="soldOut"
      p_wdcNode="unreached"
      p_quanBtnIcon="coupon"
      p_awardAry={EXTRAS.map(index => `extra${index}`)}
    />
    <button
      name="mainItem"
      spriteFrame="theme/cell"
      size={[132, 132]}
      at={[-226, 18]}
      onClick={call(GiftPage, 'onClickAward', '0')}
    >
      <Icon name="main" side={108} />
    </button>
    <Golden name="mainName" fontSize={24} size={[196, 32]} at={[-226, -74]} />
    <layout gap={10} anchor={LEFT} at={[-130, 30]}>
      {EXTRAS.map(index => (
        <button
          name={`extra${index}`}
          spriteFrame="theme/cell"
          size={[88, 88]}
          onClick={call(GiftPage, 'onClickAward', String(index))}
        >
          <Icon name="Icon" side={66} at={[0, 5]} />
          <Outlined name="NumLbl" fontSize={20} outline="#5a2b00" anchor={RIGHT} at={[39, -28]} />
        </button>
      ))}
    </layout>
    <Outlined name="limit" fontSize={22} at={[-28, -62]} />
    <TextButton name="buy" tone="gold" onClick={call(GiftPage, 'onClickBuy')} {...BUTTON}>
      <layout gap={6} at={[0, 4]}>
        <Icon name="coupon" picture="theme/ticket" side={38} active={false} />
        <Caption name="price" tone="gold" fontSize={28} />
      </layout>
    </TextButton>
    <TextButton name="soldOut" text="今日已购完" tone="grey" interactable={false} {...BUTTON} />
    <Toast name="unreached" {...BUTTON}>
      <Outlined text="未达成" fontSize={28} />
    </Toast>
  </Card>
);

/**
 * `card1` comes before `card0` so that `card0` is painted on top. They are shifted by 28 to either
 * side, which leaves a strip of 56 of the rear card in view. The array given to the script keeps
 * the plain order, front card first.
 */
export const giftPage = (
  <node name="gifts" at={PAGE_AT}>
    <GiftPage
      p_boxNodeAry={PLACES.map((_, index) => `box${index}`)}
      p_progress="track"
      p_progressLb="progress"
      p_arrowNode="arrow"
      p_cardNodeAry={['card0', 'card1']}
    />
    <PaperPage title="海神礼包">
      <Bar name="track" tone="gold" dark size={[BAR.width, 26]} anchor={LEFT} at={[BAR.x, BAR.y]} />
      <Digits name="progress" fontSize={20} at={[BAR.x + BAR.width * 0.84, BAR.y]} />
      {PLACES.map((share, index) => (
        <Box index={index} share={share} />
      ))}
      <Icon name="arrow" picture={res('arrow')} side={34} at={[0, 74]} />
      <node name="cards" at={[0, -78]}>
        <GiftCardPiece name="card1" at={[28, 0]} />
        <GiftCardPiece name="card0" at={[-28, 0]} />
      </node>
    </PaperPage>
    <RuleButton onClick={call(GiftPage, 'onClickRule')} />
  </node>
);
