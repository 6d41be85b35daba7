// Reads a line of JSON for each picture, [FILE, SCALE, WIDTH, HEIGHT, SVG], and saves the upper left part of the drawing as a PNG file.
// Answers each with a line, which is empty, or says what was wrong.
const { writeFileSync, writeSync } = require('fs')
const { createInterface } = require('readline')
const { Resvg } = require('../../build/npm/node_modules/@resvg/resvg-js')

createInterface({ input: process.stdin }).on('line', (line) => {
  const [file, scale, right, bottom, svg] = JSON.parse(line)
  let answer = ''
  try {
    const picture = new Resvg(svg, {
      fitTo: { mode: 'zoom', value: scale },
      crop: { left: 0, top: 0, right, bottom },
      font: { loadSystemFonts: false },
    })
    writeFileSync(file, picture.render().asPng())
  } catch (error) {
    answer = String(error).replaceAll('\n', ' ')
  }
  gc() // or finished pictures pile up: node doesn't know how large they are
  writeSync(1, answer + '\n')
})
