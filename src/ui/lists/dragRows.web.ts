import { lessMotion } from '@/ui/layers/motion';

/** A hand that clicks moves this far without meaning to. */
const slack = 6;
/** A drag this long turns a page. */
const turn = 40;
const settling = 600;

const rowAround = (element: HTMLElement | null): HTMLElement | null =>
  element &&
  (element.scrollWidth > element.clientWidth && getComputedStyle(element).overflowX === 'auto'
    ? element
    : rowAround(element.parentElement));

let snapAgain: ReturnType<typeof setTimeout> | undefined;

const hold = ({ button, target, clientX: start }: MouseEvent) => {
  const row = button === 0 && rowAround(target as HTMLElement);
  if (!row) return;
  const from = row.scrollLeft;
  const paged = !!row.style.scrollSnapType || getComputedStyle(row).scrollSnapType !== 'none';
  const released = new AbortController();
  const held = { capture: true, signal: released.signal };
  let dragged = false;

  const move = (event: MouseEvent) => {
    // Swiping tabs around the row would take the drag for theirs.
    event.stopPropagation();
    if (!dragged && Math.abs(event.clientX - start) <= slack) return;
    dragged = true;
    if (paged) {
      clearTimeout(snapAgain);
      row.style.scrollSnapType = 'none';
    }
    row.scrollLeft = from + start - event.clientX;
  };
  const release = () => {
    removeEventListener('mousemove', move, true);
    // The click comes right after the release.
    setTimeout(() => released.abort());
    if (!paged || !dragged) return;
    const moved = row.scrollLeft - from;
    const page = Math.round(from / row.clientWidth) + (Math.abs(moved) > turn ? Math.sign(moved) : 0);
    // Its `scrollTo` has been replaced by React Native's.
    row.scroll({ left: page * row.clientWidth, behavior: lessMotion() ? 'instant' : 'smooth' });
    snapAgain = setTimeout(() => row.style.removeProperty('scroll-snap-type'), settling);
  };
  addEventListener('mousemove', move, held);
  addEventListener('mouseup', release, held);
  addEventListener('click', (event) => dragged && event.stopPropagation(), held);
  for (const type of ['selectstart', 'dragstart']) addEventListener(type, (event) => event.preventDefault(), held);
  // A menu that opens keeps the release to itself.
  addEventListener('contextmenu', release, held);
};

/** Lets a mouse drag whatever scrolls sideways, as a finger does. A drag presses nothing. */
export const dragRows = () => addEventListener('mousedown', hold, true);
