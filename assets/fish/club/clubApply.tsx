/*
 * Greets a player who has no club yet: a row of perks on top, and below it two cards, one to
 * create a club and one to join. All buttons call one script, which also gets the rule line and
 * the parts of a tip that lies over the page. The tip has three buttons, so that it can ask for a
 * simple confirmation or offer a recharge.
 */
import { Figure } from '@game/assets/fish/activity/kit/parts/frames';
import { buttonSizes, Icon, Rays, Row, Text, TextButton } from '@game/assets/theme';
import { ClubApplyLayerScript } from '@game/client/handle/layerScript/club/entry/ClubApplyLayerScript';
import { OPENS_AT } from '@game/common/data/clubs';
import { call, type NodeProps } from '@game/engine';
import { Answer, Harbour, look, Notice, Overlay } from './parts/pieces';

/**
 * The union limits the names to four methods of the script, so a misspelt one is a type error.
 */
const on = (method: 'onClickCreateClub' | 'onClickJoinInClub' | 'onClickRecharge' | 'onClickTipSure') =>
  call(ClubApplyLayerScript, method);

/** By their pictures, each with the level that the club needs for it. */
const PERKS = {
  img_mrqd: ['每日签到', OPENS_AT.CLUB],
  img_fh: ['每周红利', OPENS_AT.CLUB],
  img_gxdsc: ['专属商城', OPENS_AT.MALL],
  img_zsyc: ['专属渔场', OPENS_AT.FISHERY],
  img_boss: ['圣兽之战', OPENS_AT.BOSSES],
} as const;

/**
 * The frame that both cards share: rays, a picture and room below for the hint and the button that
 * come in as children.
 */
const Road = ({ name, picture, children }: NodeProps & { picture: string }) => (
  <Row name={name} size={[340, 296]}>
    <Rays size={[230, 230]} at={[0, 56]} />
    <Icon picture={picture} side={170} at={[0, 58]} />
    {children}
  </Row>
);

/**
 * Both cards take their hint from these values, so the lines stay level. The "create" card leaves
 * its text out, since the script gets that label as its rule line.
 */
const HINT = { font: 'font/body', fontSize: 20, size: [316, 30], at: [0, -46] } as const;
/**
 * Keeps the two main buttons equal in size and height on the cards; only text, tone and handler
 * differ.
 */
const GO = { size: buttonSizes.large, fontSize: 30, at: [0, -102] } as const;

/**
 * The paper is 34 smaller than the frame on each side, and both are shifted left to make room for
 * the figure. The five perks stand at x = -276, -138, 0, 138 and 276, and a level line appears
 * only for those that need more than the club's opening level. The two cards take 340 + 16 + 340 =
 * 696 of the paper's 740. In the tip, "midSure" and "leftSure" call the same method: the first is
 * for a lone answer, the second makes room for "recharge".
 */
export default (
  <node name="clubApply">
    <ClubApplyLayerScript
      ruleTipLab="rule"
      createClubNode="create"
      tipNode="tip"
      tipLab="words"
      midSureBtn="midSure"
      leftSureBtn="leftSure"
      rightRechargeBtn="recharge"
    />
    <Harbour onClose={call(ClubApplyLayerScript, 'onClickClose')}>
      <sprite name="frame" spriteFrame={`${look}/look/frame`} size={[808, 552]} at={[-110, -37]} />
      <sprite name="paper" spriteFrame={`${look}/look/paper`} size={[740, 484]} at={[-110, -37]}>
        {Object.entries(PERKS).map(([picture, [text, level]], index) => (
          <Icon picture={`fish/club/tc_club_jlbfl/${picture}`} side={96} at={[(index - 2) * 138, 188]}>
            <Text text={text} at={[0, -62]} />
            {level > OPENS_AT.CLUB && (
              <Text text={`俱乐部${level}级开启`} font="font/body" fontSize={16} at={[0, -86]} />
            )}
          </Icon>
        ))}
        <layout name="roads" type="row" gap={16} at={[0, -76]}>
          <Road name="create" picture="fish/club/tc_club_level/hz_5">
            <Text name="rule" {...HINT} />
            <TextButton text="创建俱乐部" tone="gold" {...GO} onClick={on('onClickCreateClub')} />
          </Road>
          <Road name="join" picture="fish/club/tc_club_level/hz_3">
            <Text text="找到伙伴，一起出海" {...HINT} />
            <TextButton text="加入俱乐部" {...GO} onClick={on('onClickJoinInClub')} />
          </Road>
        </layout>
      </sprite>
      <Figure look={look} at={[420, -104]} />
    </Harbour>
    <Overlay name="tip">
      <Notice>
        <Answer name="midSure" onClick={on('onClickTipSure')} />
        <Answer name="leftSure" tone="blue" x={-110} onClick={on('onClickTipSure')} />
        <Answer name="recharge" text="充值" tone="gold" x={110} onClick={on('onClickRecharge')} />
      </Notice>
    </Overlay>
  </node>
);
