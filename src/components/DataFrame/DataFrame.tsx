import type { ReactNode } from 'react';

import type { RequestView } from '../../session/use_request';
import { CustomActivityIndicator } from '../CustomActivityIndicator/CustomActivityIndicator';
import { ErrorComponent } from '../ErrorComponent/ErrorComponent';

interface DataFrameProps<Reply> {
  request: RequestView<Reply>;
  /** Drawn in place of the content when the reply holds nothing to show. */
  empty?: ReactNode;
  isEmpty?: (reply: Reply) => boolean;
  /** A section's own frame within a screen. */
  variant?: 'screen' | 'section';
  children: (reply: Reply) => ReactNode;
}

/** The four visible states of whatever shows fetched data: loading, failed, empty and ready. */
export function DataFrame<Reply>({
  request,
  empty,
  isEmpty,
  variant = 'screen',
  children,
}: DataFrameProps<Reply>) {
  const { status, reply, error, isOffline, load } = request;
  if (status === 'failed') {
    return (
      <ErrorComponent
        variant={variant}
        type={isOffline ? 'offline' : undefined}
        errorDetails={error}
        onSubmit={load}
      />
    );
  }
  if (reply === undefined) return <CustomActivityIndicator />;
  return empty && isEmpty?.(reply) ? empty : children(reply);
}
