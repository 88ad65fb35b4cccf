export default {
  de: {},
};
