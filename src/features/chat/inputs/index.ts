import type { ComponentType } from 'react';
import type { InputProps } from './types';

/** The input of each question model. */
export const INPUTS: Partial<Record<number, ComponentType<InputProps>>> = {};
