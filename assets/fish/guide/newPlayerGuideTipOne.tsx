/*
 * Shows a mermaid beside a speech bubble that greets the player and offers to skip the guide or
 * set out. Both buttons call onClickBtn, which gets the choice as a string.
 */
import { Mermaid, RES } from '@game/assets/fish/newPlayerGuide/parts/pieces';
import { buttonSizes, Text, TextButton, Title } from '@game/assets/theme';
import { NewPlayerGuideStepOne } from '@game/client/handle/NewPlayerGuide/NewPlayerGuideStepOne';
import { call } from '@game/engine';

/**
 * The two choices, 'jump' and 'goOn', match the node names given to the script.
 */
const choose = (choice: string) => call(NewPlayerGuideStepOne, 'onClickBtn', choice);

export default (
  <node name="newPlayerGuideTipOne">
    <NewPlayerGuideStepOne jumpBtn1="jump" goOnBtn="goOn" tipsLab="words" />
    <sprite spriteFrame={`${RES}bubble`} size={[600, 320]} at={[-130, 0]}>
      <Title text="欢迎来到深海" fontSize={52} at={[0, 160]} />
      <Text name="words" text="让我带你捕到第一条鱼吧！" fontSize={28} lineHeight={42} at={[0, 36]} />
      <TextButton name="jump" text="跳过引导" tone="blue" at={[-140, -96]} onClick={choose('jump')} />
      <TextButton name="goOn" text="出发捕鱼" size={buttonSizes.large} at={[110, -96]} onClick={choose('goOn')} />
    </sprite>
    <Mermaid at={[320, 0]} scale={1.2} />
  </node>
);
