/*
 * Lays out the form for founding a club: a name field with an error line, a fixed introduction and
 * a confirm button. The confirm tap goes to the script, which is handed the error text by name to
 * report a refused name.
 */
import { buttonSizes, colors, Icon, LEFT, Paragraph, Row, Text, TextButton, TextField } from '@game/assets/theme';
import { ClubCreateLayerScript } from '@game/client/handle/layerScript/club/entry/ClubCreateLayerScript';
import { CLUB_INTRODUCTION, CLUB_NAME_LENGTH } from '@game/common/data/clubs';
import { call } from '@game/engine';
import { ClubPanel } from './parts/pieces';

/**
 * The length limit comes from CLUB_NAME_LENGTH.most, but the placeholder spells out its numbers as
 * plain text, so changing the constant means editing the placeholder too. The error text starts
 * out empty and lies just under the field, whose lower edge is at 122 - 28 = 94. The introduction
 * is a Paragraph, not a field, so the founder can read it here but not change it.
 */
export default (
  <node name="clubCreate">
    <ClubCreateLayerScript errorTip="error" />
    <ClubPanel title="创建俱乐部" size={[680, 440]}>
      <Icon picture="fish/club/tc_club_level/hz_1" side={190} at={[-212, 56]} />
      <Text text="名称" anchor={LEFT} at={[-112, 122]} />
      <TextField
        name="nameEdit"
        placeholder="2至8个字"
        maxLength={CLUB_NAME_LENGTH.most}
        size={[340, 56]}
        at={[122, 122]}
      />
      <Text name="error" font="font/body" fontSize={20} color={colors.bad} anchor={LEFT} at={[-44, 76]} />
      <Text text="简介" anchor={LEFT} at={[-112, 30]} />
      <Row size={[340, 112]} at={[122, -4]}>
        <Paragraph text={CLUB_INTRODUCTION} align="left" size={[308, 92]} />
      </Row>
      <Text text="会长不能退出或转让俱乐部" color={colors.bad} fontSize={20} at={[0, -80]} />
      <TextButton
        text="确认创建"
        size={buttonSizes.large}
        at={[0, -138]}
        onClick={call(ClubCreateLayerScript, 'onClickCreateClub')}
      />
    </ClubPanel>
  </node>
);
