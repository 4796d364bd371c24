const address =
  /(?:youtube\.com\/(?:embed\/|watch\?v=|v\/|.+\/)|youtu\.be\/|youtube-nocookie\.com\/(?:embed\/|v\/))([\w-]+)/

/** The id of a YouTube video from any of its addresses. */
export const extractVideoId = (url: string): string | undefined => address.exec(url)?.[1]
