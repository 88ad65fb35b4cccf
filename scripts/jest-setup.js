// Bodies of device facilities that the test environment lacks are replaced here, once for all tests.
