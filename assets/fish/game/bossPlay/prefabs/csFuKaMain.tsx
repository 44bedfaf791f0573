/*
 * Builds the main window of the fortune cards: tabs and figure on the left, a board with the
 * current page on the right, title and buttons above. The three pages are not placed in the tree;
 * they are handed to `CsFuKaMain` as `subContentPrefabs`, while the node "pages" starts empty.
 */
import { Figure, HUB_NODES, PAGE_SIZE, PageHead } from '@game/assets/fish/activity/kit/parts/frames';
import { PackSlots } from '@game/assets/fish/activity/kit/parts/packs';
import { Board } from '@game/assets/fish/game/roomPlay/parts/frames';
import {
  BACKDROP_SIZE,
  CloseButton,
  colors,
  grown,
  Icon,
  LEFT,
  RIGHT,
  Row,
  SignButton,
  Text,
} from '@game/assets/theme';
import { CsDesc } from '@game/client/handle/Game/roomPlay/bossPlay/CsDesc';
import { CsFuKaMain } from '@game/client/handle/Game/roomPlay/bossPlay/CsFuKaMain';
import { CsGift } from '@game/client/handle/Game/roomPlay/bossPlay/CsGift';
import { CARNIVAL } from '@game/common/data/bossCarnival';
import { call } from '@game/engine';
import { look, TABS } from '../parts/look';
import { OptionTabs, optionsOf } from '../parts/pieces';
import { WishPage } from '../parts/WishPage';

/**
 * The script is bound to "gifts" by name, so that node has to keep it. This is a ready element,
 * not a component, because it takes no parameters.
 */
const gifts = (
  <node name="gift">
    <CsGift giftList="gifts" />
    <PageHead look={look} text="礼包内含祈福签，每周限购" />
    <PackSlots look={look} limitCaption="本周剩余:" />
  </node>
);

/**
 * The rows are 104 high and 112 apart, so three prizes stand at y 110, -2 and -114. A fourth would
 * land at -226 and cover the closing line at -204. The winners and percentages come from
 * `CARNIVAL`, but the time of the draw is plain text and has to be kept right by hand.
 */
const description = (
  <node name="description">
    <CsDesc />
    <PageHead look={look} text="每周日24时揭晓，福卡越多，机会越大" />
    {CARNIVAL.prizes.map(({ name, winners, percent }, index) => (
      <Row size={[744, 104]} at={[0, 110 - index * 112]}>
        <Icon picture={`theme/rank-${index + 1}`} side={84} at={[-306, 0]} />
        <Text text={name} fontSize={34} anchor={LEFT} at={[-246, 0]} />
        <Text text={`抽取${winners}张福卡`} fontSize={26} at={[-10, 0]} />
        <Text text={`每张得奖池的${percent}%`} fontSize={28} color="#d2521b" anchor={RIGHT} at={[346, 0]} />
      </Row>
    ))}
    <Text text="奖励通过邮件发放，揭晓后本周的福卡清空" color={colors.faded} at={[0, -204]} />
  </node>
);

/**
 * The pages must stand in the order of `TABS`: wishing, gifts, description. The paths made by
 * `optionsOf`, such as `tagList/tagList0`, depend on the tabs' container being called "tagList".
 * `HUB_NODES` is spread first, so the bindings written after it win if a key occurs in both.
 */
export default (
  <blocker name="csFuKaMain" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
    <CsFuKaMain
      {...HUB_NODES}
      optionSps={optionsOf('tagList', TABS)}
      subContentPrefabs={[<WishPage />, gifts, description]}
    />
    <OptionTabs name="tagList" type="column" texts={TABS} tabSize={[190, 66]} at={[-384, 104]} />
    <Figure look={look} at={[-400, -160]} />
    <Board look={look} size={grown(PAGE_SIZE, 14)} at={[130, -46]}>
      <sprite spriteFrame={`${look}/look/paper`} size={PAGE_SIZE} />
      <node name="pages" />
    </Board>
    <sprite spriteFrame={`${look}/look/title`} at={[130, 262]} />
    <SignButton sign="help" at={[440, 268]} onClick={call(CsFuKaMain, 'clickRule')} />
    <CloseButton at={[520, 268]} onClick={call(CsFuKaMain, 'onClickClose')} />
  </blocker>
);
