import { type HttpAnswer, type HttpRequest, host } from '../../engine';

type Parameters = Record<string, unknown>;

const TIMEOUT = 5000;
/** The state of a request that is over; failures name it. */
const DONE = 4;

/** JSON over HTTP. Every call gives up after 5 seconds and is never repeated. */
export const Http = {
  /** "?key=value&..." as the backend expects it, not encoded; nothing for an empty record. */
  paramFormat2UrlStr(parameters?: Parameters): string {
    const pairs = Http.paramJoint(parameters);
    return pairs && `?${pairs}`;
  },

  paramJoint(parameters?: Parameters): string {
    if (!parameters || typeof parameters !== 'object') return '';
    return Object.entries(parameters)
      .map(([key, value]) => `${key}=${value}`)
      .join('&');
  },

  async get<T = unknown>(url: string, parameters?: Parameters, authorization?: string): Promise<T> {
    const address = url + Http.paramFormat2UrlStr(parameters);
    host.log('log', `[Http] --> Get: ${url} \n params: ${JSON.stringify(parameters ?? {})}`);
    const { status, text } = await send({ method: 'GET', url: address, headers: headers(authorization) });
    if (!isWell(status)) {
      host.log('log', `[Http] --> fail(readyState：${DONE})  status：${status}`);
      throw failure(status);
    }
    host.log('log', `[Http] --> Respon: ${address}\nres (len: ${text.length}):${text}`);
    return JSON.parse(text);
  },

  /** What is posted may be personal: bodies and their answers stay out of the log. */
  async post<T = unknown>(
    url: string,
    parameters?: Parameters,
    body: object | string = '',
    authorization?: string,
  ): Promise<T> {
    const text = typeof body === 'string' ? body : JSON.stringify(body);
    const address = url + Http.paramFormat2UrlStr(parameters);
    host.log('log', `[Http] --> send:\nurl: ${url} \n body (len: ${text.length})`);
    const answer = await send({ method: 'POST', url: address, headers: headers(authorization), body: text });
    if (!isWell(answer.status)) {
      host.log('log', `[Http] --> post fail(readyState：${DONE}) status：${answer.status}`);
      throw failure(answer.status);
    }
    try {
      const result = JSON.parse(answer.text);
      host.log('log', `[Http] --> post suc!\nurl: ${url}\n res (len: ${answer.text.length})`);
      return result;
    } catch (error) {
      host.log('log', '[Http] --> post fail! The answer is no JSON.');
      throw error;
    }
  },

  async download(url: string, parameters?: Parameters): Promise<Uint8Array> {
    const answer = await send({ method: 'GET', url: url + Http.paramFormat2UrlStr(parameters) });
    if (!isWell(answer.status)) throw failure(answer.status);
    return answer.bytes.slice();
  },
};

const isWell = (status: number) => status >= 200 && status < 300;

const failure = (status: number) => `${DONE}: ${status}`;

const headers = (authorization?: string): Record<string, string> => ({
  'Content-Type': 'application/json',
  ...(authorization && { Authorization: authorization }),
});

/** A time-out or a broken line counts as status 0. */
async function send(request: HttpRequest): Promise<HttpAnswer> {
  try {
    return await host.http({ timeout: TIMEOUT, ...request });
  } catch {
    return { status: 0, text: '', bytes: new Uint8Array() };
  }
}
