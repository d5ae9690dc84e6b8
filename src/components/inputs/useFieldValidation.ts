import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type VALIDATOR_TYPE, type ValidationResult, validate } from './validate';
import type { ValidatorConfig } from './validationRules';

export type FieldValidation = {
  value?: string;
  placeholder?: string;
  validators?: readonly VALIDATOR_TYPE[];
  validatorConfig?: ValidatorConfig;
  /** Hears of every result, also of those that are not shown. */
  onValidationStatusChange?: (result: ValidationResult) => void;
  /** Shows what is wrong without waiting for the member to type. */
  forceValidation?: boolean;
  /** Shows what is wrong with a value that comes from elsewhere, such as a date picker. */
  validateOnExternalValueChange?: boolean;
  validateOnBlurOnly?: boolean;
};

/** Judges a field and decides when the member hears of it. */
export function useFieldValidation({
  value,
  placeholder,
  validators = [],
  validatorConfig,
  onValidationStatusChange,
  forceValidation = false,
  validateOnExternalValueChange = false,
  validateOnBlurOnly = false,
}: FieldValidation) {
  const [shown, setShown] = useState<ValidationResult>({ isValid: true, errors: [] });
  const isUntouched = useRef(true);

  const judge = (text: string | undefined, isShown: (result: ValidationResult) => boolean) => {
    if (validators.length === 0 && !validateOnExternalValueChange) return;
    const result = validate(text, validators, placeholder, validatorConfig);
    if (isShown(result)) setShown(result);
    onValidationStatusChange?.(result);
  };

  const judgeValue = useEffectEvent(() => {
    const isFromElsewhere = validateOnExternalValueChange && !isUntouched.current;
    isUntouched.current = false;
    judge(value, () => forceValidation || isFromElsewhere);
  });
  // Screens write the configuration in place, so that it is a new record each time they draw.
  const config = JSON.stringify(validatorConfig);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these changes the result.
  useEffect(() => judgeValue(), [value, placeholder, config, forceValidation]);

  return {
    shown,
    onType: (text: string) => judge(text, ({ isValid }) => isValid || !validateOnBlurOnly),
    onLeave: () => validateOnBlurOnly && judge(value, () => true),
  };
}
