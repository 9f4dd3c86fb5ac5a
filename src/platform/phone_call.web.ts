/*
 * Hands the number to the browser as a tel address, percent-encoded, without asking for a
 * permission.
 */
import { openUrl } from './open_url';

export const placeCall = (number: string): Promise<void> => openUrl(`tel:${encodeURIComponent(number)}`);
