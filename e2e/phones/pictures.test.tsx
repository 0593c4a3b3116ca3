import { render, screen, waitFor } from '@testing-library/react-native';
import { Rect } from 'react-native-svg';
import { RemoteImage } from '@/ui/images/RemoteImage';

const sheet = '.sky,.sea{fill:#00f}.thin{opacity:.5}';

test.each([
  ['', 'class="sky thin"', { fill: '#00f', opacity: '.5' }],
  ['.sky{/* the "sky"; */stroke:#fff}', 'class="sky"', { stroke: '#fff', fill: '#00f' }],
  ['.sky{font-family:"Open Sans"}', 'class="sky"', { fontFamily: 'Open Sans', fill: '#00f' }],
  ['', 'style="fill:#f00" class="sky thin"', { fill: '#f00', opacity: '.5' }],
  ['', 'class="sky thin" style="fill:#f00"', { fill: '#f00', opacity: '.5' }],
  ['', 'style="font-family:&quot;Open Sans&quot;;/* red */fill:#f00"', { fontFamily: 'Open Sans', fill: '#f00' }],
])('with %p before its style sheet, a shape with %p is drawn in %j', async (before, attributes, style) => {
  const drawing = `<svg viewBox="0 0 9 9"><style>${before}${sheet}</style><rect ${attributes} width="9" height="9"/></svg>`;
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(drawing));
  render(<RemoteImage vector uri="https://halbo.test/centre" width={9} height={9} />);
  await waitFor(() => expect(screen.UNSAFE_getByType(Rect).props.style).toEqual(style));
});
