#include "services/content_server/web_content_server.hpp"

#include <curl/curl.h>

namespace services {
namespace {

DownloadError GetKind(const engine::WebError& error) {
  if (error.status == 401 || error.status == 403) return DownloadError::AccessDenied;
  if (error.status != 0) return DownloadError::GenericHttpError;
  if (!engine::IsNetworkReachable()) return DownloadError::NoInternetConnection;
  static constexpr std::pair<int, DownloadError> kKinds[]{
      {CURLE_URL_MALFORMAT, DownloadError::MalformedUrl},
      {CURLE_UNSUPPORTED_PROTOCOL, DownloadError::UnsupportedProtocol},
      {CURLE_OUT_OF_MEMORY, DownloadError::OutOfMemory},
      {CURLE_COULDNT_RESOLVE_PROXY, DownloadError::CannotResolveProxy},
      {CURLE_COULDNT_RESOLVE_HOST, DownloadError::CannotResolveHost},
      {CURLE_COULDNT_CONNECT, DownloadError::CannotConnectToHost},
      {CURLE_OPERATION_TIMEDOUT, DownloadError::RequestTimeout},
      {CURLE_TOO_MANY_REDIRECTS, DownloadError::RedirectLimitExceeded},
      {CURLE_GOT_NOTHING, DownloadError::NoDataReceived},
      {CURLE_SEND_ERROR, DownloadError::FailedToTransmitData},
      {CURLE_RECV_ERROR, DownloadError::FailedToReceiveData},
      {CURLE_PARTIAL_FILE, DownloadError::FailedToReceiveData},
      {CURLE_SSL_CONNECT_ERROR, DownloadError::UnableToCompleteSslConnection},
      {CURLE_PEER_FAILED_VERIFICATION, DownloadError::ErroneousSslCertificate},
  };
  for (auto& [reason, kind] : kKinds)
    if (reason == error.reason) return kind;
  return DownloadError::UnknownError;
}

}  // namespace

engine::Task<std::string> WebContentServer::Download(std::string address, ByteRange range,
                                                     std::function<void(int64_t)> onProgress, engine::Token token) {
  if (address.find("://") == std::string::npos) co_return co_await _inner->Download(address, range, onProgress, token);

  engine::WebRequest request{.address = address, .isDownload = true};
  request.maxBytes = range.count ? size_t(range.from + *range.count) : std::numeric_limits<size_t>::max();
  if (onProgress)
    request.onProgress = [onProgress, most = range.count.value_or(std::numeric_limits<int64_t>::max())](
                             size_t received) { onProgress(std::min(int64_t(received), most)); };
  if (range.from > 0 || range.count) {
    const std::string end = range.count ? std::to_string(range.from + *range.count - 1) : "";
    request.headers.emplace_back("Range", fmt::format("bytes={}-{}", range.from, end));
  }
  try {
    engine::WebResponse response = co_await _web.Send(std::move(request), token);
    // A server that knows no ranges sends the whole file.
    if (response.status != 206)
      response.body = response.body.substr(std::min(size_t(range.from), response.body.size()));
    if (onProgress) onProgress(int64_t(response.body.size()));
    co_return std::move(response.body);
  } catch (const engine::WebError& error) {
    throw DownloadFailed(GetKind(error), error.what());
  }
}

void WebContentServer::SetRequestHook(std::function<void(engine::WebRequest&)> hook) {
  _web.onSend = hook;
  _inner->SetRequestHook(std::move(hook));
}

}  // namespace services
