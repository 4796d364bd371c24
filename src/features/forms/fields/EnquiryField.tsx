import { type ComponentProps, useState } from 'react'
import { type Path, useController } from 'react-hook-form'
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
export function EnquiryField<Values extends Person>({ enquiry, name, ...input }: Props<Values>) {
  const { field, fieldState } = useController({ control: enquiry.control, name })
  // What the input holds, once it has held a text: until then it shows a later value by itself.
  const [held, setHeld] = useState<string | undefined>(field.value || undefined)
  const [inputCount, setInputCount] = useState(1)
  if (held !== undefined && held !== field.value) {
    // Nobody has typed this value, and only another input shows it, at the price of the focus.
    setHeld(field.value || undefined)
    setInputCount(inputCount + 1)
  }

  return (
    <FormField
      {...(!input.multiline && enquiry.getReturnKey(name))}
      {...input}
      key={inputCount}
      ref={(handle) => field.ref(handle && { focus: handle.focusTextInput })}
      value={field.value}
      onChangeText={(text) => {
        setHeld(text)
        field.onChange(text)
        input.onChangeText?.(text)
      }}
      onFocus={() => enquiry.mark(name)}
      isMarked={enquiry.marked === name}
      problem={fieldState.error?.message}
    />
  )
}

const looks = {
  firstName: { text: AppStrings.firstName, astrick: true, autoComplete: 'given-name' },
  lastName: { text: AppStrings.lastName, astrick: true, autoComplete: 'family-name' },
  phone: {
    text: AppStrings.phone,
    keyboardType: 'phone-pad',
    maxLength: PHONE_NUMBER_CONFIG.MAX_LENGTH + PHONE_NUMBER_CONFIG.ROOM_FOR_BLANKS,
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
