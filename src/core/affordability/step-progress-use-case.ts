import { AFFORDABILITY_STORAGE_KEY } from '#/shell/session-keys'
import type { StoragePort } from '../ports'
import { readStoredRecord } from '../stored-json'
import { getInitialStepperState, type StepperState } from './stepper-state'

/** Keeps the search on the device, for the case that the app ends in the middle of it. */
export class StepProgressUseCase {
  constructor(private readonly storageService: Pick<StoragePort, 'getItem' | 'setItem'>) {}

  /** Lays the data over the stored state; without data only reads that, if there is one. */
  execute({ data }: { data: Partial<StepperState> }): StepperState | null {
    try {
      const stored = readStoredRecord<StepperState>(this.storageService, AFFORDABILITY_STORAGE_KEY)
      const isRead = Object.keys(data).length === 0
      if (isRead && !stored) return null
      const state = { ...getInitialStepperState(), ...stored, ...data }
      if (!isRead) this.storageService.setItem(AFFORDABILITY_STORAGE_KEY, JSON.stringify(state))
      return state
    } catch {
      return null
    }
  }
}
