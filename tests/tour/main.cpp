#include "tests/tour/tour.hpp"

int main(int argc, char** argv) {
  auto& tours = tour::GetTours();
  if (argc < 3 || !tours.contains(argv[1])) {
    for (auto& [name, play] : tours) fmt::print("{}\n", name);
    return argc > 1;
  }
  int width = argc > 4 ? std::atoi(argv[3]) : 810, height = argc > 4 ? std::atoi(argv[4]) : 1440;
  tour::Tour tour(argv[2], {float(width), float(height)}, argc > 5 ? argv[5] : "en");
  return tour.Play(tours.at(argv[1])) ? 0 : 1;
}
