import { meetingScheduler } from '#/shell/configuration'

const escapeAttribute = (text: string) =>
  text.replace(/[&"'<>]/g, (mark) => `&#${mark.charCodeAt(0)};`)

/** The scheduler's script finds the container, and puts the booking page into it. */
export const getBookingDocument = (bookingUrl: string): string => `<!DOCTYPE html>
<html>
  <head>
    <meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=no">
    <style>
      html, body { width: 100%; height: 100%; margin: 0; padding: 0; }
      .meetings-iframe-container { width: 100%; height: 100%; overflow-y: auto; -webkit-overflow-scrolling: touch; }
      iframe { width: 100% !important; height: 100% !important; border: none !important; }
    </style>
  </head>
  <body>
    <div class="meetings-iframe-container" data-src="${escapeAttribute(bookingUrl)}"></div>
    <script src="${escapeAttribute(meetingScheduler.embedScriptUrl)}"></script>
  </body>
</html>`
