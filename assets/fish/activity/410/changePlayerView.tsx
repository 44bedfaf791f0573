/*
 * Lays out the panel for training a player: the shown card with its level and progress on the
 * left, the list of cards to choose from on the right, and the commands below the list. The
 * component fills the list through `listCall` and hears the panel's buttons through `clickBtnCb`.
 * The grid of positions and the text for an empty list share the list's place and start inactive.
 */
import { Bar, colors, panelSizes, Row, SignButton, Text, TextButton, type ToneName } from '@game/assets/theme';
import {
  Activity410ChangePlayer,
  ChangeButton,
} from '@game/client/handle/layerScript/Activity/410/Activity410ChangePlayer';
import { FootBallErConfig } from '@game/client/handle/layerScript/Activity/410/Activity410data';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { SmallCard } from './parts/cards';
import { look } from './parts/look';

/**
 * The width fits six cards exactly: 6 × 84 for the cards, 5 × 14 for the gaps and 2 × 8 for the
 * padding make 590. A change of columns, gap or padding needs a new width.
 */
const LIST = { size: [590, 352], at: [136, 48] } as const;
/**
 * Shared by both progress bars, which lie on the same spot and must cover each other exactly.
 */
const BAR = [200, 24] as const;

/**
 * Every button made with this calls the same handler and is told apart by its argument.
 */
const press = (button: string) => call(Activity410ChangePlayer, 'clickBtnCb', button);

interface CommandProps {
  name: string;
  text: string;
  x: number;
  /**
   * May be left out, as the upgrade button does; TextButton then decides on the tone.
   */
  tone?: ToneName;
  button: string;
}

/**
 * A button in the bottom row. The three stand 180 apart and are 150 wide, which leaves gaps of 30,
 * and the middle one lies under the middle of the list at x = 136.
 */
const Command = ({ button, x, ...props }: CommandProps) => (
  <TextButton autoGrey size={[150, 56]} at={[x, -176]} onClick={press(button)} {...props} />
);

/**
 * The pattern for one card in the list. The level sits at -64, below the card's lower edge at -51,
 * so the list needs its 30 of space between rows. "shadow" covers the whole card and stays off
 * until the card is marked.
 */
const choice = (
  <SmallCard name="choice">
    <node name="level" at={[0, -64]}>
      <Text name="lv" fontSize={20} />
    </node>
    <sprite name="shadow" size={[84, 102]} active={false} />
  </SmallCard>
);

/**
 * The paths 'playerInfoNode/lv' and 'playerInfoNode/exp' lead to texts in this tree and must
 * follow any renaming. Each position button takes its node name from the config's icon. The grid
 * is 576 wide, so four buttons of 124 with gaps of 12 fill 532 and a fifth goes to the next row.
 */
export default (
  <node name="changePlayerView">
    <Activity410ChangePlayer lv="playerInfoNode/lv" exp="playerInfoNode/exp" />
    <EventPanel look={look} title="培养球员" size={panelSizes.large} onClose={press(ChangeButton.CLOSE)}>
      <Row size={[256, 440]} at={[-298, 0]}>
        <Text name="showName" fontSize={32} at={[0, 186]} />
        <node at={[0, 78]} scale={1.6}>
          <SmallCard name="showPlayer">
            <SignButton name="close" sign="minus" side={44} at={[46, -44]} />
          </SmallCard>
        </node>
        <node name="playerInfoNode" active={false}>
          <Text name="lv" fontSize={26} at={[0, -32]} />
          <Bar name="progressBar1" tone="gold" size={BAR} at={[0, -66]} />
          <progressBar name="progressBar2" barFrame="theme/fill-go" size={BAR} at={[0, -66]} />
          <Text name="exp" fontSize={22} color={colors.faded} at={[0, -98]} />
        </node>
        <TextButton
          name="positions"
          text="切换位置"
          tone="blue"
          size={[170, 56]}
          at={[0, -170]}
          onClick={press(ChangeButton.POSITIONS)}
        />
      </Row>
      <list
        name="playerList"
        {...LIST}
        columns={6}
        gap={[14, 30]}
        padding={8}
        row={choice}
        render={call(Activity410ChangePlayer, 'listCall')}
      />
      <Text name="nothing" text="暂无可用的球员卡" color={colors.faded} at={LIST.at} active={false} />
      <Command name="choose" text="一键选择" tone="blue" x={-44} button={ChangeButton.CHOOSE} />
      <Command name="upLv" text="升级" x={136} button={ChangeButton.UPGRADE} />
      <Command name="breakThrough" text="突破" tone="purple" x={316} button={ChangeButton.BREAK_THROUGH} />
      <blocker name="posOptions" spriteFrame="theme/row-dark" {...LIST} active={false}>
        <layout name="posList" type="grid" gap={12} size={[576, 0]}>
          {Object.values(FootBallErConfig).map(position => (
            <TextButton name={position?.icon} text={position?.name} tone="gold" size={[124, 60]} />
          ))}
        </layout>
      </blocker>
    </EventPanel>
  </node>
);
