/*
 * Builds the user centre with two pages behind tabs: profile details, and a choice of heads and
 * borders. The details page reports to `UserCenter`, which sits on the root, while the heads page
 * carries a script of its own. Both pages contain a portrait with the same inner names, so the
 * root script reaches its portrait by full path. The shelves of the heads page share one tile and
 * are filled through that page's script.
 */
import {
  AgreementLink,
  Entries,
  Entry,
  EntryButton,
  LevelEntry,
  PhoneEntry,
  Portrait,
  RealNameEntry,
  Value,
} from '@game/assets/fish/userCenter/parts/profile';
import {
  Card,
  CheckBox,
  Icon,
  LEFT,
  Outlined,
  Padlock,
  Panel,
  Text,
  TextButton,
  Title,
  colors,
  firstTabOf,
  panelSizes,
} from '@game/assets/theme';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { HeadTile } from '@game/client/handle/layerScript/userCenter/HeadTile';
import { UserCenter } from '@game/client/handle/layerScript/userCenter/UserCenter';
import { UserCenterData } from '@game/client/handle/layerScript/userCenter/UserCenterData';
import { UserCenterHead } from '@game/client/handle/layerScript/userCenter/UserCenterHead';
import { call } from '@game/engine';

/**
 * Shared by both pages, so the card and its portrait stay put when the tab changes.
 */
const CARD_X = -176;
/**
 * The middle of the part right of the card. Its 490-wide contents start at -65, clear of the
 * card's edge at -76.
 */
const PAGE_X = 180;

/**
 * One cell of a shelf. Order matters: the button comes first and lies under the picture, while the
 * chosen frame, tick and strip lie above it. The padlock's place counts from the strip, so [-34,
 * 68] ends up at [-34, 36] in the tile, its upper left. The strip starts with the "locked"
 * lettering.
 */
const Tile = () => (
  <node size={[104, 104]}>
    <HeadTile title="tiao1/title" />
    <button name="btn" spriteFrame="theme/cell" size={[98, 98]} dips={false} />
    <Icon name="sp" side={82} />
    <sprite name="select" spriteFrame="theme/chosen" size={[108, 108]} />
    <sprite name="headUseFalg" spriteFrame="theme/tick" at={[32, -30]} />
    <sprite name="tiao1" spriteFrame="theme/pill" size={[92, 28]} at={[0, -32]}>
      <sprite name="title" spriteFrame="fish/personal_data/res/title_locked" />
      <Padlock on={98} at={[-34, 68]} />
    </sprite>
  </node>
);

/**
 * Each line holds the list's name, its heading and the method of `UserCenterHead` that fills it.
 * The name must match the one given to that script, and the order sets the height on the page.
 */
const SHELVES = [
  ['vipList', 'VIP头像', 'onHeadVipList'],
  ['normalList', '普通头像', 'onHeadNormalList'],
  ['borderList', '头像框', 'onHeadBorderList'],
] as const;

/**
 * Six entries of 66 with gaps of 4 take 416 units, from 196 down to -220, so they end just above
 * the card's lower edge at -243. A seventh would run past it. The two gender boxes call the same
 * method and, being in one group, exclude each other.
 */
const InfoPage = () => (
  <node name="info">
    <Card size={[200, 450]} at={[CARD_X, -18]}>
      <Portrait scale={1.25} at={[0, 110]} />
      <Title name="rank" size={[170, 40]} at={[0, 0]} />
      <TextButton name="save" text="保存" size={[150, 58]} at={[0, -100]} onClick={call(UserCenter, 'onSave')} />
      <AgreementLink at={[0, -180]} onClick={call(UserCenter, 'onClickXieYi')} />
    </Card>
    <Entries at={[PAGE_X, 196]}>
      <Entry heading="昵称">
        <Value name="nickname" />
        <EntryButton name="rename" text="修改" onClick={call(UserCenter, 'onEditNickName')} />
      </Entry>
      <Entry heading="ID">
        <Value name="gameId" />
        <EntryButton name="copy" text="复制" onClick={call(UserCenter, 'onCpoyGameId')} />
      </Entry>
      <Entry heading="性别">
        <toggleGroup>
          <CheckBox name="man" text="男" round at={[-130, 0]} onToggle={call(UserCenter, 'onToggleClick')} />
          <CheckBox name="woman" text="女" round at={[0, 0]} onToggle={call(UserCenter, 'onToggleClick')} />
        </toggleGroup>
      </Entry>
      <LevelEntry onRule={call(UserCenter, 'onRule')} />
      <PhoneEntry onBind={call(UserCenter, 'onBingDingPhone')} onLook={call(UserCenter, 'onClickLookBtn')} />
      <RealNameEntry onVerify={call(UserCenter, 'onAuthCard')} />
    </Entries>
  </node>
);

