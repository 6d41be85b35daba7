#include "game/data/api/all_remote_models.hpp"
#include "game/data/api/remote_balance.hpp"
#include "game/data/api/remote_models.hpp"
#include "game/devtools/api/pages.hpp"
#include "game/devtools/pages/pages.hpp"
#include "services/device/device.hpp"

namespace game::devtools {
namespace {

Row MakeCopyButton(Container& container, std::string name, std::function<std::string()> getText) {
  return {.name = std::move(name), .press = [&container, getText] {
            container.Get<IDevice>().SetClipboard(getText());
            return std::string("Copied!");
          }};
}

/// None for models that aren't kept on the device.
std::optional<std::string> GetVersion(const data::IRemoteModel& model) {
  const Json json = boost::json::parse(model.GetJson());
  const auto* version = json.is_object() ? json.as_object().if_contains("Version") : nullptr;
  return version && version->is_string() ? std::optional<std::string>(version->as_string()) : std::nullopt;
}

std::string GetExperiment(Container& container) {
  const auto& name = container.Get<data::IRemoteModelProvider<data::ExperimentNameRemoteModel>>().GetModel().Name;
  const auto& cohort = container.Get<data::IRemoteModelProvider<data::ExperimentCohortRemoteModel>>().GetModel().Cohort;
  return fmt::format("{} - {}", name.empty() ? "No experiment" : name, cohort.empty() ? "No cohort" : cohort);
}

struct Balance {
  data::BalanceModel BalanceModel;
  std::string Key, Version;
  BOOST_DESCRIBE_CLASS(Balance, (), (BalanceModel, Key, Version), (), ())
};

}  // namespace

void BindRemotePages(Container& container) {
  BindPage(container, "Remote Config", [&container] {
    const auto models = container.GetAll<data::IRemoteModel>();
    std::vector<Row> rows{{.name = "Experiment", .get = [&container] { return GetExperiment(container); }},
                          MakeCopyButton(container, "Copy all", [models] { return data::SerializeAll(models); })};
    for (auto* model : models)
      if (const auto version = GetVersion(*model))
        rows.push_back(MakeCopyButton(container, fmt::format("{} - {}", model->GetKey(), *version),
                                      [model] { return model->GetJson(); }));
    return rows;
  });

  BindPage(container, "Remote Balance", [&container] {
    const auto& models = container.Get<data::IRemoteOverriddenBalanceProvider>().GetBalanceModels();
    std::vector<Row> rows{MakeCopyButton(container, "Copy all", [&models] {
      std::vector<Balance> all;
      for (auto& [key, model] : models) all.push_back({model, key, model.Version});
      return WriteJson(all);
    })};
    for (auto& [key, model] : models)
      rows.push_back(
          MakeCopyButton(container, fmt::format("{} - {}", key, model.Version), [&model] { return WriteJson(model); }));
    return rows;
  });
}

}  // namespace game::devtools
