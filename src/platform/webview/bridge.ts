export type MessagePageProps = {
  /** A whole document, up to and with its `</body>`. */
  html: string;
  /** Runs once the page has loaded. It calls `post(text)` to reach `onMessage`; when it throws, the page has failed. */
  script: string;
  /** The address that the page counts as coming from, on phones. */
  baseUrl: string;
  /** What a screen reader calls the page. */
  title: string;
  onMessage: (text: string) => void;
  onLoad: () => void;
  onError: () => void;
};

/** A value for a page's script. Nothing in it can end the text, or the script element around it. */
export const scriptValue = (value: unknown) =>
  JSON.stringify(value ?? null).replace(
    /[<\u2028\u2029]/g,
    (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );

/** Frames inside the page can reach the app's message channel too, but can't read this mark out of the page. */
export const newMark = () => {
  const random = globalThis.crypto?.getRandomValues?.(new Uint32Array(4)) ?? [0, 0, 0, 0].map(Math.random);
  return random.join('-');
};

/** `sendMessage` is the statement by which the page hands its `message` to the app. */
export const withBridge = (html: string, script: string, mark: string, sendMessage: string) =>
  html.replace(
    '</body>',
    () => `<script>
addEventListener('load', function () {
  function send(kind, text) {
    var message = JSON.stringify({ mark: ${scriptValue(mark)}, kind: kind, text: String(text) });
    ${sendMessage};
  }
  function post(text) { send('message', text); }
  try {
    ${script}
    send('load');
  } catch (error) {
    send('error');
  }
});
</script></body>`,
  );

const parse = (data: unknown): { mark?: unknown; kind?: unknown; text?: unknown } => {
  try {
    return Object(JSON.parse(String(data)));
  } catch {
    return {};
  }
};

/** Hands on what the page has posted. Whatever lacks its mark is dropped. */
export const receive = (
  data: unknown,
  mark: string,
  { onMessage, onLoad, onError }: Pick<MessagePageProps, 'onMessage' | 'onLoad' | 'onError'>,
) => {
  const message = parse(data);
  if (message.mark !== mark) return;
  if (message.kind === 'load') onLoad();
  if (message.kind === 'error') onError();
  if (message.kind === 'message' && typeof message.text === 'string') onMessage(message.text);
};
