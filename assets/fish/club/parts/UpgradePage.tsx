/*
 * Builds the page where club projects are upgraded, with a list on the left and the conditions for
 * the next level on the right. UpgradeRow is the template for the list, and its taps go to
 * ClubUpgradeItemScript; the page's buttons and both dialogs call ClubUpgradePage. The dialogs are
 * a separate component, so that they can be placed above the page.
 */
import { colors, Icon, LEFT, Paragraph, RIGHT, Text, TextButton, Title } from '@game/assets/theme';
import { ClubUpgradeItemScript } from '@game/client/handle/layerScript/club/home/ClubUpgradeItemScript';
import { ClubUpgradePage } from '@game/client/handle/layerScript/club/home/ClubUpgradePage';
import { call } from '@game/engine';
import { Answer, Band, Board, Chosen, Notice, Overlay, RES } from './pieces';

/**
 * Also passed to Chosen, which enlarges it by 10 to make the selection frame stand out around the
 * row.
 */
const ROW = [480, 88] as const;

/**
 * The whole row is a button for selecting, and a smaller button on it starts the upgrade. That
 * button and the lock share the place at x 168, so they are meant to take turns.
 */
export const UpgradeRow = () => (
  <button
    name="upgradeRow"
    spriteFrame="theme/row"
    size={ROW}
    dips={false}
    onClick={call(ClubUpgradeItemScript, 'onClickItem')}
  >
    <ClubUpgradeItemScript
      iconSp="icon"
      selectSp="chosen"
      nameLab="name"
      descLab="desc"
      upgradeBtn="upgrade"
      lockSp="lock"
    />
    <Chosen size={ROW} />
    <Icon side={78} at={[-192, 0]} />
    <Text name="name" fontSize={26} anchor={LEFT} at={[-142, 16]} />
    <Text name="desc" font="font/body" fontSize={20} anchor={LEFT} size={[240, 26]} at={[-142, -18]} />
    <Icon name="lock" picture="theme/lock" at={[168, 0]} />
    <TextButton
      name="upgrade"
      text="升级"
      size={[116, 52]}
      at={[168, 0]}
      onClick={call(ClubUpgradeItemScript, 'onClickUpgrade')}
    />
  </button>
);

/**
 * Each badge holds a title called "level", so the name is unique just within its badge. They start
 * hidden.
 */
const LevelBadge = ({ name, x }: { name: string; x: number }) => (
  <Icon name={name} side={136} at={[x, 16]} active={false}>
    <Title name="level" fontSize={26} at={[0, -76]} />
  </Icon>
);

/**
 * The node's name is built from the prop: "funds" gives "fundsNeed". The number is always called
 * "value", so it has to be looked up through that parent.
 */
const Need = ({ name, text, icon, y }: { name: string; text: string; icon: string; y: number }) => (
  <node name={`${name}Need`} at={[0, y]}>
    <Icon picture={icon} side={30} at={[-168, 0]} />
    <Text text={text} anchor={LEFT} at={[-144, 0]} />
    <Text name="value" anchor={RIGHT} size={[220, 30]} at={[184, 0]} />
  </node>
);

/**
 * Common to the live and the disabled button, which keeps them on the same spot.
 */
const CALL = { text: '发起捐款', size: [200, 54], at: [0, -204] } as const;

/**
 * "from" and "to" stand at -108 and 108 around the arrow, while "top" takes the middle and would
 * overlap the arrow. The project list is anchored at its top edge, y 232, and grows downwards.
 * levelDesc covers the hint at the same place once it is shown.
 */
export const UpgradePage = () => (
  <node name="upgrades" active={false}>
    <layout name="projects" type="column" gap={6} anchor={[0.5, 1]} at={[-204, 232]} />
    <node name="condition" at={[246, 0]}>
      <Band size={[396, 184]} at={[0, 140]}>
        <LevelBadge name="from" x={-108} />
        <sprite name="arrow" spriteFrame={`${RES}arrow`} at={[0, 10]} active={false} />
        <LevelBadge name="to" x={108} />
        <LevelBadge name="top" x={0} />
      </Band>
      <Need name="activity" text="活跃度" icon={`${RES}activity`} y={24} />
      <Need name="funds" text="资金" icon="theme/coin" y={-12} />
      <Need name="members" text="成员" icon={`${RES}members`} y={-48} />
      <Text text="点击左侧项目，查看升级效果" color={colors.faded} fontSize={20} at={[0, -120]} />
      <Board name="levelDesc" size={[396, 100]} at={[0, -120]} active={false}>
        <Paragraph name="words" fontSize={20} lineHeight={26} color={colors.white} align="left" size={[364, 84]} />
      </Board>
      <TextButton name="call" tone="gold" {...CALL} onClick={call(ClubUpgradePage, 'onClickLevelCon')} />
      <TextButton name="noCall" {...CALL} interactable={false} />
    </node>
  </node>
);

/**
 * Both overlays start hidden. The first notice gets no text, so its "words" are empty until
 * filled. Cancelling the call and closing the success notice share hidePanels.
 */
export const UpgradePanels = () => (
  <>
    <Overlay name="upgraded">
      <Notice title="升级成功">
        <Answer onClick={call(ClubUpgradePage, 'hidePanels')} />
      </Notice>
    </Overlay>
    <Overlay name="callPanel">
      <Notice title="发起捐款" text="向全体成员发出捐款号召，<br/>为俱乐部筹集资金？">
        <Answer name="cancel" text="取消" tone="blue" x={-110} onClick={call(ClubUpgradePage, 'hidePanels')} />
        <Answer x={110} onClick={call(ClubUpgradePage, 'onClickLevelConSure')} />
      </Notice>
    </Overlay>
  </>
);
