import type { ComponentProps } from 'react'
import { Controller, type Path } from 'react-hook-form'
import { PHONE_NUMBER_CONFIG } from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'
import { FormField } from '#/ui/controls/FormField'
import type { Person } from './person-rules'
import type { Enquiry } from './use-enquiry'

type InputProps = Omit<ComponentProps<typeof FormField>, 'isMarked' | 'problem' | 'value' | 'ref'>

type Props<Values extends Person> = InputProps & {
  enquiry: Enquiry<Values>
  name: Path<Values>
}

/** A text field of an enquiry form. */
export const EnquiryField = <Values extends Person>({ enquiry, name, ...input }: Props<Values>) => (
  <Controller
    control={enquiry.control}
    name={name}
    render={({ field, fieldState, formState }) => (
      <FormField
        {...(!input.multiline && enquiry.getReturnKey(name))}
        {...input}
        // The input holds what is typed: only another one shows a new value to start with.
        key={String(formState.defaultValues?.[name])}
        ref={(handle) => field.ref(handle && { focus: handle.focusTextInput })}
        value={field.value}
        onChangeText={(text) => {
          field.onChange(text)
          input.onChangeText?.(text)
        }}
        onFocus={() => enquiry.mark(name)}
        isMarked={enquiry.marked === name}
        problem={fieldState.error?.message}
      />
    )}
  />
)

const looks = {
  firstName: { text: AppStrings.firstName, astrick: true, autoComplete: 'given-name' },
  lastName: { text: AppStrings.lastName, astrick: true, autoComplete: 'family-name' },
  phone: {
    text: AppStrings.phone,
    keyboardType: 'phone-pad',
    maxLength: PHONE_NUMBER_CONFIG.MAX_LENGTH,
    autoComplete: 'tel',
  },
  email: {
    text: AppStrings.email,
    astrick: true,
    keyboardType: 'email-address',
    autoComplete: 'email',
  },
} as const satisfies Record<keyof Person, InputProps>

type PersonProps<Values extends Person> = InputProps & {
  enquiry: Enquiry<Values>
  name: keyof Person & Path<Values>
}

/** A field about who sends the enquiry. */
export const PersonField = <Values extends Person>({
  enquiry,
  name,
  ...input
}: PersonProps<Values>) => (
  <EnquiryField
    enquiry={enquiry}
    name={name}
    {...looks[name]}
    {...(name === 'email' && {
      editable: !enquiry.isEmailFixed,
      onChangeText: enquiry.onEditEmail,
      onBlur: enquiry.checkConsent,
    })}
    {...input}
  />
)
