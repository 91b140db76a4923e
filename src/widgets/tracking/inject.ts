import { Children, cloneElement, Fragment, isValidElement, type ReactNode } from 'react';
import type { Period } from '../../helpers/periods';

/** Props that a screen sets once for all widgets on it. */
export interface SharedInputs {
  /** The colour of the metric. */
  themeColor?: string;
  /** The period that the screen shows. */
  periodicUnit?: Period;
}

/**
 * Sets these props on every element among the children, in place of its own. Texts and empty children are unchanged.
 */
export const inject = (inputs: object | undefined, children: ReactNode): ReactNode =>
  inputs
    ? Children.map(children, (child) => {
        if (!isValidElement<{ children?: ReactNode }>(child)) return child;
        // A fragment takes no props: they are meant for its children.
        if (child.type === Fragment) return cloneElement(child, {}, inject(inputs, child.props.children));
        return cloneElement(child, inputs);
      })
    : children;
