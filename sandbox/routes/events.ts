import { Refusal } from '../service/router';
import type { Routes } from '../service/router';

const kept = 2000;

/** Takes analytics events, which come one a request as the form field "e". */
export const events: Routes = {
  'POST events/': ({ world, body }) => {
    // The stores' demo account marks its form as JSON.
    const text = typeof body === 'string' ? new URLSearchParams(body).get('e') : null;
    try {
      world.events.push(...(JSON.parse(text ?? '') as unknown[]));
    } catch {
      throw new Refusal(400, 'The event is unreadable.');
    }
    world.events.splice(0, world.events.length - kept);
    return 'success';
  },
};
