/*
 * Lays out the treasure page: the player's level and credit along the top, the ordinary and luxury
 * reward cards on the left, and the ladder of rewards beside them. `ShanHaiTreasure` on the root
 * receives the ladder's node names from the shared kit together with the names of this page's own
 * nodes. The buttons call back into it for getting credit, collecting everything, upgrading and
 * showing the rules.
 */
import {
  Bar,
  buttonSizes,
  Card,
  Digits,
  Icon,
  Outlined,
  pictureFont,
  Text,
  TextButton,
  tones,
} from '@game/assets/theme';
import { ShanHaiTreasure } from '@game/client/handle/layerScript/ShanHaiChuMo/SubContents/treasure/ShanHaiTreasure';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { props } from '@game/common/props/demonHunt';
import { call } from '@game/engine';
import { CardOffer, LADDER_NODES, LadderTrack } from '../../kit/parts/ladder';
import { look } from './look';
import { Board, Golden, propIcon, RuleButton, Slots } from './pieces';

/**
 * The luxury card's picture comes from a shared constant and not from `propIcon`, so it is passed
 * to the icon as it stands.
 */
const CARD = SPECIALSHOPICONPATH.haohuajifen;

/**
 * The "credit" font draws "-" as "/", so a text of "30-100" appears as 30/100. "credit" and
 * "topLevel" both sit in the middle of the bar and would overlap if shown together.
 * `upgradeTipPrefab` is a template handed to the script and not part of the page; its
 * "rewardLayout" offers three slots. The "currency" icon starts as a coin, while the script is
 * given the ticket picture for that same node.
 */
export const treasurePage = (
  <node name="treasure">
    <ShanHaiTreasure
      {...LADDER_NODES}
      creditToLevelUpLabel="credit"
      levelLabel="ownLevel"
      levelUpProgress="progressBar"
      maxLevelTipNode="topLevel"
      upgradeLockerNode="locker"
      upgradeButtonNode="upgrade"
      upgradeTipPrefab={
        <CardOffer look={look}>
          <Slots name="rewardLayout" count={3} side={96} gap={14} at={[110, 24]} />
        </CardOffer>
      }
      buyBtnSprite="currency"
      buyBtnSpriteFrame="theme/ticket"
    />
    <Board title="山海宝藏" size={[1084, 464]}>
      <Golden name="ownLevel" fontSize={30} at={[-320, 205]} />
      <Bar tone="gold" dark size={[340, 26]} at={[-70, 205]}>
        <Digits name="credit" font={pictureFont({ '-': '/' }, 'white')} fontSize={20} />
        <Outlined name="topLevel" text="已达最高等级" fontSize={20} />
      </Bar>
      <Icon picture={propIcon(props.CREDIT)} side={52} at={[-246, 205]} />
      <TextButton
        text="获取积分"
        tone="gold"
        size={[150, 44]}
        at={[270, 204]}
        onClick={call(ShanHaiTreasure, 'onClickGetCredit')}
      />
      <TextButton
        text="一键领取"
        size={[150, 44]}
        at={[434, 204]}
        onClick={call(ShanHaiTreasure, 'onClickCollectAll')}
      />
      <Card tone="blue" size={[164, 140]} at={[-436, 82]}>
        <Icon picture={`${look}/look/token`} side={72} at={[0, 22]} />
        <Outlined text="普通奖励" fontSize={24} at={[0, -36]} />
      </Card>
      <Card tone="purple" size={[164, 204]} at={[-436, -94]}>
        <Icon picture={CARD} side={104} at={[0, 44]} />
        <Icon name="locker" picture="theme/lock" side={42} at={[50, 68]} />
        <Golden text="豪华奖励" fontSize={24} at={[0, -16]} />
        <TextButton
          name="upgrade"
          tone="gold"
          size={buttonSizes.small}
          at={[0, -62]}
          onClick={call(ShanHaiTreasure, 'onClickUpgrade')}
        >
          <Icon name="currency" picture="theme/coin" side={32} at={[-34, 3]} />
          <Text text="解锁" fontSize={24} color={tones.gold.ink} at={[16, 3]} />
        </TextButton>
      </Card>
      <LadderTrack width={864} at={[86, -22]} />
    </Board>
    <RuleButton onClick={call(ShanHaiTreasure, 'onClickRule')} />
  </node>
);
