import { render, screen, waitFor } from '@testing-library/react-native';
import { Rect } from 'react-native-svg';
import { RemoteImage } from '@/ui/images/RemoteImage';

test('a vector picture keeps the colours of its own style sheet', async () => {
  const drawing =
    '<svg viewBox="0 0 9 9"><style>.sky,.sea{fill:#00f}.thin{opacity:.5}</style><rect class="sky thin" width="9" height="9"/></svg>';
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(drawing));
  render(<RemoteImage vector uri="https://halbo.test/centre" width={9} height={9} />);
  await waitFor(() => expect(screen.UNSAFE_getByType(Rect).props.style).toEqual({ fill: '#00f', opacity: '.5' }));
});
