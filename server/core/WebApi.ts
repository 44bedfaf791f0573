import type { Log } from './environment';
import { Refusal } from './Refusal';

export interface HttpRequest {
  /** A whole address, or its path and query. */
  url: string;
  /** A form, or JSON where a route asks for it. */
  body?: string;
  /** Made on this machine by something other than a foreign page. Only such a request may use the control paths. */
  trusted?: boolean;
}

export interface HttpResponse {
  status: number;
  /** JSON */
  body: string;
}

export interface WebCall {
  /** A field of the form or the query; empty when there is none. */
  field(name: string): string;
  body: string;
}

/** Its result is sent as JSON. */
export type WebHandler = (call: WebCall) => object;

const CONTROL_PATHS = '/control/';

const json = (status: number, value: object): HttpResponse => ({ status, body: JSON.stringify(value) });
const parse = (url: string) => (URL.canParse(url, 'http://host') ? new URL(url, 'http://host') : undefined);

/** The web API's routes, by path. */
export class WebApi {
  private readonly routes = new Map<string, { owner: string; handler: WebHandler }>();

  constructor(private readonly log: Log) {}

  add(path: string, owner: string, handler: WebHandler): void {
    const taken = this.routes.get(path);
    if (taken) throw new Error(`${path} is declared by both "${taken.owner}" and "${owner}"`);
    this.routes.set(path, { owner, handler });
  }

  serves(url: string): boolean {
    return this.routes.has(parse(url)?.pathname ?? '');
  }

  handle({ url, body = '', trusted }: HttpRequest): HttpResponse {
    const address = parse(url);
    const route = address && this.routes.get(address.pathname);
    if (!route) return json(404, { status: 'fail', msg: 'No such path' });
    if (address.pathname.startsWith(CONTROL_PATHS) && !trusted) return json(403, { status: 'fail', msg: 'Forbidden' });

    const form = new URLSearchParams(body);
    try {
      return json(200, route.handler({ body, field: name => form.get(name) ?? address.searchParams.get(name) ?? '' }));
    } catch (error) {
      if (error instanceof Refusal) return json(200, { status: 'fail', msg: error.message });
      this.log.error(`${address.pathname} failed`, error);
      return json(500, { status: 'fail', msg: '服务器开小差了，请稍后再试' });
    }
  }
}
