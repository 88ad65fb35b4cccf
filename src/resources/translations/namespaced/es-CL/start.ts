export default {
  'es-CL': {},
};
