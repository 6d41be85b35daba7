#pragma once

struct SDL_Cursor;
union SDL_Event;

namespace engine {

/// What the mouse points with: a picture that the window system draws, and another one while the button is down.
class CustomCursor {
 public:
  /// NAME.tex and NAME-pressed.tex, which point with the middle of their upper edge. They are loaded when a mouse moves
  /// for the first time. Without a name the window system's own stays.
  explicit CustomCursor(std::string name) : _name(std::move(name)) {}

  void Take(const SDL_Event& event);

 private:
  std::string _name;  // until it is loaded
  std::shared_ptr<SDL_Cursor> _released, _pressed;
};

}  // namespace engine
