// node rasterise.js FILE SCALE WIDTH HEIGHT: paints the SVG that comes in, and saves its upper left part as a PNG file
const { readFileSync, writeFileSync } = require('fs')
const { Resvg } = require('../../build/npm/node_modules/@resvg/resvg-js')

const file = process.argv[2]
const [scale, right, bottom] = process.argv.slice(3).map(Number)
const picture = new Resvg(readFileSync(0), {
  fitTo: { mode: 'zoom', value: scale },
  crop: { left: 0, top: 0, right, bottom },
  font: { loadSystemFonts: false },
})
writeFileSync(file, picture.render().asPng())
