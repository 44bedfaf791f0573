import type { Newbie2PropGuide } from '@game/common/proto';
import type { Component } from '@game/engine';

// What the hall and the room ask of the guides' layers. They find each script by its name.

export const GUIDE_FOLDER = '/fish/newPlayerGuide/';

export interface NewPlayerGuideLayerScript extends Component {
  guideTypeID: number;
  tipStr?: string;
  onDealGuideType(): void;
}

export interface ModuleGuideLayerScript extends Component {
  onDealGuide(guideID: number, tip?: string, propGuide?: Newbie2PropGuide): void;
}

export interface GuideUseJBPGetProp extends Component {
  _guideID: number;
  _guideDesc?: string;
  onShowGuideLayer(): void;
}
