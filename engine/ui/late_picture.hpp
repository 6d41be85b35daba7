#pragma once
#include "engine/ui/image.hpp"

namespace engine {

/// Shows a large picture on its object's image. It is loaded when somebody comes, takes no memory before and after, and
/// fades in once it is there: nobody waits for it. One that is missing or damaged leaves what lies behind it.
class LatePicture final : public Component {
 public:
  void OnCreated() override;
  /// In place of the one before. An empty name shows none.
  void Show(std::string_view sprite);

 private:
  Task<> Arrive();

  std::string _sprite;
  /// What is seen until then.
  Ref<Object> _before;
  BOOST_DESCRIBE_CLASS(LatePicture, (), (), (), (_sprite, _before))

  Task<> _arriving;
};

}  // namespace engine
