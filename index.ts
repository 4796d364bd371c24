import { launch } from '#/app/launch'
import { start } from '#/app/start'

// Not `launch(start)`, which would load the app before it is launched.
launch(() => start())
