import { useState } from 'react';
import { useEachVisit } from '@/components/hooks/useEachVisit';
import { useIsOnline } from '@/components/hooks/useIsOnline';
import { Errors } from '@/constants/texts';
import { WebFrame } from '@/platform/WebFrame';
import { LoadingErrorPanel } from './LoadingErrorPanel';

/** A page of the web inside the app. It fills its place. One that did not load is tried again when the connection returns. */
export function WebPage({ url }: { url?: string | null }) {
  const isOnline = useIsOnline();
  const [hasFailed, setFailed] = useState(!isOnline);
  const load = () => setFailed(!isOnline);
  useEachVisit(load);

  return hasFailed ? (
    <LoadingErrorPanel errorMsg={Errors.GENERIC} onReload={load} />
  ) : (
    <WebFrame url={url} onFailure={() => setFailed(true)} />
  );
}
