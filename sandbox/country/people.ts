import type { Random } from './random'

const words = (text: string) => text.trim().split(/\s+/)

const FIRST_NAMES = words(`
  Aaron Adele Aisha Alana Amelia Anand Angus Anika Anthea Arjun Bianca Brodie Callum Camille Carla
  Chloe Dario Declan Elena Elise Ethan Farah Felix Fiona Gemma Giles Grace Hamish Hannah Harvey
  Imogen Isaac Ivy Jasper Jia Joel Kiara Lachlan Leila Linh Louis Lucia Maeve Marcus Mei Mia Nadia
  Nathan Niamh Noah Oscar Paige Phoebe Priya Rafael Rhys Rosie Ruby Samir Skye Tahlia Theo Tessa
  Vikram Xavier Yasmin Zara
`)

const LAST_NAMES = words(`
  Abberline Ashgrave Bellwether Birchmore Bramwick Calderby Carrowell Corvale Dashwick Dunmorrow
  Eastlake Elderfen Fairhollow Fennimar Galbrook Garrowby Halloway Harrowsmith Inglemere Jessamine
  Kestrelby Kirrawell Larkenby Lindmarsh Merriwick Mistral Netherwood Norrington O'Merrivale Ormsley
  Pellarin Penhallow Quillfeather Quorn Ravensby Rosslyn Saltmarsh Silverthorne Stavenger Tamblyn
  Thistlewood Ullathorne Vanterpool Velasquine Wexcombe Wrenfold Yarrowby Zelkova
`)

export const personName = (random: Random) => ({
  firstName: random.pick(FIRST_NAMES),
  lastName: random.pick(LAST_NAMES),
})

/** Numbers that are set aside for stories and never ring anywhere. */
const MOBILES = words(`
  0491570006 0491570156 0491570157 0491570158 0491570159 0491570110 0491570313 0491570737
  0491571266 0491571491 0491571804 0491572549 0491572665 0491572983 0491573770 0491573087
  0491574118 0491574632 0491575254 0491575789 0491576398 0491576801 0491577426 0491577644
`)

const AREA_CODES: Record<string, string> = { VIC: '03', TAS: '03', NSW: '02', ACT: '02', QLD: '07' }

export const mobileNumber = (random: Random) =>
  random.pick(MOBILES).replace(/(\d{4})(\d{3})(\d{3})/, '$1 $2 $3')

export const officeNumber = (random: Random, state: string) =>
  `(${AREA_CODES[state] ?? '08'}) 5550 ${random.whole(1000, 9999)}`
