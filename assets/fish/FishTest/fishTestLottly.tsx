/*
 * Lays out the prize wheel: rim, lights and table share one centre, with the draw button on top.
 * The script receives the names of the nodes for the remaining draws and the lights, so those
 * names must change together. The mask comes last and starts inactive; once switched on, it lies
 * over the buttons too.
 */
import { Float } from '@game/assets/fish/room/parts/motion';
import { BACKDROP_SIZE, CloseButton, Icon, Outlined, Text, Title, Well } from '@game/assets/theme';
import { FishTestLottly as Script } from '@game/client/handle/layerScript/FishTest/FishTestLottly';
import { call } from '@game/engine';

const RES = 'fish/FishTest/res/';

/**
 * Called directly by Array.from, not as a tag, so it takes no props. The eight results are
 * identical and unrotated here.
 */
const Sector = () => (
  <node name="sector">
    <Text name="cnt" size={[140, 30]} at={[0, 204]} />
    <layout name="iconlayout" gap={-14} at={[0, 152]}>
      <Icon side={66} active={false} />
      <Icon side={66} active={false} />
    </layout>
  </node>
);

export default (
  <node name="fishTestLottly">
    <Script lottlyTimes="times" bgEff="lights" />
    <blocker spriteFrame={`${RES}rim`} />
    <sprite name="lights" spriteFrame={`${RES}lights`} />
    <sprite name="table" spriteFrame={`${RES}wheel`}>
      {Array.from({ length: 8 }, Sector)}
    </sprite>
    <button name="draw" spriteFrame={`${RES}pointer`} onClick={call(Script, 'clickStartLottly')} />
    <sprite spriteFrame={`${RES}wheelTitle`} at={[-400, 190]} />
    <sprite spriteFrame={`${RES}sage`} at={[-410, -40]}>
      <Float y={-40} />
    </sprite>
    <Well size={[190, 140]} at={[400, -20]}>
      <Outlined text="剩余次数" fontSize={28} at={[0, 36]} />
      <Title name="times" text="0" fontSize={60} at={[0, -22]} />
    </Well>
    <CloseButton at={[330, 240]} onClick={call(Script, 'clickCloseCb')} />
    <blocker name="mask" size={BACKDROP_SIZE} active={false} />
  </node>
);
