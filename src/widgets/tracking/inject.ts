import { Children, cloneElement, Fragment, isValidElement, type ReactNode } from 'react';
import type { Period } from '../../helpers/periods';

/** What a screen sets once for all widgets on it; a new one gets its line here. */
export interface SharedInputs {
  /** The colour of the metric. */
  themeColor?: string;
  /** The span that the screen shows. */
  periodicUnit?: Period;
}

/** Gives every element among the children these inputs, in place of its own. Texts and gaps stay as they are. */
export const inject = (inputs: object | undefined, children: ReactNode): ReactNode =>
  inputs
    ? Children.map(children, (child) => {
        if (!isValidElement<{ children?: ReactNode }>(child)) return child;
        // A group takes no inputs: they are meant for its members.
        if (child.type === Fragment) return cloneElement(child, {}, inject(inputs, child.props.children));
        return cloneElement(child, inputs);
      })
    : children;
