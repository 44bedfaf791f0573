import { parseJson } from '@game/common/parseJson';
import type { Player } from '../accounts/Player';
import { Refusal } from './Refusal';
import { WebFile } from './WebFile';
import type { World } from './World';

export interface HttpRequest {
  /** A whole address, or its path and query. */
  url: string;
  /** A form, or JSON where a route asks for it. */
  body?: string;
  /** Whether a tool on this machine made it, and the server takes orders. It may then use the control paths. */
  trusted?: boolean;
  /** The address of the machine that made the request. */
  address?: string;
  /** Whether a page of another site may have made it. */
  isForeign?: boolean;
}

export interface HttpResponse {
  status: number;
  type: string;
  body: WebFile['body'];
}

export interface WebCall {
  /** A field of the form or the query, or an empty text. */
  field(name: string): string;
  /** These fields of a JSON body, as far as it has them. Any other body is refused. */
  json<T extends object>(types: FieldTypes<T>): Partial<T>;
  /** The player whose `sign` the request carries. Every route that spends or shows something private must ask this. */
  signer(): Player;
  /** The player with that id, for requests that clients don't sign: they must come from the machine of his socket. */
  sender(userId: string): Player;
}

export type FieldTypes<T> = Record<
  keyof T,
  StringConstructor | NumberConstructor | ObjectConstructor | ArrayConstructor
>;

/** Answers a request. The result is sent as JSON, unless it is a `WebFile`. */
export type WebHandler = (call: WebCall) => object;

const CONTROL_PATHS = '/control/';

/**
 * The player isn't online, perhaps because his line has just broken. This refusal's status tells a view to ask again
 * soon. A POST isn't repeated and gets a message instead, or an order without an answer would count as taken.
 */
class NotOnline extends Refusal {}

const json = (status: number, value: object): HttpResponse => ({
  status,
  type: 'application/json; charset=utf-8',
  body: JSON.stringify(value),
});
const parse = (url: string) => (URL.canParse(url, 'http://host') ? new URL(url, 'http://host') : undefined);

function readFields<T extends object>(text: string, types: FieldTypes<T>): Partial<T> {
  const content = parseJson<T>(text);
  if (content?.constructor !== Object) throw new Refusal('The body must be a JSON object');
  for (const name of Object.keys(types) as (keyof T & string)[])
    if (name in content && Object(content[name]).constructor !== types[name])
      throw new Refusal(`"${name}" must be of the type ${types[name].name}`);
  return content;
}

/** The web API's routes, by path. */
export class WebApi {
  private readonly routes = new Map<string, { owner: string; handler: WebHandler }>();

  constructor(private readonly world: World) {}

  add(path: string, owner: string, handler: WebHandler): void {
    const taken = this.routes.get(path);
    if (taken) throw new Error(`${path} is declared by both "${taken.owner}" and "${owner}"`);
    this.routes.set(path, { owner, handler });
  }

  serves(url: string): boolean {
    return this.routes.has(parse(url)?.pathname ?? '');
  }

  handle(request: HttpRequest): HttpResponse {
    const address = parse(request.url);
    const route = address && this.routes.get(address.pathname);
    if (!route) return json(404, { status: 'fail', msg: 'No such path' });
    const isOrder = address.pathname.startsWith(CONTROL_PATHS);
    if (isOrder && !request.trusted) return json(403, { status: 'fail', msg: 'Forbidden' });

    try {
      const result = route.handler(this.callOf(request, address.searchParams));
      return result instanceof WebFile ? { status: 200, type: result.type, body: result.body } : json(200, result);
    } catch (error) {
      if (error instanceof Refusal) {
        // The game recognises a refusal by its text, but tools need the status.
        const usual = isOrder ? 400 : 200;
        return json(error instanceof NotOnline && !request.body ? 401 : usual, { status: 'fail', msg: error.message });
      }
      this.world.log.error(`${address.pathname} failed`, error);
      return json(500, { status: 'fail', msg: '服务器开小差了，请稍后再试' });
    }
  }

  private callOf({ body = '', address = '', isForeign }: HttpRequest, query: URLSearchParams): WebCall {
    const form = new URLSearchParams(body);
    const field = (name: string) => form.get(name) ?? query.get(name) ?? '';
    const online = (test: (player: Player) => boolean) => {
      const player = this.world.accounts.online.find(test);
      if (!player) throw new NotOnline('请先登录后再试');
      return player;
    };
    return {
      field,
      json: types => readFields(body, types),
      signer: () => online(({ session }) => session?.sign === field('sign')),
      sender: userId => online(({ id, session }) => !isForeign && `${id}` === userId && session?.address === address),
    };
  }
}
