/*
 * Builds the assistant screen: a figure on its stage with arrows to its neighbours at the left,
 * and at the right its level, two level descriptions, a fund, hiring and upgrading.
 * `LeagueAssistant` takes the figures and avatars as props, is told the other nodes by name or
 * path, and handles the clicks.
 */
import { look, picturesOf } from '@game/assets/fish/activity/427/parts/look';
import { Band, Night, Sky } from '@game/assets/fish/activity/427/parts/pieces';
import { ROLES, RoleStage } from '@game/assets/fish/activity/427/parts/roles';
import {
  Bar,
  Caption,
  Icon,
  LEFT,
  Outlined,
  pictureFont,
  Rich,
  Row,
  SignButton,
  Text,
  TextButton,
  Title,
} from '@game/assets/theme';
import { LeagueAssistant } from '@game/client/handle/layerScript/league/assistant/LeagueAssistant';
import { HIRE_DAYS } from '@game/common/data/league';
import { call, type Children } from '@game/engine';

/**
 * Draws `}` as 豆, so an amount set as `50}` reads 50豆.
 */
const FUND_FONT = pictureFont({ '}': '豆' });

/**
 * The prop is renamed to `ground` to keep it apart from the imported picture folder, also called
 * `look`. The description hangs from its top edge at 9 and grows down: two lines of 25 end at -41,
 * inside the row's -52, while a third would end at -66 and leave the row.
 */
const LevelRow = ({ look: ground }: { look?: 'chosen' }) => (
  <Row look={ground} size={[520, 104]}>
    <Icon name="avatar" side={84} at={[-206, 0]} />
    <Text name="labTitle" fontSize={24} color="#5a34b8" anchor={LEFT} at={[-152, 28]} />
    <Rich name="desc" fontSize={20} lineHeight={25} align="left" anchor={[0, 1]} size={[400, 0]} at={[-152, 9]} />
  </Row>
);

/**
 * Both deals name their icon `cost`, so the parent's name is what tells them apart, as in
 * `hiring/cost` and `upgrading/cost`. Renaming a deal means changing `costIcons` too.
 */
const Deal = ({ name, y, children }: { name: string; y: number; children: Children }) => (
  <node name={name} at={[0, y]}>
    <Icon name="cost" picture={`${look}/writ`} side={44} at={[6, 0]} />
    {children}
  </node>
);

/**
 * `otherNames` lists `next` before `previous`, so the label by the right arrow comes first. The
 * levels hang from 160: two rows of 104 with a gap of 6 end at -54, above the fund bar's top at
 * -67, and a third wouldn't fit. `fund` and `debut` start hidden. The hire button takes its number
 * of days from `HIRE_DAYS`, so the label follows the shared data.
 */
export default (
  <node name="leagueMatchZhuli">
    <LeagueAssistant
      roles={ROLES}
      avatars={picturesOf('avatar', 3)}
      otherNames={['next', 'previous']}
      costIcons={['hiring/cost', 'upgrading/cost']}
      hireTime="hireBar/label"
      upgradeProgress="upgradeBar/label"
      upgradeButton="upgrade"
      debutButton="debut"
      levelRows="levels"
      fund="fund/amount"
    />
    <Sky
      title="assistantTitle"
      onClose={call(LeagueAssistant, 'onBtnExit')}
      onHelp={call(LeagueAssistant, 'onButtonHelp')}
    >
      <RoleStage at={[-284, 20]} scale={0.92} />
      <SignButton sign="left" at={[-510, 0]} onClick={call(LeagueAssistant, 'onLeftArrowButton')} />
      <Outlined name="previous" at={[-510, -52]} />
      <SignButton sign="right" at={[-62, 0]} onClick={call(LeagueAssistant, 'onRightArrowButton')} />
      <Outlined name="next" at={[-62, -52]} />
      <TextButton
        name="debut"
        tone="gold"
        text="登场"
        at={[-284, -262]}
        active={false}
        onClick={call(LeagueAssistant, 'onDebutButton')}
      />
      <Night size={[556, 524]} at={[272, -38]}>
        <Band size={[532, 84]} at={[0, 210]}>
          <sprite spriteFrame="theme/disc-gold" size={[62, 62]} at={[-220, 2]}>
            <Caption name="level" tone="gold" fontSize={34} at={[0, 3]} />
          </sprite>
          <Title name="roleName" anchor={LEFT} at={[-176, 18]} />
          <Outlined name="roleTip" fontSize={20} anchor={LEFT} at={[-176, -16]} />
        </Band>
        <layout name="levels" type="column" gap={6} anchor={[0.5, 1]} at={[0, 160]}>
          <LevelRow look="chosen" />
          <LevelRow />
        </layout>
        <node name="fund" at={[0, -80]} active={false}>
          <Outlined text="基金" anchor={LEFT} at={[-254, 0]} />
          <Bar name="fundBar" tone="gold" dark size={[446, 26]} at={[32, 0]} />
          <Outlined name="amount" font={FUND_FONT} fontSize={18} at={[32, 0]} />
        </node>
        <Deal name="hiring" y={-138}>
          <Outlined text="雇期" anchor={LEFT} at={[-254, 0]} />
          <Bar name="hireBar" dark text="" size={[166, 26]} at={[-108, 0]} />
          <Outlined name="hireCost" size={[76, 30]} anchor={LEFT} at={[30, 0]} />
          <TextButton
            name="hire"
            text={`雇佣${HIRE_DAYS}天`}
            size={[146, 58]}
            at={[186, 0]}
            onClick={call(LeagueAssistant, 'onHireButton')}
          />
        </Deal>
        <Deal name="upgrading" y={-212}>
          <Outlined text="修为" anchor={LEFT} at={[-254, 0]} />
          <Bar name="upgradeBar" tone="blue" dark text="" size={[166, 26]} at={[-108, 0]} />
          <Rich name="upgradeCost" font="font/display" fontSize={22} anchor={LEFT} at={[30, 0]} />
          <TextButton
            name="upgrade"
            tone="gold"
            size={[146, 58]}
            at={[186, 0]}
            onClick={call(LeagueAssistant, 'onUpgradeButton')}
          >
            <Caption name="btn_z" tone="gold" text="升级" fontSize={28} at={[0, 3]} />
          </TextButton>
        </Deal>
      </Night>
    </Sky>
  </node>
);
