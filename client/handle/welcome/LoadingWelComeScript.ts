/*
 * Shows a loading ratio on the bar and, where the scene has a label, as a rounded percentage:
 * 0.456 reads 46%.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, bindOptional, Label, ProgressBar } from '@game/engine';

/** The progress bar of the welcome and loading scenes. */
export class LoadingWelComeScript extends ResourceKeepComponent {
  p_progress = bind(ProgressBar);
  p_label = bindOptional(Label);

  setProgress(ratio: number): void {
    // A load can report after the scene has gone.
    if (!this.isValid) return;
    this.p_progress.progress = ratio;
    if (this.p_label) this.p_label.string = `${Math.round(ratio * 100)}%`;
  }
}
