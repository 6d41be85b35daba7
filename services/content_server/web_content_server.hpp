#pragma once
#include "engine/container/container.hpp"
#include "services/content_server/content_server.hpp"

namespace services {

/// Fetches what has a web address from there. Everything else is left to the inner one.
class WebContentServer final : public engine::Implements<IContentServer> {
 public:
  WebContentServer(engine::Inner<IContentServer> inner, engine::MainQueue& mainQueue)
      : _inner(inner), _web(mainQueue) {}

  engine::Task<std::string> Download(std::string address, ByteRange range, std::function<void(int64_t)> onProgress,
                                     engine::Token token) override;
  void SetRequestHook(std::function<void(engine::WebRequest&)> hook) override;

 private:
  engine::Inner<IContentServer> _inner;
  engine::Web _web;

 public:
  engine::Scope scope;
};

}  // namespace services
