import { createAsyncThunk } from '@reduxjs/toolkit'
import {
  getDeviceModal,
  getDeviceSystemVersion,
  getDeviceVersion,
  OS,
} from '#/theme/device-constants'
import { MobileApiEndpoints } from './endpoints'
import { handOver } from './hand-over'
import { navigationRef } from './navigation'
import { lookUpPublicIp } from './public-ip'
import { sessionHeader } from './session/token'
import { store } from './store'

type ErrorRecord = {
  screen: string
  userAgent: string
  appVersion: string
  errorMessage: string
  errorStack: string
}

type Post = (address: string, body: object, headers: Record<string, string>) => Promise<unknown>

const errorPost = handOver<Post>('The request of the error log')

/** The request functions report to this log, so it cannot import them. */
export const provideErrorPost = errorPost.provide

/** Reports a caught failure. Nobody waits for it, and it never fails itself. */
export async function logError({ error, eventName }: { error: unknown; eventName: string }) {
  try {
    const route = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined
    const ip = await lookUpPublicIp().catch(() => '')
    const record: ErrorRecord = {
      screen: `${route ?? 'unknown'}${eventName}`,
      userAgent: [OS, getDeviceModal, getDeviceSystemVersion, ip].join('-'),
      appVersion: getDeviceVersion,
      errorMessage: textOf(error),
      errorStack: (error instanceof Error && error.stack) || 'No stack trace',
    }
    store.dispatch(logErrorAPI(record))
  } catch {
    // A log that fails has nobody to tell.
  }
}

/** Requests reject with records, which `String` would say nothing of. */
function textOf(error: unknown): string {
  if (error instanceof Error) return error.message
  return typeof error === 'object' ? JSON.stringify(error) : String(error)
}

export const logErrorAPI = createAsyncThunk('global/logError', async (record: ErrorRecord) => {
  const post = errorPost.get()
  try {
    const headers = sessionHeader()
    await post(MobileApiEndpoints.logErrorUrl, record, headers)
  } catch {
    // The response policy has reacted to it already.
  }
})
