import { COMPARE_LIST_KEY } from '#/shell/session-keys'
import { EToastMsg } from '../enums'
import type { StoragePort, ToasterPort } from '../ports'
import type { CompareEntry } from '../records'
import { ComparePropertyService } from './compare-property-service'

export class AddPropertyToCompareUseCase {
  constructor(
    private readonly storageService: Pick<StoragePort, 'setItem'>,
    private readonly toasterService: ToasterPort,
  ) {}

  /** Gives nothing when the home was refused. */
  execute({
    compareProperties,
    selectedProperty,
  }: {
    compareProperties: CompareEntry[]
    selectedProperty: CompareEntry
  }): CompareEntry[] | undefined {
    if (ComparePropertyService.isPropertyExist(compareProperties, selectedProperty)) {
      this.toasterService.customToaster('Property already exists', 'error')
      return undefined
    }
    if (ComparePropertyService.compareLimitExhausted(compareProperties)) {
      this.toasterService.customToaster(EToastMsg.notMore10Properties, 'error')
      return undefined
    }
    const list = [...compareProperties, selectedProperty]
    this.storageService.setItem(COMPARE_LIST_KEY, JSON.stringify(list))
    this.toasterService.customToaster('Property added successfully', 'success')
    return list
  }
}

export class RemovePropertyFromCompareUseCase {
  constructor(
    private readonly storageService: Pick<StoragePort, 'setItem'>,
    private readonly toasterService: ToasterPort,
  ) {}

  execute({
    compareProperties,
    id,
  }: {
    compareProperties: CompareEntry[]
    id: CompareEntry['id']
  }): CompareEntry[] {
    // Ids come as numbers and as text.
    const list = compareProperties.filter((entry) => String(entry.id) !== String(id))
    this.storageService.setItem(COMPARE_LIST_KEY, JSON.stringify(list))
    this.toasterService.customToaster(EToastMsg.propertyRemoved, 'success')
    return list
  }
}

export class RemoveAllPropertyFromCompareUseCase {
  constructor(private readonly storageService: Pick<StoragePort, 'removeItem'>) {}

  execute(): void {
    this.storageService.removeItem(COMPARE_LIST_KEY)
  }
}

declare module '#/core/registry' {
  interface Services {
    AddPropertyToCompareUseCase: AddPropertyToCompareUseCase
    RemovePropertyFromCompareUseCase: RemovePropertyFromCompareUseCase
    RemoveAllPropertyFromCompareUseCase: RemoveAllPropertyFromCompareUseCase
  }
}
