#include "tests/tour/tour.hpp"

int main(int argc, char** argv) {
  auto& tours = tour::GetTours();
  if (argc < 3 || !tours.contains(argv[1])) {
    for (auto& [name, play] : tours) fmt::print("{}\n", name);
    return argc > 1;
  }
  tour::Tour tour(argv[2], {810, 1440});
  return tour.Play(tours.at(argv[1])) ? 0 : 1;
}
