import { act } from 'react';
import { show } from '@/ui/layers/testing';
import { Gallery } from './Gallery';

jest.mock('@/ui/theme/loadFonts', () => ({ loadFonts: async () => {} }));

test('every component can be drawn, and says its name to a screen reader wherever it can be used', async () => {
  const { page } = await show(<Gallery />);
  const usable = 'input, textarea, button, [role=button], [role=link], [role=checkbox], [role=radio], [role=tab]';
  for (const tab of page.querySelectorAll<HTMLElement>('[role=tab]')) {
    await act(async () => tab.click());
    expect(page.querySelectorAll('h2').length).toBeGreaterThan(0);
    const silent = [...page.querySelectorAll(usable)].filter(
      (one) => !one.getAttribute('aria-label') && !one.textContent,
    );
    expect(silent.map((one) => one.outerHTML)).toEqual([]);
  }
});
