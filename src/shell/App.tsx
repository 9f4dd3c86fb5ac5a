/*
 * Builds the tree that the app lives in: the store outermost, then the safe area, then the router
 * within the error boundary. The clipboard watch, toasts and alerts stand beside the boundary, so
 * they stay mounted when a screen fails.
 */
import { StatusBar } from 'expo-status-bar';
import { useEffect } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { AlertModal } from '../components/AlertModal/AlertModal';
import { ToastMessage } from '../components/ToastMessage/ToastMessage';
import '../signin/register';
import { keepSplashScreen } from '../platform/splash_screen';
import appStore from '../store/app_store';
import { ClipboardManager } from './ClipboardManager';
import { triggerCrashEvent } from './crash_replay';
import { ErrorBoundary } from './ErrorBoundary';
import { NavRouter } from './NavRouter';

// Runs on import, ahead of the first render; the router hides the splash screen once it can draw.
keepSplashScreen();

/** Later siblings are drawn above earlier ones: alerts above toasts, toasts above every screen. */
export const App = () => {
  useEffect(() => void triggerCrashEvent(), []);
  return (
    <Provider store={appStore}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        {/* Every screen is light up to the window's edge. */}
        <StatusBar style="dark" />
        <ClipboardManager />
        <ErrorBoundary>
          <NavRouter />
        </ErrorBoundary>
        <ToastMessage />
        <AlertModal />
      </SafeAreaProvider>
    </Provider>
  );
};
