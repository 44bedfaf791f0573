/*
 * Builds the strip at the screen's foot, where two shelves and their buttons run outwards from the
 * mall's button. The feature buttons get no position here: empty slot nodes mark the places, and
 * LobbyScreen passes the names of both to HallPrefabHandle. The mall comes after the rows, so it
 * covers the inner ends of the shelves. A button that is added needs a slot and an entry in
 * LobbyScreen's list as well.
 */
import { BACKDROP_SIZE, Icon, Outlined, RedDot, Title, tones } from '@game/assets/theme';
import { RoomItemClickScript } from '@game/client/handle/hall/rooms/RoomItemClickScript';
import { HallPrefabButtons } from '@game/client/handle/hall/screen/HallPrefabButtons';
import { HallPrefabFirstRecharge } from '@game/client/handle/hall/screen/HallPrefabFirstRecharge';
import { WeChatIOSHide } from '@game/client/handle/layerScript/channel/weChat/WeChatIOSHide';
import { MALLVIEWNAME } from '@game/client/util/ConstantVals';
import { RedPointScript } from '@game/client/util/redpoint/RedPointScript';
import { call, type Children, type Pair } from '@game/engine';
import { Sway } from '../Sway';
import { click, FeatureButton, pictureOf, ShadeBeyond, Slots } from './buttons';

/**
 * Shrinks the whole dock; the red dots undo it for themselves.
 */
const SCALE = 0.9;
/**
 * What can be seen of a shelf. On the right its sprite is 580 wide around x 250, so it spans -40
 * to 540, and the mask cuts off the 40 beyond the middle.
 */
const BAR_WIDTH = 540;
const DOT: Pair = [32, 40];

/**
 * Slot 0 is nearest to the mall: to the left the slots stand at x -130, -245, -360 and -475. The
 * last one's button, 72 wide, still ends on the 540 of the shelf.
 */
const outwards = (direction: number) => [0, 1, 2, 3].map((slot): Pair => [direction * (130 + 115 * slot), 8]);
export const LEFT_SLOTS = outwards(-1);
export const RIGHT_SLOTS = outwards(1);

const DockButton = (props: Parameters<typeof FeatureButton>[0]) => <FeatureButton side={72} fontSize={24} {...props} />;

/**
 * Drawn at 1 / 0.9 of its size, which cancels the dock's scale, so that a dot is as large here as
 * elsewhere. Its place is still scaled.
 */
const Mark = ({ name }: { name: string }) => (
  <RedDot name={name} at={DOT} scale={1 / SCALE}>
    <RedPointScript />
  </RedDot>
);

/** A bar slides out from under the mall's button, as far as its row is long. */
const Shelf = ({ name, direction }: { name: string; direction: number }) => (
  <mask size={[BAR_WIDTH + 20, 100]} anchor={[direction < 0 ? 1 : 0, 0.5]} at={[0, -14]}>
    <sprite
      name={name}
      spriteFrame="fish/room/res/shelf"
      size={[BAR_WIDTH + 40, 66]}
      at={[direction * (BAR_WIDTH / 2 - 20), 0]}
    />
  </mask>
);

const Tag = ({ name, text, at, children }: { name: string; text: string; at: Pair; children?: Children }) => (
  <sprite name={name} spriteFrame="fish/room/res/tag" at={at}>
    <RedPointScript />
    <Outlined text={text} fontSize={22} outline={tones.orange.edge} at={[0, 1]} />
    {children}
  </sprite>
);

/**
 * Uses `call` directly because `click` passes no argument, and the mall needs the page to open, as
 * text. LobbyScreen refers to "mallSp" and "newYearRD" by name, to change the picture for the new
 * year, so these names must stay.
 */
const Mall = () => (
  <button
    name="mall"
    size={[120, 124]}
    at={[0, 16]}
    onClick={call(HallPrefabButtons, 'onClickMall', `${MALLVIEWNAME.Recommon}`)}
  >
    <sprite spriteFrame="fish/room/res/pearl" scale={1.2} />
    <Icon name="mallSp" picture={pictureOf('mall')} side={80} at={[0, 8]}>
      <Sway />
    </Icon>
    <Title text="商城" fontSize={34} at={[0, -42]} />
    <node name="badges" at={[0, 30]}>
      <WeChatIOSHide />
      <Tag name="firstRechargeFlag" text="首充" at={[46, 14.6]}>
        <HallPrefabFirstRecharge />
      </Tag>
      <Tag name="payDouble" text="双倍" at={[-46, 14.6]} />
      <Tag name="payThree" text="三倍" at={[46, 30]} />
      <Icon name="newYearRD" picture={pictureOf('redPack')} side={44} active={false} />
    </node>
  </button>
);

/** The foot of the screen: the mall between two rows of features. */
export const Dock = () => (
  <node name="bottom" at={[0, -320]}>
    <sprite name="floor" spriteFrame="fish/room/res/floor" size={[BACKDROP_SIZE[0], 120]} anchor={[0.5, 0]} />
    <ShadeBeyond color="#031738" opacity={242} anchor={[0.5, 1]} />
    <node name="dock" at={[0, 50]} scale={SCALE}>
      <node name="rows">
        <Shelf name="leftBar" direction={-1} />
        <Shelf name="rightBar" direction={1} />
        <Slots row="left" places={LEFT_SLOTS} />
        <Slots row="right" places={RIGHT_SLOTS} />
        <DockButton name="bag" text="背包" onClick={click('onClickBackpack')} />
        <DockButton name="task" text="任务" onClick={click('onClickTask')}>
          <Mark name="TASK" />
        </DockButton>
        <DockButton name="sign" text="签到" onClick={click('onClickSignIn')}>
          <Mark name="RD_ROOM_DailyRegister" />
        </DockButton>
        <DockButton name="rank" text="排行" onClick={click('onClickRank')} />
        <DockButton name="activity" text="活动" onClick={click('onClickActivity')}>
          <RedDot name="actRedPoint" at={DOT} scale={1 / SCALE} active={false} />
        </DockButton>
        <DockButton name="gift" text="兑换" onClick={click('onClickGift')} />
        <DockButton name="club" text="俱乐部" onClick={click('onClickClub')}>
          <Mark name="CLUB" />
        </DockButton>
        <DockButton name="smallGame" text="小游戏" onClick={call(RoomItemClickScript, 'onClickBtn', 'smallGame')}>
          <RoomItemClickScript />
        </DockButton>
      </node>
      <Mall />
    </node>
  </node>
);
