#pragma once
#include "game/game.hpp"

namespace game::data {
struct SupportFeedbackRemoteModel;
template <class Model>
struct IRemoteModelProvider;
}  // namespace game::data
namespace services {
class ISupport;
}

namespace game::core {

/// Starts the help desk in the game, where a remote setting allows it.
class SupportInitializer final {
 public:
  using Setting = data::IRemoteModelProvider<data::SupportFeedbackRemoteModel>;

  SupportInitializer(Setting& setting, ISupport& support) : _setting(setting), _support(support) {}
  void Initialize();

 private:
  Setting& _setting;
  ISupport& _support;
};

}  // namespace game::core
