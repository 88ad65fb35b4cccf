// Gives a plain number for a font, as React Native does for bundled assets.
module.exports = 1;
