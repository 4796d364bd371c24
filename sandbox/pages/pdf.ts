/**
 * Writes a small PDF by hand: each line becomes a text command, and the objects are joined with a
 * table of their byte positions, by which a reader finds them. Lines are not wrapped.
 */
export type PdfLine = { text: string; size: number; isBold?: boolean }

const PAGE = { width: 595, height: 842, margin: 56 }

/**
 * Brackets and backslashes would end or alter a PDF string. Replacing everything outside plain
 * ASCII keeps one byte per character, so string lengths can serve as byte counts.
 */
const escaped = (text: string) => text.replace(/[\\()]/g, '\\$&').replace(/[^ -~]/g, '?')

/** A one-page document of plain lines, one below the other. */
export function pdfOf(lines: PdfLine[]) {
  let top = PAGE.height - PAGE.margin
  const content = lines
    .map(({ text, size, isBold }) => {
      // Heights count from the bottom edge: a first line of size 20 lands at 786 - 32 = 754.
      top -= size * 1.6
      return `BT /${isBold ? 'F2' : 'F1'} ${size} Tf ${PAGE.margin} ${top.toFixed(1)} Td (${escaped(text)}) Tj ET`
    })
    .join('\n')
  const font = (name: string) => `<< /Type /Font /Subtype /Type1 /BaseFont /${name} >>`
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${PAGE.width} ${PAGE.height}] /Contents 4 0 R /Resources << /Font << /F1 5 0 R /F2 6 0 R >> >> >>`,
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    font('Helvetica'),
    font('Helvetica-Bold'),
  ]
  let file = '%PDF-1.4\n'
  const starts = objects.map((object, index) => {
    // Must be read before the object is appended.
    const start = file.length
    file += `${index + 1} 0 obj\n${object}\nendobj\n`
    return `${String(start).padStart(10, '0')} 00000 n \n`
  })
  const table = file.length
  const count = objects.length + 1
  return `${file}xref\n0 ${count}\n0000000000 65535 f \n${starts.join('')}trailer\n<< /Size ${count} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF\n`
}
