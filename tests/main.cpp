#include <gtest/gtest.h>

#include "tests/support/drawing.hpp"

int main(int argc, char** argv) {
  testing::InitGoogleTest(&argc, argv);
  engine::GetDevice();  // whoever first loads a font or a picture needs it
  return RUN_ALL_TESTS();
}
