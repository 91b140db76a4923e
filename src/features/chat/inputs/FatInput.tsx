/*
 * Holds the estimate while the user moves through the pictures for their gender, and sends it as a
 * percentage on the press.
 */
import { useState } from 'react';
import { State } from '../../../store/state';
import { bodyFatPictures, ImagesSlider } from '../../../widgets/inputs';
import type { InputProps } from './types';

/** Asks for the body fat, which the user estimates by pictures. */
export function FatInput({ step, value, onAnswer }: InputProps) {
  // Only the first render reads the start value, so another question needs a newly mounted input.
  const [fat, setFat] = useState(Number(value));
  return (
    <ImagesSlider
      label={step.summary}
      images={bodyFatPictures(State.getUserInfo().gender)}
      value={fat}
      onValueChange={setFat}
      onPress={() => onAnswer({ value: fat, suffix: '%' })}
    />
  );
}
