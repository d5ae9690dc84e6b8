import type { ReactNode } from 'react';
import type { ContentSection } from '../types';
import { type SectionFrame, SectionWrapper } from './SectionWrapper';

type TitledSectionProps = { section: ContentSection; frame: SectionFrame; children: ReactNode };

/** A part of a page under the heading that editors gave it. Its content reaches from edge to edge. */
export const TitledSection = ({
  section: { title, subtitle, viewAll },
  frame,
  children,
}: TitledSectionProps) => (
  <SectionWrapper {...frame} title={title} subtitle={subtitle} viewAll={viewAll} noSideMargin>
    {children}
  </SectionWrapper>
);
