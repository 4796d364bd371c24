import { handleToast } from './toasts'

/** The toasts of the core. Its failures reach the user through the response policy. */
export class ToasterService {
  constructor(private readonly suppressSuccessToasts = false) {}

  customToaster(message: string | undefined, type: 'success' | 'refusal' | 'error') {
    if (type === 'refusal') handleToast(message, false)
    if (type === 'success' && !this.suppressSuccessToasts) handleToast(message, true)
  }
}
