/*
 * Surrounds its children with an error boundary whose fallback page starts again through retryAll.
 */
import type { ReactNode } from 'react';
import { ErrorBoundary } from '@/shared/navigation/ErrorBoundary';
import { retryAll } from '@/shared/navigation/retry';
import { FallbackComponent } from './FallbackComponent';

/**
 * With isActive false, failures pass on to the next boundary above.
 */
type Props = { children: ReactNode; isActive?: boolean };

/** Last error boundary, for failures that no screen has caught. */
export const ErrorWrapper = ({ children, isActive = true }: Props) =>
  isActive ? (
    <ErrorBoundary fallback={<FallbackComponent resetError={retryAll} />}>{children}</ErrorBoundary>
  ) : (
    children
  );
