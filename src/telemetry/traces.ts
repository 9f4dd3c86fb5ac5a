import { EVENT_TYPES } from '../foundation/event_names';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
} from '../foundation/session_store';
import { Storage } from '../foundation/storage';
import { startPlatformTrace, type PlatformTrace } from '../platform/traces';
import { EventService } from './event_service';
import { TraceNames } from './trace_names';

interface TraceEntry {
  trace: PlatformTrace;
  startDate: number;
  /** Elapsed milliseconds, once stopped and kept. */
  stopTime?: number;
}

const LOGIN = TraceNames.PRELOGIN_WORKFLOW.LOGIN_WORKFLOW_TIME;

/** What the user spends on these screens is taken off the login time. */
const ONBOARDING_SCREENS: readonly string[] = [
  TraceNames.ONBOARDING_WORKFLOW.CONTEXT_DEPARTMENT_SCREEN_TIME,
  TraceNames.ONBOARDING_WORKFLOW.ONBOARDING_SCREEN_TIME,
  TraceNames.ONBOARDING_WORKFLOW.EULA_SCREEN_TIME,
];

/** Timing must never disturb what it times: a trace that fails is lost. */
const quietly = async (step: () => Promise<void>): Promise<void> => {
  try {
    await step();
  } catch {
    // Nothing depends on a trace.
  }
};

const sendDuration = (name: string, milliseconds: number) =>
  EventService.getInstance().triggerAmplitude(
    EVENT_TYPES.FIREBASE_EVENT,
    name,
    '',
    undefined,
    String(milliseconds),
  );

const setRequiredAttributes = async (trace: PlatformTrace) => {
  const sessionId = getValuesFromCommonDataStore(KEYS.SESSION_ID);
  const deviceId = await Storage.getData('deviceID');
  const attributes = {
    ContextID: getValuesFromCommonDataStore(KEYS.PRACTICE_ID),
    AmplitudeSessionID: sessionId,
    DeviceID: deviceId,
  };
  for (const [name, value] of Object.entries(attributes)) if (value) trace.putAttribute(name, String(value));
};

const begin = async (name: string): Promise<TraceEntry> => {
  const trace = await startPlatformTrace(name);
  void quietly(() => setRequiredAttributes(trace));
  return { trace, startDate: Date.now() };
};

/** Times screens and requests by name; a finished trace also goes out as an analytics event. */
export class PerformanceManager {
  private static instance: PerformanceManager | undefined;

  static getInstance(): PerformanceManager {
    return (this.instance ??= new PerformanceManager());
  }

  private readonly running = new Map<string, TraceEntry>();
  /** Sign-in steps are timed while nobody is signed in; the home screen sends them all. */
  private readonly preLogin = new Map<string, TraceEntry>();

  startTrace(name: string): Promise<void> {
    // An earlier sign-in, given up half-way, leaves the times of its screens behind.
    if (name === LOGIN) this.forgetOnboarding();
    return quietly(async () => void this.running.set(name, await begin(name)));
  }

  private forgetOnboarding(): void {
    ONBOARDING_SCREENS.forEach((screen) => this.running.delete(screen));
  }

  /** Does nothing for a trace that isn't running, or that the platform hasn't started yet. */
  stopTrace(name: string): Promise<void> {
    return quietly(async () => {
      const entry = this.running.get(name);
      if (!entry) return;
      const elapsed = Date.now() - entry.startDate;
      if (ONBOARDING_SCREENS.includes(name)) {
        entry.stopTime = elapsed;
        return;
      }
      // Forgotten before the platform is waited for, so that a second stop sends nothing.
      this.running.delete(name);
      sendDuration(name, name === LOGIN ? this.calculateLoginTime(elapsed) : elapsed);
      if (name === LOGIN) this.forgetOnboarding();
      await entry.trace.stop();
    });
  }

  /** An onboarding screen that is still open counts nothing. */
  private calculateLoginTime(total: number): number {
    return ONBOARDING_SCREENS.reduce((rest, name) => rest - (this.running.get(name)?.stopTime ?? 0), total);
  }

  startPreLoginTrace(name: string): Promise<void> {
    return quietly(async () => {
      const entry = await begin(name);
      // Started again, it keeps its last time until the next stop.
      this.preLogin.set(name, { ...this.preLogin.get(name), ...entry });
    });
  }

  stopPreLoginTrace(name: string): Promise<void> {
    return quietly(async () => {
      const entry = this.preLogin.get(name);
      if (!entry) return;
      entry.stopTime = Date.now() - entry.startDate;
      await entry.trace.stop();
    });
  }

  /** Sends the times of the finished sign-in steps; `resetPreLoginTraces` forgets them. */
  async flushPreLoginTrace(): Promise<void> {
    for (const [name, { stopTime }] of [...this.preLogin]) {
      if (stopTime) await quietly(async () => sendDuration(name, stopTime));
    }
  }

  resetPreLoginTraces(): void {
    this.preLogin.clear();
  }
}

export const startTrace = (name: string) => void PerformanceManager.getInstance().startTrace(name);
export const stopTrace = (name: string) => void PerformanceManager.getInstance().stopTrace(name);
export const startPreLoginTrace = (name: string) =>
  void PerformanceManager.getInstance().startPreLoginTrace(name);
export const stopPreLoginTrace = (name: string) =>
  void PerformanceManager.getInstance().stopPreLoginTrace(name);
