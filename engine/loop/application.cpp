#include "engine/loop/application.hpp"

namespace engine {

void Application::SetFocus(bool hasFocus) {
  if (std::exchange(_hasFocus, hasFocus) != hasFocus) focusChanged.Emit(hasFocus);
}

void Application::SetPaused(bool isPaused) {
  if (std::exchange(_isPaused, isPaused) != isPaused) pauseChanged.Emit(isPaused);
}

void Application::SetVisible(bool isVisible) {
  if (_isQuitting) return;
  if (!isVisible) SetFocus(false);
  SetPaused(!isVisible);
  if (isVisible) SetFocus(true);
}

void Application::Quit() {
  if (std::exchange(_isQuitting, true)) return;
  SetFocus(false);
  quitting.Emit();
}

}  // namespace engine
