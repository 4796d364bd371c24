/*
 * Hands out the enquiry use case as `execute`, wrapped so that it keeps its `this`.
 */
import { useServices } from '../contexts'
import type { AgentEnquiryInput } from './send-enquiry-mapper'

export function useSendEnquiry() {
  const { sendEnquiryUseCase } = useServices()
  return { execute: (input: AgentEnquiryInput) => sendEnquiryUseCase.execute(input) }
}
