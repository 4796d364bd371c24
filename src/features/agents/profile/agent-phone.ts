import type { AgentRecord } from '#/core/agents/records'

/** The number to call an agent at; empty when there is none to show. */
export const getAgentPhone = ({ mobile, isMobileHidden, phone }: AgentRecord): string =>
  (!isMobileHidden && mobile) || phone || ''
