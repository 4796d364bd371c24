import { ToastHost } from './ToastHost'

/** Stands inside a modal, which would hide the toasts of the app-wide host. */
export const ToastMessageForModal = () => <ToastHost inModal />
