#pragma once

namespace engine {

/// Assets that are not in the build but downloaded, all together, when they are needed.
struct Bundle {
  struct File {
    std::string path;  ///< as in a folder of baked content
    std::int64_t size = 0;
    std::string hash;  ///< SHA-256, as hex digits
    BOOST_DESCRIBE_CLASS(File, (), (path, size, hash), (), ())
  };
  std::string name;
  std::vector<File> files;
  BOOST_DESCRIBE_CLASS(Bundle, (), (name, files), (), ())
};

/// Those that a folder of baked content lists in its `bundles.json`; none when it is unreadable.
std::vector<Bundle> ReadBundles(const std::filesystem::path& folder);

}  // namespace engine
