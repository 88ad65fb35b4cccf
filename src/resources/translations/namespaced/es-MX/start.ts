export default {
  'es-MX': {},
};
