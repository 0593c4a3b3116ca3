import type { ComponentType } from 'react';

export type PdfViewProps = { path: string; onError: () => void };

/** Draws a saved PDF, as large as its place. Null where `files.open` finds a viewer outside the app. */
export const PdfView: ComponentType<PdfViewProps> | null = null;