/**
 * Starts hidden, as the details are the first tab. Its script sits on this page's node and uses
 * the short names `photo` and `border` for the portrait here. The two "in use" labels share one
 * place and both start hidden. Shelves lie at 120, -30 and -180; the note about missing borders is
 * at -180 too, in the middle of the third shelf.
 */
const HeadPage = () => (
  <node name="heads" active={false}>
    <UserCenterHead
      p_vipList="vipList"
      p_normalList="normalList"
      p_headBorderList="borderList"
      p_saveBtn="saveHead"
      p_headSp="photo"
      p_headBorderSp="border"
      p_headInUse="inUse"
      p_headUnUse="notInUse"
      p_headBorderTips="noBorders"
    />
    <Card size={[200, 450]} at={[CARD_X, -18]}>
      <Portrait scale={1.25} at={[0, 110]} />
      <Title name="inUse" text="使用中" active={false} />
      <Outlined name="notInUse" text="未使用" fontSize={30} active={false} />
      <TextButton
        name="saveHead"
        text="保存"
        size={[150, 58]}
        at={[0, -100]}
        onClick={call(UserCenterHead, 'onSave')}
      />
    </Card>
    {SHELVES.map(([name, heading, render], index) => [
      <Text text={heading} anchor={LEFT} at={[PAGE_X - 240, 192 - index * 150]} />,
      <list
        name={name}
        direction="horizontal"
        size={[490, 112]}
        at={[PAGE_X, 120 - index * 150]}
        gap={2}
        padding={4}
        row={<Tile />}
        render={call(UserCenterHead, render)}
      />,
    ])}
    <Text name="noBorders" text="还没有头像框" color={colors.faded} at={[PAGE_X, -180]} active={false} />
  </node>
);

/**
 * `p_nodeAry` lists the pages in the same order as the tab texts, so a new tab needs its page at
 * the same position. The paths to photo and border begin at `info` because the plain names also
 * occur in `heads`; putting another node between card and portrait would break them. The unnamed
 * node shifts both pages together by 6.
 */
export default (
  <node name="userCenter">
    <UserCenterData nameLabel="nickname" p_gameId="gameId" />
    <UserCenter
      p_tagList="tagList"
      p_nodeAry={['info', 'heads']}
      p_nickName="nickname"
      p_toggleContainer={['man', 'woman']}
      p_level="level"
      p_progressLv="progressBar"
      p_progressLb="progressBar/label"
      p_chenghao="rank"
      p_phone="phone"
      p_bangdingTips="awardText"
      p_currentHeadSp="info/card/portrait/photo"
      border="info/card/portrait/border"
      p_bingDingPhoneBtn="bind"
      lookBtn="look"
      p_bingDingPhoneNode="phoneEntry"
      p_saveBtn="save"
      p_editNickNameBtn="rename"
      p_authCardNode="realNameEntry"
      p_authCardBtn="verify"
      p_authCardYrzBtn="verified"
    />
    <Panel title="个人中心" tabs onClose={call(UserCenter, 'onClose')} />
    <TabList texts={['资料', '头像']} at={firstTabOf(panelSizes.large)} />
    <node at={[6, 0]}>
      <InfoPage />
      <HeadPage />
    </node>
  </node>
);
