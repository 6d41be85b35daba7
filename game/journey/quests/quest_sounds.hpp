#pragma once
#include "game/journey/quests/quests.hpp"
#include "game/platform/api/audio.hpp"

namespace game::journey {

/// What people and their quests sound like. It lives in the journey's scene.
class QuestSounds final : public MessageReceiver<MessagePersonSpeaks, JourneyQuestCompletedMessage> {
 public:
  QuestSounds(MessageBroker& broker, platform::IAudioEvents& audio, IQuestsFacade& quests)
      : MessageReceiver(broker), _audio(audio), _quests(quests) {}

  void Initialize() override {
    MessageReceiver::Initialize();
    scope.Add(_quests.QuestStarted().Subscribe([this](const QuestModel&) { _audio.PlayOneShot("quest_taken"); }));
  }

 private:
  static constexpr std::size_t kVoices = 3;

  void OnReceive(const MessagePersonSpeaks& message) override {
    _audio.PlayOneShot(fmt::format("talk_{}", 1 + std::hash<std::string>()(message.QuestGiverID) % kVoices));
  }
  void OnReceive(const JourneyQuestCompletedMessage&) override { _audio.PlayOneShot("quest_done"); }

  platform::IAudioEvents& _audio;
  IQuestsFacade& _quests;

 public:
  Scope scope;
};

}  // namespace game::journey
