import { RestartingWebView } from '../webview/RestartingWebView';
import type { PdfViewProps } from './PdfView';

/** An iPhone's web view draws a PDF by itself. A link in it is no file, and so goes to the browser. */
export const PdfView = ({ path, onError }: PdfViewProps) => (
  <RestartingWebView source={{ uri: path }} originWhitelist={['file://*']} onError={onError} />
);
