#pragma once
#include "engine/container/implements.hpp"
#include "services/local/world.hpp"
#include "services/review/review.hpp"

namespace services {

/// Asks for a number of stars that nobody will see.
class LocalReview final : public engine::Implements<IReview> {
 public:
  explicit LocalReview(LocalWorld& world) : _world(world) {}

  engine::Task<ReviewRequest> Request() override;
  engine::Task<void> Launch(std::string information) override;

 private:
  LocalWorld& _world;

 public:
  engine::Scope scope;
};

}  // namespace services
