/*
 * The certificate shown when a match ends, serving both a winning and a losing result. The parts
 * for a placed player, with the rank, cup and tips, are grouped under one node so that they can be
 * switched together. The other labels stay outside it and are handed to MatchCerView one by one.
 */
import { colors, LEFT, Outlined, Rays, RIGHT, Text, TextButton } from '@game/assets/theme';
import { WordedAwardRow } from '@game/assets/widgets/parts/awards';
import { MatchCerView } from '@game/client/handle/layerScript/match/MatchCerView';
import { call } from '@game/engine';

/**
 * Must match the certificate folder in art.ts.
 */
const ART = 'fish/match/res/certificate';

/**
 * The title starts as the winning one, and the script holds the losing picture to swap in. "final"
 * shares its place with the rank, and "tryAgain" lies between the award caption and the award, so
 * those sets are not meant to show together. The words around the rank leave 116 for its digits.
 * The sheet ends at y -191, just above the buttons, whose tops are at -210.
 */
export default (
  <node name="matchGameEndCerView">
    <MatchCerView
      p_nickName="nick"
      p_title="match"
      p_award="award"
      p_rank="rank"
      p_tips="tips"
      p_finalLabel="final"
      p_zaijiezaili="tryAgain"
      p_jianglizi="awardCaption"
      p_dfd="seal"
      p_share="share"
      p_back="back"
      p_titleSprite="title"
      p_titleSpriteFrame={`${ART}/lost`}
      p_sucessNode="success"
    />
    <blocker name="sheet" spriteFrame={`${ART}/sheet`} size={[740, 470]} at={[0, 44]} />
    <sprite name="title" spriteFrame={`${ART}/won`} at={[0, 200]} />
    <Text name="nick" fontSize={30} anchor={LEFT} at={[-310, 130]} />
    <Text name="match" fontSize={30} color={colors.bad} anchor={RIGHT} at={[310, 130]} />
    <Text name="final" fontSize={30} color={colors.faded} at={[0, 50]} />
    <node name="success">
      <Rays size={[250, 250]} blend="normal" opacity={150} at={[0, 56]} />
      <sprite spriteFrame={`${ART}/cup`} at={[-250, 30]} />
      <Text text="荣获第" fontSize={36} anchor={RIGHT} at={[-58, 50]} />
      <Outlined name="rank" fontSize={92} color={colors.bad} outline={colors.gold} at={[0, 56]} />
      <Text text="名" fontSize={36} anchor={LEFT} at={[58, 50]} />
      <Text name="tips" color={colors.faded} at={[0, -126]} />
    </node>
    <Text name="awardCaption" text="奖励" color={colors.faded} at={[0, -18]} />
    <Text name="award" fontSize={28} color={colors.bad} size={[410, 40]} at={[0, -66]} />
    <WordedAwardRow words="award" side={64} dark={false} at={[0, -66]} />
    <Text name="tryAgain" text="再接再厉！" fontSize={34} at={[0, -50]} />
    <button name="seal" spriteFrame={`${ART}/seal`} at={[270, -84]} autoGrey silent dips={false} />
    <layout type="row" gap={40} at={[0, -244]}>
      <TextButton name="share" tone="gold" text="分享" size={[220, 68]} onClick={call(MatchCerView, 'share')} />
      <TextButton name="back" text="返回大厅" size={[220, 68]} onClick={call(MatchCerView, 'backRoomClick')} />
    </layout>
  </node>
);
