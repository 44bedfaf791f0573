/*
 * Builds the shop's window: a backdrop, a top bar with the currencies, the tabs on the left and an
 * empty "pages" node for the content. WingMainView on the root is given the pages, the backdrops
 * and the paths of the texts it works with. The bar's buttons call back into it, and the two pills
 * differ by the Currency they pass.
 */
import { CheckBox, CloseButton, Icon, LEFT, Outlined, Pill } from '@game/assets/theme';
import { FoldOutTab, TabList } from '@game/assets/widgets/parts/tabs';
import { CannonPetView } from '@game/client/handle/Game/wing/shop/CannonPetView';
import { Currency, WingMainView } from '@game/client/handle/Game/wing/shop/WingMainView';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { BACKDROP_SIZE } from '@game/assets/theme';
import { call } from '@game/engine';
import { BuildPage } from '../parts/BuildPage';
import { CannonPage } from '../parts/CannonPage';
import { NoblePage } from '../parts/NoblePage';
import { PAGE, Pedestal, SHOP, Vault } from '../parts/pieces';
import { ExchangePage, WingsPage } from '../parts/wingPages';

/**
 * Both backdrops paint their top bar from 250 to 320 above the centre, so this line runs close to
 * its middle.
 */
const BAR_Y = 284;
/**
 * Tabs 150 wide end at -405, which leaves 15 units before the pages begin at -390.
 */
const TABS_X = -480;

/**
 * The name given here replaces Vault's default one, because Vault spreads its props last.
 */
const petPage = (
  <Vault name="petPage" {...PAGE}>
    <CannonPetView />
    <Pedestal at={[0, -50]} />
    <Outlined text="敬请期待" fontSize={36} color="#c8bcff" at={[0, 20]} />
  </Vault>
);

/**
 * Positions in subContentPrefabs matter: the empty "noPage" fills index 6 and so keeps BuildPage
 * at 7. The first five tabs follow the order of the first five pages, but later ones do not, so a
 * tab's place is not a page's index in general.
 */
export default (
  <node name="wingMainView">
    <WingMainView
      subContentContainer="pages"
      subContentPrefabs={[
        <CannonPage />,
        <WingsPage />,
        <ExchangePage />,
        petPage,
        'fish/game/wing/prefabs/cannonUpLvView',
        <NoblePage />,
        <node name="noPage" />,
        <BuildPage />,
      ]}
      p_score="score/value"
      p_ticket="tickets/value"
      p_showHaveToggle="showOwned"
      shopBgs={[`${SHOP}armoury`, `${SHOP}firmament`]}
      exMultFunBtn="nobles"
    />
    <blocker name="bg" spriteFrame={`${SHOP}armoury`} size={BACKDROP_SIZE} />
    <sprite spriteFrame={`${SHOP}title`} at={[-420, BAR_Y]} />
    <Pill name="score" width={210} at={[-150, BAR_Y]} onAdd={call(WingMainView, 'onClickAdd', Currency.score)} />
    <Pill
      name="tickets"
      icon="theme/ticket"
      width={160}
      at={[60, BAR_Y]}
      onAdd={call(WingMainView, 'onClickAdd', Currency.tickets)}
    />
    <sprite name="wingTicket" spriteFrame="theme/pill" size={[130, 36]} at={[230, BAR_Y]} active={false}>
      <AwardIconComponent AwardBreak />
      <Icon side={36} at={[-46, 0]} />
      <Outlined name="cnt" anchor={LEFT} size={[82, 30]} at={[-24, 0]} />
    </sprite>
    <CheckBox
      name="showOwned"
      text="只看已有"
      dark
      at={[335, BAR_Y]}
      active={false}
      onToggle={call(WingMainView, 'onClickCheckToggle')}
    />
    <CloseButton at={[526, BAR_Y]} onClick={call(WingMainView, 'onClickClose')} />
    <TabList
      texts={['炮台', '翅膀', '翅膀兑换', '宠物', '炮台升星', '炮台组装']}
      tabSize={[150, 52]}
      at={[TABS_X, 214]}
    />
    <FoldOutTab name="nobles" text="贵族兑换" at={[TABS_X, -132]} />
    <node name="pages" />
  </node>
);
