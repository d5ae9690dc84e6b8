/** A refused call as an error that can be thrown. */
export class ApiError extends Error {
  readonly status: number | undefined;

  constructor(message = 'API_ERROR', { status }: { status?: number } = {}) {
    super(message);
    this.status = status;
  }
}
