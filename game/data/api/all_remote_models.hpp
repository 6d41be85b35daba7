#pragma once
#include "game/data/api/bind_remote_model.hpp"

namespace game::data {

/// All models, as the help desk and developers read them.
template <class Models>
std::string SerializeAll(const Models& models) {
  std::string all;
  for (auto* model : models) all += fmt::format(R"({}{{"Model":{}}})", all.empty() ? "" : ",", model->GetJson());
  return "[" + all + "]";
}

}  // namespace game::data
