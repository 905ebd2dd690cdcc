type Details = { errorCode?: string; subMessage?: string; error?: string };

/** What the service doesn't do, and why. Its `body` is answered, in which `statusCode` repeats the status. */
export class Refusal extends Error {
  readonly body: object;
  constructor(
    readonly status: 400 | 401 | 403 | 404 | 409 | 413 | 501 | 503,
    message: string | object,
    details: Details = {},
  ) {
    super(typeof message === "string" ? message : JSON.stringify(message));
    this.body = { statusCode: status, message, ...details };
  }
}

/** Also the answer of those lists that tell "nothing there" with a 404. */
export const notFound = (message = "찾을 수 없습니다") => new Refusal(404, message, { error: "Not Found" });
