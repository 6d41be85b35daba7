#pragma once
#include "game/core/api/messages.hpp"

namespace game::platform {

/// The player has chosen another language. Reports write its code with a capital: "De", "Es-MX".
struct MessageLanguageChanged final : Implements<core::IMessageActionButton> {
  explicit MessageLanguageChanged(std::string code) : Code(std::move(code)) { Code[0] = char(std::toupper(Code[0])); }
  std::string GetPlacement() const override { return "msg_language_changed_" + Code; }

  std::string Code;
};

}  // namespace game::platform
