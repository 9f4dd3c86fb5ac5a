import { ErrorComponent } from '../../components/ErrorComponent/ErrorComponent';
import { OfflineErrorDetails, type ErrorDetails } from '../../session/alerts';

interface SignInErrorProps {
  error: ErrorDetails;
  isOffline: boolean;
  onRetry: () => void;
}

/** Takes the place of a page that can't be prepared. Offline it has words of its own: no flag has brought any yet. */
export const SignInError = ({ error, isOffline, onRetry }: SignInErrorProps) => (
  <ErrorComponent
    type={isOffline ? 'offline' : undefined}
    errorDetails={isOffline ? OfflineErrorDetails : error}
    onSubmit={onRetry}
  />
);
