#pragma once
#include "engine/files/data_folder.hpp"
#include "services/local/ad_screen.hpp"
#include "services/local/prompt.hpp"
#include "services/local/settings.hpp"

namespace services {

/// Money that the player has brought in, with a purchase or by looking at an ad.
struct Earning {
  std::string source;  ///< "Purchase", or the kind of the ad
  std::string name;    ///< of the product, or the place of the ad
  double dollars = 0;
  engine::DateTime time = {};
  BOOST_DESCRIBE_CLASS(Earning, (), (source, name, dollars, time), (), ())
};

/// What the local stand-ins share: the settings that steer them, their files, and the list of what they would send.
class LocalWorld {
 public:
  /// Of several settings files the later ones win, member by member; each may be missing.
  LocalWorld(const engine::DataFolder& data, std::vector<std::filesystem::path> settingsFiles);

  /// Up to date with the files. May be changed in place; a change of a file puts an end to that.
  LocalSettings& GetSettings();

  /// Does a service give an answer now, unless it fails on its own account?
  bool HasAnswer(bool fails = false) { return !fails && GetSettings().device.isOnline; }

  /// What this machine's clock says.
  engine::DateTime GetUtcNow() const;

  /// Writes one line: the service, what it was asked, and the details as JSON.
  void Record(std::string_view service, std::string_view what, const engine::Json& details = {});

  /// A stand-in's own record, apart from the player's progress.
  template <class T>
  T Load(std::string_view name) const {
    T record;
    LogErrors(name, [&] {
      if (const auto text = _data.Read(GetPath(name))) engine::ReadJson(record, *text);
    });
    return record;
  }
  template <class T>
  void Save(std::string_view name, const T& record) const {
    LogErrors(name, [&] { _data.Write(GetPath(name), engine::Indented(engine::WriteJson(record))); });
  }
  /// What goes wrong is one line in the log.
  static void LogErrors(std::string_view name, const std::function<void()>& access);
  const engine::DataFolder& GetData() const { return _data; }
  /// What the player's account keeps, on whichever device. Names are encoded, since players choose them.
  std::filesystem::path GetAccountFolder();

  /// The index of the answer. What the settings answer isn't asked, but takes so long. A question that nobody can ask
  /// gets the first answer, one that is dropped the last.
  engine::Task<int> Ask(Question question, std::optional<int> settled = {}, double seconds = 0);

  /// Says in the player's language which page would open.
  void ShowPage(const std::string& key) const {
    if (prompt) prompt->Say(prompt->GetText(key));
  }

  /// Hears what the player has paid and what ads have brought in.
  engine::Signal<const Earning&> earned;

  /// The game's, once it has one.
  IPrompt* prompt = nullptr;
  IAdScreen* adScreen = nullptr;

 private:
  static std::string GetPath(std::string_view name) { return fmt::format("services/{}.json", name); }
  std::vector<std::filesystem::file_time_type> GetTimes() const;

  const engine::DataFolder& _data;
  std::vector<std::filesystem::path> _files;
  std::vector<std::filesystem::file_time_type> _times;
  LocalSettings _settings;

 public:
  engine::Scope scope;
};

}  // namespace services
