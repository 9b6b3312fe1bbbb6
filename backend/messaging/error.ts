/** What the service answers a request that it can't grant. */
export class MessagingError extends Error {
  constructor(
    readonly code: number,
    message: string,
  ) {
    super(message);
  }
}

export const notAllowed = () => new MessagingError(802, "没有权限");
