import { deepLinkingConfig } from './deep-linking'

const links = { linking: deepLinkingConfig }

export const useContainerLinks = () => links
