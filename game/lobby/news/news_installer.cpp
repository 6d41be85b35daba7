#include "game/data/api/bind_remote_model.hpp"
#include "game/devtools/api/window_samples.hpp"
#include "game/lobby/installers.hpp"
#include "game/lobby/news/news.hpp"

namespace game::lobby {

void NewsInstaller::Install(Container& container) {
  data::BindRemoteModel<NewsMessagesRemoteModel>(container);
  container.Bind<NewsController>().Self();
  devtools::BindWindowSample<UIWindowNews>(container, [] {
    const auto say = [](std::string english, std::string german) {
      return NewsText{{{"en", std::move(english)}, {"de", std::move(german)}}};
    };
    return UIWindowNews::Payload{
        {{DateTime(2026, 11, 30)},
         say("The shop has tidied up", "Der Laden hat aufgeräumt"),
         say("What you like best now stands in front.", "Was du am liebsten magst, steht jetzt ganz vorn.")},
        {{DateTime(2026, 12, 6)},
         say("A new season", "Eine neue Saison"),
         say("A red bridge leads to the pagoda. Who has left their things there?",
             "Eine rote Brücke führt zur Pagode. Wer hat dort seine Sachen liegen lassen?")},
        {{DateTime(2026, 12, 18)},
         say("Soon: the polar station", "Bald: die Polarstation"),
         say("Ice, penguins and northern lights. We are painting day and night, in thick gloves.",
             "Eis, Pinguine und Nordlichter. Wir malen Tag und Nacht, in dicken Handschuhen.")}};
  });
}

}  // namespace game::lobby
