import { show } from '@/ui/layers/testing';
import type { SuggestedAvailability } from '../../data/records';
import { SuggestionCard } from './SuggestionCard';

test.each([
  ['11:30', 'N', '11:30 AM', 0],
  ['12:30', 'S', '12:30 PM', 1],
])('%s, with a favourite doctor: %s, is shown as %s', async (horaInicio, esFavorito, shown, favourites) => {
  const suggestion = { dia2: '05/03/2024', horaInicio, nombreMedico: 'VERA', esFavorito } as SuggestedAvailability;
  const { page } = await show(<SuggestionCard sugerencia={suggestion} patientName="" onChoose={jest.fn()} />);
  expect(page.textContent).toContain(`MAR 05, 2024${shown}`);
  expect(page.querySelectorAll('[aria-label=Favorito]')).toHaveLength(favourites);
});
