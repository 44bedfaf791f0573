/*
 * Lays out the dialog that tempts a player to stay in the room: two cards of perks, a box with a
 * further lure, and the buttons to leave or stay. Each click goes to `ExitGameRoom`, and the
 * argument tells it which button was pressed. The counters carry dashes as their first text.
 */
import {
  Card,
  colors,
  Digits,
  Icon,
  Outlined,
  Panel,
  panelSizes,
  Rays,
  Row,
  Text,
  TextButton,
} from '@game/assets/theme';
import type { ToneName } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { ExitButton, ExitGameRoom, ONLINE_REWARD } from '@game/client/handle/Game/btn/exit/ExitGameRoom';
import { call, type Children } from '@game/engine';

/**
 * The panel's close and the stay button share this call, so closing the dialog counts as staying.
 */
const STAY = call(ExitGameRoom, 'clickBtnCb', ExitButton.stay);
/**
 * The online perk's button has this size too, so the whole card takes the click, and the box
 * beside the cards borrows its height. With cards 168 wide and 178 apart the gap is 10; a wider
 * card needs new positions.
 */
const PERK_SIZE = [168, 236] as const;
const PERK_Y = 6;

interface PerkProps {
  title: string;
  picture: string;
  tone: ToneName;
  children: Children;
}

/**
 * The children hang in the pill, so their positions count from its centre and not from the card's.
 */
const Perk = ({ title, picture, tone, children }: PerkProps) => (
  <Card tone={tone} size={PERK_SIZE}>
    <Rays size={[160, 160]} at={[0, 10]} opacity={150} color={colors.white} />
    <Outlined text={title} fontSize={26} at={[0, 88]} />
    <Icon picture={picture} side={96} at={[0, 10]} />
    <sprite name="pill" spriteFrame="theme/pill" size={[132, 38]} at={[0, -82]}>
      {children}
    </sprite>
  </Card>
);

/**
 * `qiHangAward` and `normalAward` fill the same box. The first starts inactive, so the big fish
 * shows at the start; with both active they would overlap.
 */
export default (
  <node name="ExitLayer">
    <ExitGameRoom />
    <Panel title="离开房间" size={panelSizes.medium} onClose={STAY} />
    <Text text="还有这么多鱼你舍得退出房间吗？" fontSize={26} at={[0, 158]} />
    <button
      name="onlineAward"
      size={PERK_SIZE}
      at={[-256, PERK_Y]}
      onClick={call(ExitGameRoom, 'getOnLineAwardOrJJJ', ONLINE_REWARD)}
    >
      <Perk title="在线奖励" picture="fish/game/exit/online" tone="purple">
        <Digits name="onlineTime" tone="gold" text="--:--" fontSize={24} />
      </Perk>
    </button>
    <node name="reliefAward" at={[-78, PERK_Y]}>
      <Perk title="今日救济金" picture="fish/game/exit/relief" tone="teal">
        <Digits name="relief" text="-/-" fontSize={24} />
      </Perk>
    </node>
    <Row look="chosen" size={[324, PERK_SIZE[1]]} at={[178, PERK_Y]}>
      <node name="qiHangAward" active={false}>
        <AwardRow name="topLy" count={3} side={80} at={[0, 22]} />
        <AwardRow name="bottomLy" count={3} side={80} at={[0, -66]} />
        <Text text="明日登录即可领取" fontSize={24} color={colors.bad} at={[0, 90]} />
      </node>
      <node name="normalAward">
        <Icon picture="fish/game/exit/bigFish" side={190} at={[0, 24]} />
        <Text text="大鱼就要来了，再玩一会吧" at={[0, -84]} />
      </node>
    </Row>
    <TextButton
      name="leave"
      text="离开房间"
      tone="blue"
      at={[-115, -172]}
      onClick={call(ExitGameRoom, 'clickBtnCb', ExitButton.leave)}
    />
    <TextButton name="stay" text="继续捕鱼" at={[115, -172]} onClick={STAY} />
  </node>
);
