/*
 * Builds three views for any edition of the worship event: the stage with three packs, the small
 * daily gift and the rules. Each function takes the edition's number, from which `lookOf` gives
 * the picture folder and `scriptsOf` the scripts to mount. The layout is shared, so the editions'
 * scripts have to find the same node names in it. `PriceFace` and `Worth` are used by both the
 * packs and the small gift.
 */
import { EventPanel, type Looks } from '@game/assets/fish/activity/kit/parts/frames';
import { PackCard } from '@game/assets/fish/activity/kit/parts/packs';
import { StagePanel } from '@game/assets/fish/activity/kit/parts/stage';
import { colors, Outlined, panelSizes, Rays, Text } from '@game/assets/theme';
import { Chest } from '@game/assets/widgets/parts/Chest';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { PackCoupon } from '@game/assets/widgets/parts/buy';
import { RuleText } from '@game/assets/widgets/parts/rules';
import { WorshipGift } from '@game/client/handle/layerScript/Activity/worship/WorshipGift';
import { WorshipSmallGift } from '@game/client/handle/layerScript/Activity/worship/WorshipSmallGift';
import { call, type NodeProps } from '@game/engine';
import { figureLayersOf, lookOf, scriptsOf } from './editions';

/**
 * The place in this list is also the number in the node's name, `pack0` to `pack2`, and the
 * argument of the buy click, so reordering the titles changes which pack each one labels.
 */
const PACK_NAMES = ['初阶礼包', '进阶礼包', '至尊礼包'];
const DEAREST = 2;

/**
 * The props are spread last, so a caller can name the face and hide it, as the small gift does.
 */
const PriceFace = (props: NodeProps) => (
  <sprite spriteFrame="theme/button-gold" size={[178, 68]} {...props}>
    <layout name="content" gap={6} align="center" at={[0, 3]}>
      <PackCoupon side={38} />
      <Text name="number" fontSize={30} />
    </layout>
  </sprite>
);

/**
 * The script of the small gift reaches the number by the path `overflow/value`, so both names have
 * to stay.
 */
const Worth = (props: NodeProps) => (
  <sprite name="overflow" spriteFrame="theme/disc-red" size={[78, 78]} angle={-12} {...props}>
    <Outlined text="超值" fontSize={18} at={[0, 16]} />
    <Outlined name="value" at={[0, -6]} />
  </sprite>
);

/**
 * Three cards and two gaps of 8 come to 724 of the stage's 1090, and the host stands in the room
 * at the left. On the dearest card, four awards of 52 with gaps of 4 take 220 of the 236.
 */
const CARD_SIZE = [236, 428] as const;
const AWARDS_AT = [0, -52] as const;

/** What a pack is about: its missiles, or the chest of the dearest, which holds something of everything. */
const Leading = ({ look, isDearest }: Looks & { isDearest: boolean }) =>
  isDearest ? (
    <Chest picture={`${look}/look/chest2`} side={164} at={[0, 72]} />
  ) : (
    <AwardRow name="icon" count={2} side={112} at={[0, 72]} />
  );

/**
 * Cards start inactive, so none is seen until it is switched on. Two nodes of a card are called
 * `price`: the faded text on the card itself and the gold face inside `state`, which only their
 * parents tell apart. The clicks are addressed to `WorshipGift`, while the script mounted is the
 * edition's own `Gift`, so that one has to answer for it.
 */
export function giftOf(edition: number) {
  const look = lookOf(edition);
  const { Gift } = scriptsOf(edition);
  return (
    <node name="worshipGift">
      <Gift giftNodes="packs" />
      <StagePanel
        look={look}
        size={[1090, 540]}
        scene={<sprite spriteFrame={`${look}/look/backdrop`} size={[1050, 485]} />}
        host={[-366, -14, 1.22]}
        hostLayers={figureLayersOf(edition)}
        onClose={call(WorshipGift, 'clickCloseCb')}
      >
        <layout name="packs" gap={8} at={[154, 0]}>
          {PACK_NAMES.map((title, place) => (
            <PackCard name={`pack${place}`} isDearest={place === DEAREST} size={CARD_SIZE} active={false}>
              <sprite spriteFrame={`${look}/look/band`} size={[CARD_SIZE[0] - 12, 46]} at={[0, 185]} />
              <Outlined text={title} fontSize={26} at={[-16, 187]} />
              <Rays size={[210, 210]} at={[0, 72]} />
              <Leading look={look} isDearest={place === DEAREST} />
              <AwardRow name="give" count={4} side={place === DEAREST ? 52 : 66} gap={4} at={AWARDS_AT} />
              <Text name="price" fontSize={20} color={colors.faded} at={[0, -112]} />
              <button
                name="state"
                size={[178, 68]}
                at={[0, -166]}
                onClick={call(WorshipGift, 'clickBuyCb', `${place}`)}
              >
                <PriceFace name="price" />
                <Text name="over" text="已购买" fontSize={28} color={colors.faded} />
              </button>
              <Worth at={[88, 172]} />
            </PackCard>
          ))}
        </layout>
      </StagePanel>
    </node>
  );
}

/**
 * Both faces of the `state` button, the price and 已售罄, start inactive and share one place, so the
 * button is blank until one of them is switched on. `AwardRow` is given no name, and the script's
 * `awards` relies on the one it has by default.
 */
export function smallGiftOf(edition: number) {
  const look = lookOf(edition);
  const { SmallGift } = scriptsOf(edition);
  return (
    <node name="worshipGiftSmall">
      <SmallGift awards="awards" price="number" limit="limit" backValue="overflow/value" state="state" />
      <EventPanel look={look} title="姻缘福袋" size={panelSizes.small} onClose={call(WorshipSmallGift, 'clickClose')}>
        <AwardRow count={4} side={100} at={[0, 66]} />
        <Worth at={[220, 100]} />
        <layout gap={6} at={[0, -20]}>
          <Text text="每日限购" />
          <Text name="limit" color={colors.bad} />
        </layout>
        <button name="state" size={[178, 68]} at={[0, -90]} onClick={call(WorshipSmallGift, 'clickBuyGiftCb')}>
          <PriceFace name="get" active={false} />
          <Text name="no" text="已售罄" fontSize={28} color={colors.faded} active={false} />
        </button>
      </EventPanel>
    </node>
  );
}

/**
 * The panel and the text get the same size, which `RuleText` needs to fit the panel. The close
 * click goes to the edition's own script here, not to a shared class.
 */
export function ruleOf(edition: number) {
  const { Rule } = scriptsOf(edition);
  return (
    <node name="worshipRule">
      <Rule text="text" />
      <EventPanel
        look={lookOf(edition)}
        title="活动规则"
        size={panelSizes.medium}
        onClose={call(Rule, 'clickCloseCb')}
      />
      <RuleText panelSize={panelSizes.medium} />
    </node>
  );
}
