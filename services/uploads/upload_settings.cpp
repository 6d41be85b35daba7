#include "services/uploads/upload_settings.hpp"

#include "engine/async/errors.hpp"
#include "engine/records/json.hpp"

namespace services {

UploadSettings UploadSettings::Read(const engine::DataFolder& data) {
  UploadSettings settings;
  engine::CallGuarded([&] {
    if (const auto text = data.Read("uploads.json")) engine::ReadJson(settings, *text);
  });
  return settings;
}

}  // namespace services
