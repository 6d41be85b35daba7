#include "services/content_server/download_error.hpp"

namespace services {

std::string_view GetText(DownloadError error) {
  static constexpr std::string_view kTexts[]{
      "Request aborted",
      "Unable to write data",
      "Malformed URL",
      "Out of memory",
      "No Internet Connection",
      "Encountered invalid redirect (missing Location header?)",
      "Cannot modify request at this time",
      "Unsupported Protocol",
      "Destination host has an erroneous SSL certificate",
      "Unable to load SSL Cipher for verification",
      "SSL CA certificate error",
      "Unrecognized content-encoding",
      "Request already transmitted",
      "Invalid HTTP Method",
      "Header name contains invalid characters",
      "Header value contains invalid characters",
      "Cannot override system-specified headers",
      "Backend Initialization Error",
      "Cannot resolve proxy",
      "Cannot resolve destination host",
      "Cannot connect to destination host",
      "Access denied",
      "Generic/unknown HTTP error",
      "Unable to read data",
      "Request timeout",
      "Error during HTTP POST transmission",
      "Unable to complete SSL connection",
      "Redirect limit exceeded",
      "Received no data in response",
      "Destination host does not support SSL",
      "Failed to transmit data",
      "Failed to receive data",
      "Login failed",
      "SSL shutdown failed",
      "Redirect limit is invalid",
      "Not implemented",
      "Data Processing Error, see Download Handler error",
      "Unknown Error",
  };
  return kTexts[std::size_t(error)];
}

}  // namespace services
