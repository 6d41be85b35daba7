#include "game/data/api/bind_remote_model.hpp"
#include "game/devtools/api/window_samples.hpp"
#include "game/lobby/installers.hpp"
#include "game/lobby/news/news.hpp"

namespace game::lobby {

void NewsInstaller::Install(Container& container) {
  data::BindRemoteModel<NewsMessagesRemoteModel>(container);
  container.Bind<NewsController>().Self();
  devtools::BindWindowSample<UIWindowNews>(container);
}

}  // namespace game::lobby
