export const outsideLinks = {
  archistarLink: 'https://www.archistar.ai/',
  bybTermsLink: 'https://www.beforeyoubuy.com.au/',
  reivUrl: 'https://reiv.com.au/',
  schoolLink: 'https://www.goodschools.com.au',
  seeMoreURL: 'https://www.goodschools.com.au/',
} as const
