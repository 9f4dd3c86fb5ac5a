export { startLocalTrace as startPlatformTrace, type PlatformTrace } from './local_traces';
