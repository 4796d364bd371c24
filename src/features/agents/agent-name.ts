/*
 * Joins the names that are present, so a missing one leaves no stray space.
 */
import type { AgentRecord } from '#/core/agents/records'

export const getAgentName = ({
  firstName,
  lastName,
}: Pick<AgentRecord, 'firstName' | 'lastName'>) => [firstName, lastName].filter(Boolean).join(' ')
