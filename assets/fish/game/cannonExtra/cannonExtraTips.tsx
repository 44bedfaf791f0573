/*
 * Asks the player whether to enter the boss fight, with a countdown beside the two buttons.
 * CannonExtraTip is given the names of the question and seconds nodes, so these must be renamed in
 * both places. Every way of answering goes through the same clickBtnCb handler and differs only in
 * the option it carries.
 */
import { Digits, Panel, Text, TextButton, colors } from '@game/assets/theme';
import { CannonExtraTip } from '@game/client/handle/Game/cannonExtra/CannonExtraTip';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { Effect } from '@game/client/util/sound/Effect';
import { CannonBossOption } from '@game/common/proto';
import { Animation, call, type Clip } from '@game/engine';
import { Figure } from './parts/bosses';

/**
 * The option travels as a string. Closing the panel sends DECLINE, just as the decline button
 * does.
 */
const answer = (option: number) => call(CannonExtraTip, 'clickBtnCb', String(option));

/**
 * Moves nothing: the clip exists for its one event, which asks for the boss alert sound 0.1 s
 * after loading.
 */
const ALARM: Clip = { name: 'alarm', seconds: 0.2, events: [[0.1, 'playEffect', Effect.BOSSTIPS]] };

export default (
  <node name="cannonExtraTips" at={[0, 20]}>
    <CannonExtraTip countDownTime="seconds" tipStr="question" />
    <ClipSound />
    <Animation clips={[ALARM]} playOnLoad />
    <Panel title="发现首领" size={[640, 330]} onClose={answer(CannonBossOption.DECLINE)} />
    <Figure bossId={1} at={[-186, -20]} scale={0.56} />
    <Text name="question" fontSize={36} at={[112, 56]} />
    <Digits name="seconds" tone="red" fontSize={34} at={[34, 0]} />
    <Text text="秒后自动进入" color={colors.faded} at={[126, 0]} />
    <TextButton
      name="decline"
      tone="blue"
      text="放弃"
      size={[140, 60]}
      at={[20, -86]}
      onClick={answer(CannonBossOption.DECLINE)}
    />
    <TextButton
      name="enter"
      text="立即挑战"
      size={[180, 60]}
      at={[194, -86]}
      onClick={answer(CannonBossOption.ENTER)}
    />
  </node>
);
