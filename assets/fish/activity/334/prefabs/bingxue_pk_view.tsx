/*
 * Builds the challenge dialog, with two players facing each other, a line saying who is involved,
 * the prize, and a pair of answer buttons. One component serves both the player who challenges and
 * the one who is challenged; it receives both answer groups by name, and their buttons share the
 * same two handlers.
 */
import { Glow, Icon, Rich, Text, TextButton } from '@game/assets/theme';
import { BingXueDaZuoZhanPk } from '@game/client/handle/layerScript/Activity/334/BingXueDaZuoZhanPk';
import { call } from '@game/engine';
import { EventPanel } from '../../kit/parts/frames';
import { look } from '../parts/look';

/**
 * The side is appended to the node names, so side L yields headL and nameL. These are the names
 * handed to p_pkHeadL and p_pkNameL, so another letter would break the link.
 */
const Rival = ({ side, x }: { side: string; x: number }) => (
  <node at={[x, 96]}>
    <Glow color="#9ad8ff" size={[220, 220]} />
    <Icon name={`head${side}`} side={112} />
    <Text name={`name${side}`} font="font/body" size={[200, 32]} at={[0, -78]} />
  </node>
);

/**
 * Both groups use the same position and the same button names, so only one of them may be visible
 * at a time; otherwise their buttons would overlap.
 */
const Answers = ({ name, no, yes }: { name: string; no: string; yes: string }) => (
  <node name={name} at={[0, -146]}>
    <TextButton
      name="cancel"
      tone="blue"
      text={no}
      at={[-120, 0]}
      onClick={call(BingXueDaZuoZhanPk, 'onClickCancel')}
    />
    <TextButton name="start" text={yes} at={[120, 0]} onClick={call(BingXueDaZuoZhanPk, 'onClickStart')} />
  </node>
);

export default (
  <node name="bingxuePk">
    <BingXueDaZuoZhanPk
      p_pkHeadL="headL"
      p_pkHeadR="headR"
      p_pkNameL="nameL"
      p_pkNameR="nameR"
      p_pkNameRich="who"
      p_pkAwardRich="prize"
      p_challengerNode="challenger"
      p_challengedNode="challenged"
    />
    <EventPanel look={look} title="雪人培养挑战" size={[660, 470]}>
      <Rival side="L" x={-170} />
      <sprite spriteFrame={`${look}/versus`} at={[0, 90]} />
      <Rival side="R" x={170} />
      <sprite spriteFrame={`${look}/look/band`} size={[580, 52]} at={[0, -34]}>
        <Rich name="who" color="#ffffff" fontSize={24} at={[0, 2]} />
      </sprite>
      <Rich name="prize" fontSize={24} at={[0, -86]} />
      <Answers name="challenger" no="取消" yes="开始挑战" />
      <Answers name="challenged" no="拒绝" yes="接受挑战" />
    </EventPanel>
  </node>
);
