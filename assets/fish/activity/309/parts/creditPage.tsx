/*
 * Builds the page of level rewards: a head with the level, credit bar and claim buttons, two cards
 * that label the reward rows, and a ladder track beside them. `CreditReward` gets the nodes it
 * works on by name, partly through `LADDER_NODES`, which goes with `LadderTrack`, and its
 * `renderEvent` serves that track. The offer to unlock the richer row is no part of the page's
 * tree; it is handed over as a prefab with three empty prop cells.
 */
import { Bar, Card, Digits, Icon, Outlined, pictureFont, Text, TextButton, tones } from '@game/assets/theme';
import { CreditReward } from '@game/client/handle/layerScript/Activity/309/SubContents/CreditReward';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { props } from '@game/common/props/activity309';
import { call } from '@game/engine';
import { PageHead } from '../../kit/parts/frames';
import { CardOffer, LADDER_NODES, LadderTrack } from '../../kit/parts/ladder';
import { HEAD, PropCell, propIcon } from './pieces';

/**
 * Shared by both cards so they form one column. At 140 wide they reach from -432 to -292, and the
 * track, 714 wide around 76, begins at -281; widening either closes that gap of 11.
 */
const CARD_X = -362;

/**
 * The `credit` digits and the `topLevel` text both sit at the middle of the bar, so they would
 * print over each other if shown together. The `upgrade` button has no text of its own: its price
 * mark is the `currency` icon, which the script also knows by name, next to a plain label.
 */
export const creditPage = (look: string) => (
  <node name="creditReward">
    <CreditReward
      {...LADDER_NODES}
      creditToLevelUpLabel="credit"
      levelLabel="ownLevel"
      levelUpProgress="progressBar"
      maxLevelTipNode="topLevel"
      upgradeLockerNode="locker"
      upgradeButtonNode="upgrade"
      upgradeTipPrefab={
        <CardOffer look={look}>
          <layout name="rewardLayout" gap={14} at={[110, 24]}>
            <PropCell side={96} />
            <PropCell side={96} />
            <PropCell side={96} />
          </layout>
        </CardOffer>
      }
      moneySprite="currency"
      moneySpriteFrame="theme/ticket"
    />
    <PageHead look={look} {...HEAD}>
      <Outlined name="ownLevel" fontSize={30} color="#ffe680" at={[-338, 2]} />
      <Icon picture={propIcon(props.CREDIT)} side={48} at={[-270, 2]} />
      <Bar tone="gold" dark size={[300, 28]} at={[-90, 2]}>
        <Digits name="credit" font={pictureFont({ '-': '/' }, 'white')} fontSize={20} />
        <Outlined name="topLevel" text="已达最高等级" fontSize={20} />
      </Bar>
      <TextButton
        text="获取积分"
        tone="gold"
        size={[150, 46]}
        at={[186, 1]}
        onClick={call(CreditReward, 'onClickGetCredit')}
      />
      <TextButton text="一键领取" size={[150, 46]} at={[344, 1]} onClick={call(CreditReward, 'onClickCollectAll')} />
    </PageHead>
    <Card tone="orange" size={[140, 110]} at={[CARD_X, 46]}>
      <Icon picture={`${look}/look/token`} side={56} at={[0, 16]} />
      <Outlined text="普通奖励" fontSize={24} at={[0, -34]} />
    </Card>
    <Card tone="purple" size={[140, 196]} at={[CARD_X, -110]}>
      <Icon picture={SPECIALSHOPICONPATH.haohuajifen} side={88} at={[0, 44]} />
      <Icon name="locker" picture="theme/lock" side={40} at={[44, 68]} />
      <Outlined text="豪华奖励" fontSize={24} color="#ffe680" at={[0, -14]} />
      <TextButton
        name="upgrade"
        tone="gold"
        size={[122, 50]}
        at={[0, -60]}
        onClick={call(CreditReward, 'onClickUpgrade')}
      >
        <Icon name="currency" picture="theme/coin" side={32} at={[-34, 3]} />
        <Text text="解锁" fontSize={24} color={tones.gold.ink} at={[16, 3]} />
      </TextButton>
    </Card>
    <LadderTrack width={714} at={[76, -36]} render={call(CreditReward, 'renderEvent')} />
  </node>
);
