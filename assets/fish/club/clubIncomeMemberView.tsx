/*
 * Lists club members by weekly activity and lets the player reward one of them with tickets.
 * ClubIncomeMember fills the rows through listCall and receives the tap on a row's reward button;
 * the amount is then chosen in GivePanel, which has its own script and is known to the page by its
 * node name.
 */
import { buttonSizes, Icon, Row, SignButton, Text, TextButton, TextField } from '@game/assets/theme';
import { ClubIncomeGiveTips } from '@game/client/handle/layerScript/club/shops/ClubIncomeGiveTips';
import { ClubIncomeMember } from '@game/client/handle/layerScript/club/shops/ClubIncomeMember';
import { call } from '@game/engine';
import { ClubPanel, Entry, Headings, Overlay } from './parts/pieces';

/**
 * Width of the headings, the rows and the list, which have to agree for the columns to line up.
 */
const WIDTH = 736;
/**
 * Column centres shared by headings and rows. "give" has no heading, since that column holds just
 * the button.
 */
const X = { rank: -300, name: -130, award: 80, give: 280 };

/**
 * The icon and the rank number sit on the same spot. The page script is given three rank pictures,
 * so places from the fourth on have no picture and depend on the number.
 */
const RankRow = () => (
  <Row name="rankRow" size={[WIDTH, 68]}>
    <Icon side={54} at={[X.rank, 0]} />
    <Entry name="rank" x={X.rank} font="font/display" fontSize={26} />
    <Entry name="name" x={X.name} width={200} />
    <Entry name="award" x={X.award} font="font/display" fontSize={24} />
    <TextButton
      text="打赏"
      tone="gold"
      size={buttonSizes.small}
      at={[X.give, 0]}
      onClick={call(ClubIncomeMember, 'onSendClick')}
    />
  </Row>
);

/**
 * Unlike the exchange panel of the income page, plus and minus pass no step, and there are no
 * buttons for the lowest or highest amount. The field binds no edit events either, so a typed
 * amount is read through p_editBox.
 */
const GivePanel = () => (
  <Overlay name="givePanel">
    <ClubIncomeGiveTips p_editBox="field" p_tipsLb="left" />
    <ClubPanel title="打赏贡献券" size={[640, 360]} onClose={call(ClubIncomeGiveTips, 'onClickClose')}>
      <Text name="left" font="font/body" at={[0, 100]} />
      <SignButton sign="minus" at={[-216, 26]} onClick={call(ClubIncomeGiveTips, 'onClickReduce')} />
      <TextField inputMode="numeric" maxLength={6} align="center" size={[340, 56]} at={[0, 26]} />
      <SignButton sign="plus" at={[216, 26]} onClick={call(ClubIncomeGiveTips, 'onClickAdd')} />
      <TextButton
        text="确认打赏"
        size={buttonSizes.large}
        at={[0, -80]}
        onClick={call(ClubIncomeGiveTips, 'onExchangeClick')}
      />
    </ClubPanel>
  </Overlay>
);

/**
 * The order of p_iconArray is the order of the ranks, first place at index 0. A row takes 68 + 4 =
 * 72, so the list's height of 414 shows a little less than six rows and the cut-off row hints at
 * more below. GivePanel stands after the panel to lie over it.
 */
export default (
  <node name="clubIncomeMemberView">
    <ClubIncomeMember
      p_list="members"
      p_iconArray={['theme/rank-1', 'theme/rank-2', 'theme/rank-3']}
      p_exchangeNode="givePanel"
    />
    <ClubPanel title="成员活跃榜" onClose={call(ClubIncomeMember, 'onClose')}>
      <Headings width={WIDTH} y={209} columns={{ 名次: X.rank, 成员: X.name, 本周活跃: X.award }} />
      <list
        name="members"
        size={[WIDTH, 414]}
        gap={4}
        at={[0, -23]}
        row={<RankRow />}
        render={call(ClubIncomeMember, 'listCall')}
      />
    </ClubPanel>
    <GivePanel />
  </node>
);
