/*
 * Assembles the club's main window, where three side tabs switch between the welfare, info and
 * upgrade pages. Four scripts sit on the root node: one for the window, which handles tabs and
 * closing, and one for each page. The pages' nodes come from the parts folder, so most names
 * listed here belong to nodes declared there and must be changed in both places. Because the
 * scripts share one root, the looked-up names have to be distinct across the three pages or be
 * given as a path.
 */
import { Figure } from '@game/assets/fish/activity/kit/parts/frames';
import { grown, RedDot, Tab } from '@game/assets/theme';
import { ClubInfoLayerScript } from '@game/client/handle/layerScript/club/home/ClubInfoLayerScript';
import { ClubInfoPage } from '@game/client/handle/layerScript/club/home/ClubInfoPage';
import { ClubUpgradePage } from '@game/client/handle/layerScript/club/home/ClubUpgradePage';
import { ClubWelfarePage } from '@game/client/handle/layerScript/club/home/ClubWelfarePage';
import { call } from '@game/engine';
import { InfoPage, MemberRow } from './parts/InfoPage';
import { Harbour, look, RES } from './parts/pieces';
import { UpgradePage, UpgradePanels, UpgradeRow } from './parts/UpgradePage';
import { WelfarePage, WelfareRow } from './parts/WelfarePage';

/**
 * Size and position of the sheet that holds the pages. The frame uses the same position and a size
 * grown from this one, so the two stay concentric when the sheet is moved or resized.
 */
const PAPER = { size: [908, 484], at: [-61, -37] } as const;

/**
 * Tab with its two pictures, position and red dot preset; later props override the presets. The
 * chosen picture is the disabled one, so the current tab is shown by disabling it, which also
 * keeps it from being tapped again. The dot starts hidden and gets its own name, because the
 * window script addresses the three dots separately.
 */
const SideTab = ({ dot, y, ...props }: Parameters<typeof Tab>[0] & { dot: string; y: number }) => (
  <Tab spriteFrame={`${RES}tab`} disabledSprite={`${RES}tabChosen`} size={[144, 68]} at={[486, y]} {...props}>
    <RedDot name={dot} at={[60, 26]} active={false} />
  </Tab>
);

/**
 * The welfare, info and upgrades props are ".", the node itself, since the page scripts stand on
 * the same node as the window script; moving one to its page would break that reference. Repeated
 * child names are given as paths, for example from/level, to/level and top/level. Tabs step down
 * by 78 from 170 to 92 and 14, leaving 10 between tabs 68 high. UpgradePanels stands outside and
 * after Harbour, so its panels lie over the whole window and not just the sheet.
 */
export default (
  <node name="clubInfo">
    <ClubInfoLayerScript
      welfareBtn="welfareTab"
      infoBtn="infoTab"
      levelUpBtn="upgradeTab"
      welfareNode="welfare"
      infoNode="info"
      levelUpNode="upgrades"
      levelUpRP="upgradeDot"
      earnRP="infoDot"
      applyListRP="requestsDot"
      welfareRP="welfareDot"
      welfare="."
      info="."
      upgrades="."
    />
    <ClubWelfarePage
      itemLay="offers"
      itemPre={<WelfareRow />}
      leftTipsNode="leftTip"
      leftTipsTitle="leftTip/title"
      leftTipsContent="leftTip/words"
      rightTipsNode="rightTip"
      rightTipsTitle="rightTip/title"
      rightTipsContent="rightTip/words"
    />
    <ClubInfoPage
      page="info"
      badgeSp="badge"
      clubNameLab="clubName"
      clubLevelLab="record/band/level"
      clubIDLab="id"
      clubMasterLab="master"
      clubActiveLab="activity"
      clubScoreLab="funds"
      clubTipsLab="noticeText"
      clubTipsEdit="noticeEdit"
      editBtn="edit"
      memberScroll="table"
      memberItemLay="rows"
      memberItemPre={<MemberRow />}
      managerBtn="manage"
      applyBtn="requests"
      quitBtn="quit"
      activeTipNode="activityTip"
      p_inComeBtn="income"
    />
    <ClubUpgradePage
      upgradeLay="projects"
      upgradePre={<UpgradeRow />}
      levelSp1="from"
      levelSp2="to"
      levelSpMid="top"
      levelLab1="from/level"
      levelLab2="to/level"
      levelMidLab="top/level"
      levelArrowSp="arrow"
      levelActiveLab="activityNeed/value"
      levelScoreLab="fundsNeed/value"
      levelPlayerCntLab="membersNeed/value"
      levelDescNode="levelDesc"
      levelDescLab="levelDesc/words"
      upgradeTipNode="upgraded"
      upgradeRichTxt="upgraded/notice/panel/body/words"
      levelConBtn="call"
      levelConSp="noCall"
      contributionTipNode="callPanel"
    />
    <Harbour onClose={call(ClubInfoLayerScript, 'onClickClose')}>
      <sprite name="frame" spriteFrame={`${look}/look/frame`} size={grown(PAPER.size, 34)} at={PAPER.at} />
      <Figure look={look} scale={0.58} at={[486, -172]} />
      <SideTab
        name="welfareTab"
        text="福利"
        dot="welfareDot"
        y={170}
        onClick={call(ClubInfoLayerScript, 'onClickWelfare')}
      />
      <SideTab name="infoTab" text="信息" dot="infoDot" y={92} onClick={call(ClubInfoLayerScript, 'onClickInfo')} />
      <SideTab
        name="upgradeTab"
        text="升级"
        dot="upgradeDot"
        y={14}
        onClick={call(ClubInfoLayerScript, 'onClickLevelUp')}
      />
      <sprite name="paper" spriteFrame={`${look}/look/paper`} {...PAPER}>
        <WelfarePage />
        <InfoPage />
        <UpgradePage />
      </sprite>
    </Harbour>
    <UpgradePanels />
  </node>
);
