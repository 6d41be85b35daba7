#pragma once
#include "engine/container/implements.hpp"
#include "services/content_server/content_server.hpp"
#include "services/local/world.hpp"

namespace services {

/// A folder with a speed.
class LocalContentServer final : public engine::Implements<IContentServer> {
 public:
  LocalContentServer(LocalWorld& world, std::filesystem::path folder);

  engine::Task<std::string> Download(std::string address, ByteRange range, std::function<void(int64_t)> onProgress,
                                     engine::Token token) override;
  void SetRequestHook(std::function<void(engine::WebRequest&)> hook) override { _hook = std::move(hook); }

 private:
  std::string Read(const std::string& address, const ByteRange& range) const;

  LocalWorld& _world;
  std::filesystem::path _folder;
  std::function<void(engine::WebRequest&)> _hook;

 public:
  engine::Scope scope;
};

}  // namespace services
