import type { ReactNode } from 'react';
import { Column, Row } from '@/ui/frames/Row';
import { W } from '@/ui/theme/window';
import { AssistantAvatar } from './AssistantAvatar';
import { AssistantCard } from './frames';
import { TypedText, typingMs } from './TypedText';

const pauseMs = 300;

const after = (...parts: (string | undefined)[]) =>
  parts.reduce((ms, part) => ms + (part ? typingMs(part) + pauseMs : 0), 0);

type Props = { title?: string; subtitle?: string; text?: string; lightText?: string; icon?: ReactNode };

/** The bubble in which the assistant speaks: its parts are typed one after the other. */
export function TypewriterTextBox({ title, subtitle, text, lightText, icon }: Props) {
  return (
    <AssistantCard>
      <Row gap={12}>
        <AssistantAvatar size={0.2 * W} />
        <Column>
          {!!title && (
            <Row justify="space-between">
              <TypedText text={title} bold />
              {icon}
            </Row>
          )}
          {!!subtitle && <TypedText text={subtitle} delayMs={after(title)} bold tone="assistant" />}
          {!!text && <TypedText text={text} delayMs={after(title, subtitle)} bold tone="assistant" />}
          {!!lightText && (
            <TypedText text={lightText} delayMs={after(title, subtitle, text)} variant="small" tone="neutral" />
          )}
        </Column>
      </Row>
    </AssistantCard>
  );
}
