import type { ReactNode } from 'react';

import type { RequestView } from '../../session/use_request';
import {
  CustomActivityIndicator,
  CustomActivityIndicatorSizes,
} from '../CustomActivityIndicator/CustomActivityIndicator';
import { ErrorComponent } from '../ErrorComponent/ErrorComponent';
import { ReadableReply } from './ReadableReply';

interface DataFrameProps<Reply> {
  request: Pick<RequestView<Reply>, 'status' | 'reply' | 'error' | 'isOffline' | 'retry'>;
  /** The line under the loader. */
  loadingText?: string;
  /** Drawn in place of the content when the reply holds nothing to show. */
  empty?: ReactNode;
  isEmpty?: (reply: Reply) => boolean;
  /** A section's own frame within a screen. */
  variant?: 'screen' | 'section';
  /** Without any, there is only the loader or the failure to show. */
  children?: (reply: Reply) => ReactNode;
}

/** The four visible states of whatever shows fetched data: loading, failed, empty and ready. */
export function DataFrame<Reply>({
  request: { status, reply, error, isOffline, retry },
  loadingText,
  empty,
  isEmpty,
  variant = 'screen',
  children,
}: DataFrameProps<Reply>) {
  const failure = (tryAgain: () => void) => (
    <ErrorComponent
      variant={variant}
      type={isOffline ? 'offline' : undefined}
      errorDetails={error}
      onSubmit={tryAgain}
    />
  );
  if (status === 'failed') return failure(retry);
  if (status !== 'ready') {
    return (
      <CustomActivityIndicator
        text={loadingText}
        size={variant === 'section' ? CustomActivityIndicatorSizes.SMALL : undefined}
      />
    );
  }
  return (
    <ReadableReply
      failure={(drawAgain) =>
        failure(() => {
          drawAgain();
          retry();
        })
      }
    >
      {() => (reply === undefined || isEmpty?.(reply) ? empty : children?.(reply))}
    </ReadableReply>
  );
}
