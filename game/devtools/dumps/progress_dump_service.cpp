#include "game/devtools/dumps/progress_dump_service.hpp"

#include "engine/async/waits.hpp"
#include "engine/draw/painter.hpp"
#include "engine/log/logger.hpp"
#include "engine/loop/main_loop.hpp"
#include "services/device/device.hpp"

namespace game::devtools {
namespace {

const Logger kLogger("ProgressDump");

/// Before another one comes.
constexpr std::size_t kMaxDumps = 10;
constexpr float kPictureHeight = 480;

}  // namespace

void ProgressDumpService::Initialize() {
  _onSerialized =
      _serialization.OnSerialized().Subscribe([this](const std::string& text, player_data::ProgressSourceType source) {
        const bool isWanted = _developers.settings->UseProgressDumpUtility || _forceSave;
        if (isWanted && source == player_data::ProgressSourceType::Local)
          scope.Start([this, text] { return Keep(text); });
      });
}

Task<> ProgressDumpService::Keep(std::string text) {
  co_await Next(_loop.drawn);
  Add(std::move(text), TakePicture());
  if (!std::exchange(_forceSave, false)) co_return;
  _developers.chosenDump = _developers.dumps.back();
  _menu.Open();
}

// The frame is copied and made smaller on the graphics card, which nobody has to wait for.
Sprite ProgressDumpService::TakePicture() {
  const Rect view = _window.GetView();
  const float scale = kPictureHeight / view.Height();
  const Vec2 size{std::round(view.Width() * scale), kPictureHeight};
  const Sprite frame("frame", Texture::CopyWindow(view));
  const RenderTarget target(int(size.x), int(size.y));
  _painter.Begin(target, {});
  _painter.SetView({});
  _painter.Draw(frame, Affine::Make({}, 0, {1, -1}), Rect{{0, -size.y}, {size.x, 0}});
  _painter.End();
  return Sprite("dump", target.GetTexture());
}

void ProgressDumpService::Add(std::string text, Sprite preview) {
  auto& dumps = _developers.dumps;
  if (dumps.size() > kMaxDumps) dumps.erase(dumps.begin());
  dumps.push_back(std::make_shared<ProgressDump>(std::move(text), _clock.GetLocalTime(), std::move(preview)));
}

player_data::SavedProgress ProgressDumpService::Read(std::string_view text) const {
  auto progress = _serialization.Deserialize(text, player_data::ProgressSourceType::Local);
  _progress.Check(progress);
  return progress;
}

std::string ProgressDumpService::ForceSave() {
  _forceSave = true;
  _saving.RequestSave();
  return "";
}

std::string ProgressDumpService::CopyToClipboard() {
  if (!_developers.chosenDump) return "None is chosen";
  _device.SetClipboard(_developers.chosenDump->text);
  return "Copied!";
}

std::string ProgressDumpService::Paste() {
  std::string text = _device.GetClipboard();
  if (text.empty()) return "The clipboard is empty";
  if (auto plain = _encryptor.Decrypt(text)) text = std::move(*plain);  // as the help desk gets it
  try {
    Read(text);
  } catch (const std::exception& error) {
    kLogger.Warning("The clipboard holds no progress: {0}", error.what());
    return "That is no progress";
  }
  Add(text, FindSprite("ui/hand"));
  _developers.chosenDump = _developers.dumps.back();
  return "Pasted";
}

std::string ProgressDumpService::Load() {
  if (!_developers.chosenDump) return "None is chosen";
  try {
    _binder.OverrideProviders(Read(_developers.chosenDump->text));
  } catch (const std::exception& error) {
    kLogger.Error("The dump can't be loaded: {0}", error.what());
    return "It can't be loaded";
  }
  _progress.OnDataChange();
  _progress.Close();
  _states.Enter<core::IBootstrapState>();
  return "";
}

}  // namespace game::devtools
