/** An alert: what the user reads, and what the events and screens keep of the failure behind it. */
export interface ErrorDetails {
  title: string;
  message: string;
  /** Whether the failure is meant to be shown. */
  errorType: boolean | '';
  actualMessage: '';
  requestId?: string;
  /** The HTTP status, 0 when the network failed; a text in records that no failed request made. */
  statusCode?: number | string;
  requestType?: string;
  /** The back-end method as the screen named it. */
  apiMethod?: string;
}
