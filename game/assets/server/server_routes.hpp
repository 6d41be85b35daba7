#pragma once
#include "engine/async/task.hpp"
#include "engine/container/implements.hpp"
#include "engine/net/web.hpp"
#include "game/assets/server/content_server_settings.hpp"

namespace game::assets {

/// A way to reach the content server.
struct IServerRoute {
  virtual ~IServerRoute() = default;
  /// Without a slash at the end; empty for a folder on this machine.
  virtual std::string GetHost() const = 0;
  virtual std::string GetRegion() const = 0;
  /// Prepares a request before it leaves.
  virtual void WebRequestOverride(WebRequest& request) = 0;
  /// Before the first request.
  virtual Task<> SetupAsync(Token token) = 0;
};

/// One fixed address, or none.
class FixedRoute final : public Implements<IServerRoute> {
 public:
  explicit FixedRoute(std::string host = {}, std::string region = {})
      : _host(std::move(host)), _region(std::move(region)) {}

  std::string GetHost() const override { return _host; }
  std::string GetRegion() const override { return _region; }
  void WebRequestOverride(WebRequest&) override {}
  Task<> SetupAsync(Token) override { co_return; }

 private:
  std::string _host, _region;

 public:
  Scope scope;
};

/// Learns from the storage service which region is nearest to the player.
class NearestRegion {
 public:
  /// The requests go to the host of the route, prepared by it.
  NearestRegion(IServerRoute& route, MainQueue& mainQueue, bool isDebugBuild);

  /// One attempt. Does nothing while another is running.
  Task<> GetRegion(Token token);
  const std::string& GetRegion() const { return _region; }
  bool IsSuccessFetch() const { return _isSuccessFetch; }

 private:
  IServerRoute& _route;
  Web _web;
  std::string _region;
  bool _isFetching = false, _isSuccessFetch = false;

 public:
  Scope scope;
};

/// The multi-region address, with requests signed for the nearest region.
class NearestRegionRoute final : public Implements<IServerRoute> {
 public:
  NearestRegionRoute(const ContentServerSettings& settings, MainQueue& mainQueue, bool isDebugBuild)
      : _settings(settings), regions(*this, mainQueue, isDebugBuild) {}

  std::string GetHost() const override { return _settings.MultiRegionHost; }
  std::string GetRegion() const override { return regions.GetRegion(); }
  void WebRequestOverride(WebRequest& request) override;
  Task<> SetupAsync(Token token) override;

 private:
  Task<> Retry();

  ContentServerSettings _settings;

 public:
  NearestRegion regions;
  Scope scope;
};

/// The multi-region address, with requests signed for every region.
class AnyRegionRoute final : public Implements<IServerRoute> {
 public:
  explicit AnyRegionRoute(const ContentServerSettings& settings) : _settings(settings) {}

  std::string GetHost() const override { return _settings.MultiRegionHost; }
  std::string GetRegion() const override { return "eu-central-1"; }
  void WebRequestOverride(WebRequest& request) override;
  Task<> SetupAsync(Token) override { co_return; }

 private:
  ContentServerSettings _settings;

 public:
  Scope scope;
};

/// The open bucket of the nearest region.
class BucketRoute final : public Implements<IServerRoute> {
 public:
  BucketRoute(const ContentServerSettings& settings, MainQueue& mainQueue, bool isDebugBuild)
      : _settings(settings), _nearest(settings, mainQueue, isDebugBuild) {}

  std::string GetHost() const override { return _host; }
  std::string GetRegion() const override { return _nearest.GetRegion(); }
  void WebRequestOverride(WebRequest&) override {}
  Task<> SetupAsync(Token token) override;

 private:
  ContentServerSettings _settings;
  NearestRegionRoute _nearest;
  std::string _host;

 public:
  Scope scope;
};

}  // namespace game::assets
