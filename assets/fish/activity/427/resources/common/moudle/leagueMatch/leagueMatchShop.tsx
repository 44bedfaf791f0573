/*
 * Lays out the league shop as a sideways scroll of goods cards. The content layout starts empty,
 * and `LeagueMatchShop` receives the card as a prefab to fill it. Each card's `LeagueShopItem`
 * holds the lists of title and goods pictures and the paths to its price, awards and button.
 */
import { look, picturesOf } from '@game/assets/fish/activity/427/parts/look';
import { Band, WidePanel } from '@game/assets/fish/activity/427/parts/pieces';
import { colors, Glow, Row, Text } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { BuyButton } from '@game/assets/widgets/parts/buy';
import { LeagueMatchShop } from '@game/client/handle/layerScript/league/shop/LeagueMatchShop';
import { LeagueShopItem } from '@game/client/handle/layerScript/league/shop/LeagueShopItem';
import { call } from '@game/engine';

/**
 * Two awards of 82 and the side padding take 188 of the grid's 200, so the four fall into two
 * lines of two.
 */
const cell = (
  <Row name="goods" size={[228, 464]}>
    <LeagueShopItem
      goods="awards"
      price="ly/lb"
      ticketIcon="ly/quan"
      titles={picturesOf('goodsName', 4)}
      pictures={picturesOf('goods', 4)}
      buyButton="buyBtn"
    />
    <Glow color="#b890ff" size={[228, 170]} at={[0, 116]} />
    <Band size={[216, 52]} at={[0, 200]} />
    <sprite name="title" spriteFrame={`${look}/goodsName/0`} at={[0, 202]} />
    <sprite name="picture" at={[0, 116]} />
    <AwardRow type="grid" count={4} side={82} size={[200, 200]} padding={[12, 14]} justify="center" at={[0, -36]} />
    <Text name="limit" fontSize={20} color={colors.good} at={[0, -144]} />
    <BuyButton icon="theme/ticket" at={[0, -192]} />
  </Row>
);

/**
 * Four cards fill the view exactly: 4 × 228 + 3 × 8 + 2 × 4 = 944. A fifth would reach past the
 * edge and need scrolling.
 */
export default (
  <node name="leagueMatchShop">
    <LeagueMatchShop cellPrefab={cell} />
    <WidePanel title="联赛商店" onClose={call(LeagueMatchShop, 'onButtonExit')}>
      <scrollView direction="horizontal" size={[944, 468]}>
        <layout name="content" gap={8} padding={[4, 2]} />
      </scrollView>
    </WidePanel>
  </node>
);
