export default {
  'pt-BR': {},
};
