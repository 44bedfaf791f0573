/*
 * Starts Firefox on a screen in memory and drives one page of it over a WebSocket. `open` does the
 * whole start in order: profile, program, address, socket, session and page. After that each
 * command goes through `send`, which gives it an id and waits, while `receive` hands each reply to
 * the command with that id and gathers the page's errors.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { existsSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { WebSocket } from 'ws';

/** Without a screen, Firefox draws no WebGL. The first program gives it one in memory. */
const PROGRAMS = ['/usr/bin/xvfb-run', '/usr/bin/firefox-esr'];
export const hasFirefox = PROGRAMS.every(program => existsSync(program));

/**
 * Replies and events share this shape. A reply has an `id`, with either `result` or `error` and
 * `message`; an event has `method` and `params`.
 */
interface Reply {
  id?: number;
  method?: string;
  error?: string;
  message?: string;
  result?: Record<string, unknown>;
  params?: { level: string; text: string };
}

/** Debian's Firefox with one page, driven by its own protocol (WebDriver BiDi): Playwright knows only builds of its own. */
export class Firefox {
  /** What the page has logged as an error, uncaught exceptions included. */
  readonly errors: string[] = [];
  private readonly waiting = new Map<number, (reply: Reply) => void>();
  private context = '';

  private constructor(
    private readonly program: ChildProcess,
    private readonly socket: WebSocket,
  ) {
    socket.on('message', data => this.receive(JSON.parse(String(data))));
  }

  static async open(url: string): Promise<Firefox> {
    // A new folder for each run, so no state is carried over from an earlier one. It is removed
    // once the program has exited.
    const profile = mkdtempSync(join(tmpdir(), 'firefox-'));
    writeFileSync(join(profile, 'user.js'), 'user_pref("webgl.force-enabled", true);');
    const [screen, firefox] = PROGRAMS;
    // Port 0 lets the system pick a free one, so the address must be read from what Firefox
    // prints. `detached` makes the process group that `close` ends as a whole.
    const program = spawn(screen, ['-a', firefox, '--profile', profile, '--remote-debugging-port', '0'], {
      env: { ...process.env, HOME: profile },
      detached: true,
    });
    program.once('exit', () => rmSync(profile, { recursive: true, force: true }));
    const address = await new Promise<string>(resolve => {
      // The text comes in pieces and most hold no address. Only the first call of `resolve`
      // counts, so later matches do no harm.
      program.stderr.on('data', text => /ws:\S+/.exec(String(text))?.forEach(resolve));
    });
    const socket = new WebSocket(`${address}/session`);
    await new Promise(resolve => socket.once('open', resolve));
    const page = new Firefox(program, socket);
    await page.start(url);
    return page;
  }

  private async start(url: string): Promise<void> {
    await this.send('session.new', { capabilities: {} });
    // Subscribed before the page is opened, so that errors while it loads are caught as well.
    await this.send('session.subscribe', { events: ['log.entryAdded'] });
    const { contexts } = await this.send('browsingContext.getTree', {});
    this.context = (contexts as { context: string }[])[0].context;
    const viewport = { width: 1136, height: 640 };
    await this.send('browsingContext.setViewport', { context: this.context, viewport });
    await this.send('browsingContext.navigate', { context: this.context, url, wait: 'complete' });
  }

  /** The value of an expression in the page, a promise's included. */
  async evaluate<Value>(expression: string): Promise<Value> {
    const target = { context: this.context };
    // The value travels as JSON text, so it must be something that JSON can hold. `undefined`
    // gives no text and comes back as null.
    const { result } = await this.send('script.evaluate', {
      expression: `(async () => JSON.stringify(await ${expression}))()`,
      target,
      awaitPromise: true,
    });
    return JSON.parse((result as { value: string }).value ?? 'null');
  }

  async tapAt(x: number, y: number): Promise<void> {
    const at = { type: 'pointerMove', x: Math.round(x), y: Math.round(y) };
    const touch = [
      at,
      { type: 'pointerDown', button: 0 },
      { type: 'pause', duration: 50 },
      { type: 'pointerUp', button: 0 },
    ];
    const actions = [{ type: 'pointer', id: 'mouse', actions: touch }];
    await this.send('input.performActions', { context: this.context, actions });
  }

  close(): void {
    this.socket.close();
    // The screen and Firefox are a group of their own.
    process.kill(-this.program.pid!);
  }

  private send(method: string, params: object): Promise<Record<string, unknown>> {
    // Entries are never taken out of `waiting`, so its size grows with each command and the ids 1,
    // 2, 3 don't repeat. Deleting answered ones would hand out an id twice.
    const id = this.waiting.size + 1;
    this.socket.send(JSON.stringify({ id, method, params }));
    return new Promise((resolve, reject) =>
      this.waiting.set(id, ({ error, message, result }) =>
        error ? reject(new Error(`${method}: ${message}`)) : resolve(result!),
      ),
    );
  }

  private receive({ id, method, params, ...reply }: Reply): void {
    // Ids begin at 1, so this test passes over events only, which have none.
    if (id) this.waiting.get(id)?.(reply);
    if (method === 'log.entryAdded' && params?.level === 'error') this.errors.push(params.text);
  }
}
