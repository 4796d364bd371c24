import { availableParallelism } from 'node:os'
import { join } from 'node:path'
import { Worker } from 'node:worker_threads'

type Answer = { png?: Uint8Array<ArrayBuffer>; failure?: string }
type Job = {
  address: string
  resolve: (png: Uint8Array<ArrayBuffer>) => void
  reject: (error: Error) => void
}

/** Draws pictures beside the main thread, so that other requests are not held up. */
export class Renderer {
  private readonly waiting: Job[] = []
  private readonly idle: Worker[] = []
  private readonly busy = new Map<Worker, Job>()
  private started = 0

  constructor(private readonly workers = Math.min(6, Math.max(2, availableParallelism() - 2))) {}

  draw(address: string) {
    while (this.started < this.workers) this.start()
    return new Promise<Uint8Array<ArrayBuffer>>((resolve, reject) => {
      this.waiting.push({ address, resolve, reject })
      this.next()
    })
  }

  private start() {
    this.started++
    const worker = new Worker(join(__dirname, 'render-worker.ts'), {
      execArgv: ['--require', require.resolve('tsx/cjs')],
    })
    worker.on('message', ({ png, failure }: Answer) => {
      const job = this.busy.get(worker)
      this.rest(worker)
      if (png) job?.resolve(png)
      else job?.reject(new Error(`${job.address}: ${failure}`))
    })
    worker.on('error', (error) => {
      const job = this.busy.get(worker)
      if (!job) throw error
      this.busy.delete(worker)
      job.reject(error)
      this.started--
      this.start()
    })
    this.rest(worker)
  }

  /** An idle worker does not keep the process alive. */
  private rest(worker: Worker) {
    worker.unref()
    this.busy.delete(worker)
    this.idle.push(worker)
    this.next()
  }

  private next() {
    const worker = this.waiting.length > 0 ? this.idle.pop() : undefined
    const job = worker && this.waiting.shift()
    if (!job) return
    worker.ref()
    this.busy.set(worker, job)
    worker.postMessage(job.address)
  }
}
