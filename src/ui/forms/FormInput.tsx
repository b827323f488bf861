import { useId } from 'react';
import { memoControl } from '../memoControl';
import { InputBox, type InputBoxProps } from './InputBox';
import { LabelledField, type LabelledFieldProps } from './LabelledField';

export type FormInputProps = InputBoxProps & LabelledFieldProps;

/** A labelled text field. It shows what the form tells it and keeps nothing but its focus. */
export const FormInput = memoControl(function FormInput({
  label,
  subLabel,
  style,
  containerStyle,
  labelStyle,
  subLabelStyle,
  ...props
}: FormInputProps) {
  const subLabelId = useId();
  return (
    <LabelledField
      {...{ label, subLabel, subLabelId, style, containerStyle, labelStyle, subLabelStyle }}
      isError={props.isError}
      testID={props.testID}
    >
      <InputBox
        accessibilityLabel={label}
        describedBy={subLabel ? subLabelId : undefined}
        {...props}
      />
    </LabelledField>
  );
});
