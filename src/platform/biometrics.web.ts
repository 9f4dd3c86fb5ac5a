import type { FingerPrompt } from './biometrics';
import { buildSetting } from './build_config';

/** What the finger does next. The local server's switch says so; any other server has no such path. */
type Finger = 'recognised' | 'declined' | 'failing' | 'none';

const askSwitch = async (): Promise<Finger> => {
  const reply = await fetch(`${buildSetting('API_URL').replace(/\/+$/, '')}/sandbox/finger`);
  return reply.ok ? ((await reply.json()) as { finger: Finger }).finger : 'none';
};

export const isBiometricReady = async (): Promise<boolean> => (await askSwitch()) !== 'none';

export const promptForFinger = async (_texts: FingerPrompt): Promise<boolean> => {
  const finger = await askSwitch();
  if (finger === 'recognised' || finger === 'declined') return finger === 'recognised';
  throw new Error('The fingerprint prompt could not be shown');
};

export const openFingerEnrolment = async (): Promise<void> => {};
