/*
 * Pins Collapsible to the accordion variant: set after the spread, it always wins.
 */
import { LabelConstants } from '../theme/kit_labels';
import { Collapsible, type CollapsibleProps } from './Collapsible';

export const Accordian = (props: Omit<CollapsibleProps, 'variant'>) => (
  <Collapsible {...props} variant={LabelConstants.ACCORDIAN} />
);
