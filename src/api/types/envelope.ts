/** The body of every reply of the interface and platform contexts. */
export interface ReplyEnvelope<Reply = unknown> {
  /** "SCS" when the request succeeded. */
  statusCode: string;
  /** "Success" when the request succeeded. */
  statusMessage?: string;
  reply?: Reply;
  errorDetails?: ServerErrorDetails;
}

export interface ServerErrorDetails {
  /** "SHOW" when the back end wants its message shown to the user. */
  errorType?: string;
  message?: string;
}

/** What a sent request resolves with; the headers are named in lower case. */
export interface TransportReply<Body = unknown> {
  status: number;
  headers: Record<string, string>;
  data: Body;
}

/** What a refused or unconnected request fails with, and what its state section then holds. */
export interface ApiErrorObject {
  /** The HTTP status; 0 when the network failed. */
  statusCode: number;
  /** "Network Error", "awselb" for a refusal by the load balancer, else a sentence about the status. */
  message: string;
  data: unknown;
  requestId?: string;
  requestType?: string;
}

export interface Base64ImageResult<Id = string> {
  /** The caller's own key, returned unchanged. */
  id: Id;
  /** A data URL. */
  image: string;
}
