#pragma once
#include <fstream>

#include "services/ads/local_consent.hpp"
#include "tests/engine/async/frames.hpp"
#include "tests/support/temporary_folder.hpp"

/// A data folder with stand-ins' settings, and frames stepped by hand.
struct LocalWorldFixture {
  explicit LocalWorldFixture(std::string_view settings = "{}") { Change(settings); }

  void Change(std::string_view settings) {
    std::ofstream(folder / "services.json") << settings;
    // Two changes within one tick of the disk's clock would look like one.
    std::filesystem::last_write_time(folder / "services.json",
                                     std::filesystem::file_time_type(std::chrono::seconds(++changes)));
  }
  void Step(int frames) {
    for (int i = 0; i < frames; ++i) engine::StepFrame();
  }
  /// Runs frames until the task ends, which must not be inside its call.
  template <class T>
  T Finish(const engine::Task<T>& task) {
    if (task.IsDone()) throw std::logic_error("answered inside the call");
    for (int i = 0; i < 100 && !task.IsDone(); ++i) engine::StepFrame();
    return task.GetResult();
  }

  int changes = 0;
  TemporaryFolder folder;
  engine::DataFolder data{folder / "data"};
  services::LocalWorld world{data, {folder / "shipped.json", folder / "services.json"}};
  services::LocalConsent consent{world};
};
