/*
 * Lays out three supply pages that show rows of rewards: the assistant's daily gifts, the jade
 * exchange and the gift packs. Each page mounts its controller with the paths of the nodes to
 * fill, and starts inactive until something switches it on. The gifts are added to a scroll view
 * from a prefab, the offers are rendered by a list, and the packs are placed here one by one.
 */
import {
  Caption,
  colors,
  Glow,
  Icon,
  LEFT,
  Outlined,
  RIGHT,
  Row,
  SignButton,
  Text,
  TextButton,
  Title,
} from '@game/assets/theme';
import { AwardCell, AwardRow } from '@game/assets/widgets/parts/awards';
import { BuyButton } from '@game/assets/widgets/parts/buy';
import { GIFT_PACKS, leagueGift as Gift } from '@game/client/handle/layerScript/league/supply/leagueGift';
import { leaguePlayer as Player } from '@game/client/handle/layerScript/league/supply/leaguePlayer';
import { leagueTeam as Team } from '@game/client/handle/layerScript/league/supply/leagueTeam';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { call } from '@game/engine';
import { BELOW_HEAD, Figure, PageHead } from '../../kit/parts/frames';
import { look } from './look';
import { Claimed, Night, Shade } from './pieces';

/**
 * Fits the scroll view: three across with gaps of 8 take 454 of 462, and two rows take 320 of 324.
 */
const GIFT = [146, 156] as const;
const OFFER = [180, 196] as const;
/**
 * Shared by the row and its shade, so that the shade covers the pack exactly.
 */
const PACK = [740, 96] as const;

/**
 * The shade and the claimed mark have the full size of the row and come last, so they lie over the
 * name, the icon and the count.
 */
const gift = (
  <Row name="gift" look="chosen" size={GIFT}>
    <AwardIconComponent AwardBreak />
    <Text name="name" at={[0, 56]} />
    <Icon side={80} at={[0, -4]} />
    <Outlined name="cnt" at={[0, -54]} />
    <Shade size={GIFT} over={false} />
    <Claimed name="ylq" size={GIFT} />
  </Row>
);

/**
 * Player finds its parts by path, so the nesting of scrollView, view and content and the names wgy
 * and btnGetAll must stay as they are. The content layout has a height of 0 because it holds no
 * gifts yet; they come from rowPrefab.
 */
export const playerPage = (
  <node name="player" active={false}>
    <Player status="wgy/status" content="scrollView/view/content" rowPrefab={gift} claimMask="btnGetAll/mask" />
    <PageHead look={look} text="雇佣小师妹，每天领取她的馈赠">
      <SignButton sign="help" side={50} at={[338, 2]} onClick={call(Player, 'onBtnHelp')} />
    </PageHead>
    <Night size={[270, 398]} at={[-237, -35]}>
      <Figure look={look} scale={0.86} at={[0, 62]} />
      <Outlined text="助理等级" at={[-72, -90]} />
      <Title name="level" at={[-10, -90]} />
      <node name="wgy" at={[72, -90]}>
        <Outlined name="status" color={colors.gold} />
      </node>
      <TextButton name="hire" text="雇佣" size={[116, 54]} at={[-64, -152]} onClick={call(Player, 'onBtnHire')} />
      <TextButton
        name="upgrade"
        tone="gold"
        text="去升级"
        size={[116, 54]}
        at={[64, -152]}
        onClick={call(Player, 'onBtnUpgrade')}
      />
    </Night>
    <scrollView name="scrollView" size={[462, 324]} at={[140, 2]}>
      <node name="view" size={[462, 324]}>
        <layout name="content" type="grid" size={[462, 0]} gap={8} padding={[4, 2]} />
      </node>
    </scrollView>
    <TextButton
      name="btnGetAll"
      text="一键领取"
      size={[200, 54]}
      at={[140, -202]}
      onClick={call(Player, 'onBtnGetAll')}
    >
      <Shade size={[200, 54]} />
    </TextButton>
  </node>
);

/**
 * The label ends at 18 and the number starts at 24, so the gap between them stays the same however
 * many digits there are. Token and price share a layout, which keeps the pair together as the
 * price grows.
 */
const offer = (
  <Row name="offer" size={OFFER}>
    <AwardCell side={92} at={[0, 42]} />
    <Text text="今日已兑" fontSize={20} color={colors.faded} anchor={RIGHT} at={[18, -20]} />
    <Text name="times" fontSize={20} color={colors.good} anchor={LEFT} at={[24, -20]} />
    <TextButton tone="gold" size={[148, 50]} at={[0, -63]} onClick={call(Team, 'onBtnGetCard')}>
      <layout name="ly" gap={4} at={[0, 3]}>
        <Icon picture={`${look}/look/token`} side={34} />
        <Caption name="count" tone="gold" fontSize={24} />
      </layout>
    </TextButton>
    <Shade size={OFFER} />
  </Row>
);

/**
 * The list draws its offers through Team.showOffer, and a press inside an offer goes to the same
 * controller. BELOW_HEAD supplies the list's placement, so it follows the head shared with other
 * pages.
 */
export const teamPage = (
  <node name="team" active={false}>
    <Team held="di/count" list="scrollView" />
    <PageHead look={look} text="仙玉兑换，每日限量">
      <sprite name="di" spriteFrame="theme/pill" size={[150, 38]} at={[64, 2]}>
        <Icon picture={`${look}/look/token`} side={42} at={[-58, 0]} />
        <Outlined name="count" anchor={LEFT} size={[96, 30]} at={[-30, 0]} />
      </sprite>
      <TextButton
        name="toShop"
        tone="gold"
        text="联赛商店"
        size={[140, 46]}
        at={[224, 2]}
        onClick={call(Team, 'onBtnShop')}
      />
      <SignButton sign="help" side={50} at={[338, 2]} onClick={call(Team, 'onBtnHelp')} />
    </PageHead>
    <list name="scrollView" {...BELOW_HEAD} columns={4} gap={7} row={offer} render={call(Team, 'showOffer')} />
  </node>
);

/**
 * The number of rows comes from GIFT_PACKS, which the controller's module exports, so page and
 * code agree on it. The index also picks the picture goods/N; art draws these for 0 to 3 only, so
 * a fifth pack needs a picture there first. Texts and rewards start empty, and the nodes are told
 * apart by names from pack0 on.
 */
export const giftPage = (
  <node name="giftPacks" active={false}>
    <Gift _content="packs" />
    <PageHead look={look} text="礼包内含补给经验，助你快速升级" />
    <layout name="packs" type="column" gap={5} at={BELOW_HEAD.at}>
      {Array.from({ length: GIFT_PACKS }, (_, index) => (
        <Row name={`pack${index}`} size={PACK}>
          <Glow color="#b890ff" size={[130, 96]} at={[-312, 0]} />
          <Icon picture={`${look}/goods/${index}`} side={76} at={[-312, 0]} />
          <Text name="allCanGet" fontSize={28} color="#d2521b" anchor={LEFT} at={[-256, 17]} />
          <Text name="descript" fontSize={20} color={colors.good} anchor={LEFT} at={[-256, -20]} />
          <AwardRow name="content" count={4} side={70} gap={4} at={[44, 0]} />
          <BuyButton name="buyBtnB" icon="theme/ticket" size={[150, 56]} at={[280, 0]} />
          <Shade name="bt_mask" size={PACK} />
        </Row>
      ))}
    </layout>
  </node>
);
