import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type MessagePageProps, newMark, receive, withBridge } from './bridge';

export function MessagePage({ html, script, title, ...handlers }: MessagePageProps) {
  const [mark] = useState(newMark);
  const frame = useRef<HTMLIFrameElement>(null);
  const onMessage = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source && source === frame.current?.contentWindow) receive(data, mark, handlers);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => onMessage(event);
    addEventListener('message', listener);
    return () => removeEventListener('message', listener);
  }, []);

  return (
    <iframe
      ref={frame}
      title={title}
      // Without "allow-same-origin" the page and its scripts can read nothing of the app.
      sandbox="allow-scripts allow-forms"
      srcDoc={withBridge(html, script, mark, "parent.postMessage(message, '*')")}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
}
