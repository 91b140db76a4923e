/*
 * Gives the shared pager the width of a summary card as its page size.
 */
import type { ReactNode } from 'react';
import { CardsPager as Pager } from '../../../widgets/basics/CardsPager';
import { SUMMARY_WIDTH } from './Summary';

export const CardsPager = ({ children }: { children: ReactNode }) => (
  <Pager cardWidth={SUMMARY_WIDTH}>{children}</Pager>
);
