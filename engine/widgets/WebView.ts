import { Component } from '../core/Component';
import { overlay } from './overlay';
import { watch } from './watch';

/** Shows a web page over its node, in front of all that the game draws. */
export class WebView extends Component {
  /** Only web addresses are shown. */
  declare url: string;
  /** A page can't be caught navigating, so it posts addresses of this scheme as messages: see "webCall". */
  scheme = '';

  private frame: HTMLIFrameElement | null = null;

  static {
    watch(this, { url: '' }, view => view.load());
  }

  override onEnable(): void {
    this.frame = overlay.add('iframe');
    if (!this.frame) return;
    this.frame.sandbox.add('allow-scripts', 'allow-forms', 'allow-same-origin', 'allow-popups');
    this.frame.addEventListener('load', () => this.node.emit('webLoaded'));
    addEventListener('message', this.hear);
    this.load();
  }

  override update(): void {
    if (!this.frame) return;
    overlay.place(this.frame, this.node);
    this.frame.style.opacity = `${this.node.opacity / 255}`;
  }

  override onDisable(): void {
    if (!this.frame) return;
    removeEventListener('message', this.hear);
    this.frame.remove();
    this.frame = null;
  }

  private load(): void {
    if (this.frame) this.frame.src = /^https?:\/\/|^\.?\//i.test(this.url) ? this.url : 'about:blank';
  }

  private readonly hear = ({ source, data }: MessageEvent) => {
    const isCall = this.scheme !== '' && typeof data === 'string' && data.startsWith(`${this.scheme}:`);
    if (isCall && source === this.frame?.contentWindow) this.node.emit('webCall', data);
  };
}
