import {type Control, useController} from 'react-hook-form';
import {GeneralConditionsArea} from './GeneralConditionsArea';

export enum PaymentMethodsScreenFieldsEnum {
  GENERAL_CONDITIONS = 'generalConditions',
}

type Props = {
  control: Control<{generalConditions: boolean}>;
  name: `${PaymentMethodsScreenFieldsEnum}`;
  defaultValue: boolean;
  requiredString: string;
  html: string;
};

/** Keeps its value while it is out of sight, but is not asked for then. */
export const FormGeneralConditionsCheckBox = ({control, name, defaultValue, requiredString, html}: Props) => {
  const {field, fieldState} = useController({control, name, defaultValue, rules: {required: true}});
  return (
    <GeneralConditionsArea
      testId="form-general-conditions"
      isChecked={field.value}
      onCheck={field.onChange}
      html={html}
      error={fieldState.invalid ? requiredString : undefined}
    />
  );
};
