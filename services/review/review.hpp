#pragma once
#include "engine/async/task.hpp"

namespace services {

enum class ReviewError { NoError, StoreNotFound, InvalidRequest, InternalError };
BOOST_DESCRIBE_ENUM(ReviewError, NoError, StoreNotFound, InvalidRequest, InternalError)

struct ReviewRequest {
  ReviewError error = ReviewError::NoError;
  std::string information;  ///< for `Launch`
};

/// The store's own sheet for a rating.
class IReview {
 public:
  virtual ~IReview() = default;
  virtual engine::Task<ReviewRequest> Request() = 0;
  /// Ends when the sheet is gone; nobody learns what the player did.
  virtual engine::Task<void> Launch(std::string information) = 0;
};

}  // namespace services
