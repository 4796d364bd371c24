import { useState } from 'react'
import { PageStorageEraser } from '#/platform/PageStorageEraser'
import { forgetSiteWithSession, getSitesWithSession } from './sites-with-session'

/**
 * Takes the last user out of the storage of the site's pages. That needs a web view, so it stands
 * with the sign-in screens: every sign-out leads there, also when the app has ended in between.
 */
export function SiteSessionEraser() {
  const [[origin], setOrigins] = useState(getSitesWithSession)
  if (!origin) return null
  const goOn = () => {
    forgetSiteWithSession(origin)
    setOrigins(getSitesWithSession())
  }
  return <PageStorageEraser key={origin} origin={origin} onErased={goOn} />
}
