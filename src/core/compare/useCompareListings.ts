import { useState } from 'react'
import { useServices } from '../contexts'
import type { CompareEntry } from '../records'
import { useReadSearchState, useSetCompareProperties } from '../state'
import type { CompareGroup } from '../subscriber/records'

/** The homes that the user puts side by side, and the groups they may be saved to. */
export function useCompareListings() {
  const {
    addPropertyToCompareUseCase,
    removePropertyFromCompareUseCase,
    removeAllPropertiesFromCompareUseCase,
    getCompareGroupsListUseCase,
  } = useServices()
  const readState = useReadSearchState()
  const setCompareProperties = useSetCompareProperties()
  const [groupList, setGroupList] = useState<CompareGroup[]>([])
  const [groupId, setGroupId] = useState(0)

  const executeAddPropertyToCompare = (selectedProperty: CompareEntry) => {
    const { compareProperties } = readState()
    const list = addPropertyToCompareUseCase.execute({ compareProperties, selectedProperty })
    if (list) setCompareProperties(list)
  }

  const executeRemovePropertyFromCompare = (id: CompareEntry['id']) => {
    const { compareProperties } = readState()
    setCompareProperties(removePropertyFromCompareUseCase.execute({ compareProperties, id }))
  }

  const executeRemoveAllPropertyFromCompare = () => {
    removeAllPropertiesFromCompareUseCase.execute()
    setCompareProperties([])
  }

  const executeGetComparePropertyGroupsList = async () => {
    const groups = await getCompareGroupsListUseCase.execute()
    if (groups) setGroupList(groups)
  }

  return {
    groupList,
    groupId,
    setGroupId,
    executeAddPropertyToCompare,
    executeRemovePropertyFromCompare,
    executeRemoveAllPropertyFromCompare,
    executeGetComparePropertyGroupsList,
  }
}
