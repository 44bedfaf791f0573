/*
 * Puts a prop announcement on the shared guide stage and reports the player's choice to
 * ModuleGuideLayerScript.
 */
import { TextButton } from '@game/assets/theme';
import { ModuleGuideLayerScript } from '@game/client/handle/NewPlayerGuide/ModuleGuideLayerScript';
import { call } from '@game/engine';
import { PropShow, Stage, STAGE_NODES } from './parts/pieces';

/**
 * One method handles the three buttons and tells them apart by this word, so the words must match
 * what it expects.
 */
const choose = (choice: string) => call(ModuleGuideLayerScript, 'onClickGo', choice);

/**
 * The go and sure buttons lie on the same spot, so only one of them can usefully be visible at a
 * time.
 */
export default (
  <node name="moduleGuide">
    <ModuleGuideLayerScript {...STAGE_NODES} />
    <Stage>
      <PropShow name="propGuideNode" onClose={choose('close')}>
        <TextButton name="goBtn" text="去使用" at={[0, -150]} onClick={choose('go')} />
        <TextButton name="sureBtn" text="知道了" tone="gold" at={[0, -150]} onClick={choose('sure')} />
      </PropShow>
    </Stage>
  </node>
);
