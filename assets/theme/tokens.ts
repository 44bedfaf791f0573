/** The game's colours and measures. Recipes and prefabs both read them, so this module imports nothing. */

/** A glossy surface: its gradient, the line around it, its foot, and the colour that reads well on it. */
export interface Tone {
  top: string;
  bottom: string;
  rim: string;
  edge: string;
  ink: string;
}

export const tones = {
  go: { top: '#8be95a', bottom: '#2ba644', rim: '#d2f9b8', edge: '#0e5a22', ink: '#ffffff' },
  gold: { top: '#ffe680', bottom: '#f7a01c', rim: '#fff3c0', edge: '#a85a08', ink: '#7a3b00' },
  blue: { top: '#63c6ff', bottom: '#1c6fc8', rim: '#bfe9ff', edge: '#0b3a78', ink: '#ffffff' },
  red: { top: '#ff9a9a', bottom: '#e23a3c', rim: '#ffd0d0', edge: '#8a1214', ink: '#ffffff' },
  purple: { top: '#b79bff', bottom: '#5a34b8', rim: '#ddd0ff', edge: '#2f1770', ink: '#ffffff' },
  teal: { top: '#5fe0c8', bottom: '#14857f', rim: '#bff7ec', edge: '#084a48', ink: '#ffffff' },
  orange: { top: '#ffb46a', bottom: '#d2521b', rim: '#ffdcb8', edge: '#7a2a08', ink: '#ffffff' },
  pink: { top: '#ffb3dc', bottom: '#e0479a', rim: '#ffdcef', edge: '#861a55', ink: '#ffffff' },
  silver: { top: '#ffffff', bottom: '#a3b6cc', rim: '#f2f8ff', edge: '#4a5d78', ink: '#33445c' },
  bronze: { top: '#f6c596', bottom: '#b5672e', rim: '#ffe2c4', edge: '#66320f', ink: '#ffffff' },
  grey: { top: '#cfd6de', bottom: '#8793a1', rim: '#e9edf2', edge: '#4b5563', ink: '#ffffff' },
  frame: { top: '#2f8ad0', bottom: '#12417a', rim: '#7fd6ff', edge: '#082b5e', ink: '#ffffff' },
  navy: { top: '#1d62a6', bottom: '#0d376c', rim: '#4f9fd4', edge: '#04204a', ink: '#cfeeff' },
  paper: { top: '#fffdf4', bottom: '#ffe7b8', rim: '#e8c183', edge: '#c99a55', ink: '#6b3d14' },
} as const satisfies Record<string, Tone>;

export type ToneName = keyof typeof tones;

/** A tab that is not chosen. The chosen one is golden. */
export const tabTone: Tone = { top: '#fff1d2', bottom: '#efd09c', rim: '#fffaf0', edge: '#a8743a', ink: '#8a4f1c' };

export const colors = {
  white: '#ffffff',
  /** The outline of text over pictures. */
  night: '#04204a',
  paper: '#fff5dc',
  line: '#e8c183',
  /** Text on paper: plain, of less weight, good news, bad news. */
  ink: '#6b3d14',
  faded: '#8a5f2b',
  good: '#2b8a3e',
  bad: '#d9342b',
  /** Text on the frame and on the sea: plain, and for value. */
  foam: '#cfeeff',
  gold: '#ffe680',
  rim: '#7fd6ff',
} as const;

export const typeSizes = { tiny: 16, small: 18, body: 22, button: 26, heading: 30, title: 42 } as const;

/** The widest screen that backgrounds must fill. */
export const BACKDROP_SIZE = [1386, 640] as const;
