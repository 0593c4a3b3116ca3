import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { noConnection } from '@/core/answer';
import { showDangerMsg } from '@/ui/dialogs/flash';

/** A dialog whose code is fetched when it is first rendered. If that fails, a banner says so and the dialog closes. */
export function lazyDialog<P extends { onClose: () => void }>(load: () => Promise<{ default: ComponentType<P> }>) {
  return (props: P) => <LazyDialog load={load} props={props} />;
}

type Props<P> = { load: () => Promise<{ default: ComponentType<P> }>; props: P };

function LazyDialog<P extends { onClose: () => void }>({ load, props }: Props<P>) {
  const [code, setCode] = useState<{ default: ComponentType<P> }>();
  const fail = useEffectEvent(() => {
    showDangerMsg(noConnection);
    props.onClose();
  });
  useEffect(() => {
    load().then(setCode, () => fail());
  }, [load]);
  return code ? <code.default {...props} /> : null;
}
