/*
 * Turns what is typed into a debug panel into a drawing or a change of session data. A fish number
 * selects a path, whose points are taken unflipped and flipped and traced in red and blue on one
 * Graphics. A guide step goes straight into the shared session, where the room's guide code reads
 * it.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, Component, EditBox, Graphics, type Point } from '@game/engine';
import { FishPath } from '../fish/path/FishPath';
import { Path } from '../fish/path/Path';

/** The developers' panel: it draws a path of the table as both chairs see it, and jumps to a step of the guide. */
export class TestScript extends Component {
  fishNumber = bind(EditBox);
  guideEditBox = bind(EditBox);

  addFishClick(): void {
    const path = FishPath.getPath(parseInt(this.fishNumber.string, 10));
    if (!path) return;
    const pen = this.node.get('test', Graphics);
    pen.fillOpacity = 0.1;
    pen.clear();
    trace(pen, pointsOf(path, false), '#ff0000');
    trace(pen, pointsOf(path, true), '#0000ff');
  }

  onClickGuideSureBtn(): void {
    const step = parseInt(this.guideEditBox.string, 10);
    // Text that doesn't begin with a number leaves the step unchanged, but the panel closes either
    // way.
    if (!Number.isNaN(step)) GameUtil.globalDataInfo.nNewPlayerGuideTypeID = step;
    PopLayerManger.closeView(ViewConstantVals.GUIDETESTNODE);
  }
}

function pointsOf(path: Path, isFlipped: boolean): readonly Point[] {
  if (path.pathType === Path.BEISAIER) return path.getMovePointsForIsFix(isFlipped).map(({ point }) => point);
  // Other paths are drawn from their first two line points, as a single segment.
  return path.getLinePointsForIsFix(isFlipped).slice(0, 2);
}

function trace(pen: Graphics, [start, ...rest]: readonly Point[], color: string): void {
  pen.strokeColor = pen.fillColor = color;
  pen.moveTo(start.x, start.y);
  for (const { x, y } of rest) pen.lineTo(x, y);
  pen.stroke().fill();
}
