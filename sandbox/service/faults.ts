import { setTimeout as wait } from 'node:timers/promises';
import type { ServerResponse } from 'node:http';
import { bare, send } from './router';

/** What goes wrong with the requests whose path and query hold `match`; all requests without one. */
export interface Fault {
  match?: string;
  method?: string;
  /** Milliseconds by which the answer is late. May stand alone or with another fault. */
  delay?: number;
  /** Answers with this status. */
  status?: number;
  /** The body sent with the status; none by default. */
  body?: unknown;
  /** Refused by the load balancer in front of the service, which asks for no known body. */
  refused?: boolean;
  /** The connection breaks before the answer. */
  dropped?: boolean;
  /** Answered as though the tokens had expired. */
  expired?: boolean;
  /** How many requests it concerns; all by default. */
  times?: number;
}

export const createFaults = () => {
  let faults: Fault[] = [];

  return {
    add: (fault: Fault) => faults.push({ ...fault }),
    clear: () => {
      faults = [];
    },
    list: () => faults,

    /** Lets the first fitting fault happen; whether the request has had its answer by that. */
    strike: async (method: string, url: string, response: ServerResponse): Promise<boolean> => {
      const fault = faults.find(
        (one) => (!one.method || one.method === method) && url.includes(one.match ?? ''),
      );
      if (!fault) return false;
      if (fault.times !== undefined && --fault.times <= 0) faults = faults.filter((one) => one !== fault);
      if (fault.delay) await wait(fault.delay);
      if (fault.dropped) {
        response.destroy();
        return true;
      }
      if (fault.refused) response.setHeader('server', 'awselb/2.0');
      const status = fault.status ?? (fault.refused ? 403 : fault.expired ? 401 : undefined);
      if (!status) return false;
      send(response, bare(fault.body ?? {}, status));
      return true;
    },
  };
};
